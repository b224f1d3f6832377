/*
 * Keeps the fixed names, limits and colours that card code shares, and works out the rating range
 * of each basic colour. The strings and upper ratings are fixed, but the lower ratings depend on
 * the MaxLevel in ZavoMetaData, so the metadata must be loaded before a minimum is asked for.
 * CardColours gives the basic types their colour, and CardData builds on it and on
 * SpecialCardBoundary.
 */
namespace Zavo;

/// <summary>Kinds and sizes of cards and packs, and where their pictures lie.</summary>
public static partial class CardConstants
{
    public const int ExchangeCardsRequiredAmount = 6;
    /// <summary>
    /// The number of PlayerCardType.Gold. CardData.IsSpecialCard asks for more than this, so gold
    /// is still basic; it must move if the enum's basic cards change.
    /// </summary>
    public const int SpecialCardBoundary = 4;

    /// <summary>
    /// Constants are compiled into the assemblies that use them, so those must be rebuilt when a
    /// name changes.
    /// </summary>
    public const string BlueCard = "BlueCard";
    public const string SilverCard = "SilverCard";
    public const string GreenCard = "GreenCard";
    public const string PurpleCard = "PurpleCard";
    public const string GoldCard = "GoldCard";
    public const string SeasonPass = "SeasonPass";
    public const string BlueCardSmall = "SmallBlueCard";
    public const string SilverCardSmall = "SmallSilverCard";
    public const string GreenCardSmall = "SmallGreenCard";
    public const string PurpleCardSmall = "SmallPurpleCard";
    public const string GoldCardSmall = "SmallGoldCard";
    public const string SeasonPassSmall = "SmallSeasonPassCard";

    /// <summary>
    /// Basic and special cards have separate sheets, each in a large and a small version.
    /// </summary>
    public const string LargePlayerCardSpriteSheet = "LargePlayerCardSpriteSheet";
    public const string SmallPlayerCardSpriteSheet = "SmallPlayerCardSpriteSheet";
    public const string SmallSpecialCardSpriteSheet = "SmallSpecialPlayerCardSpriteSheet";
    public const string LargeSpecialCardSpriteSheet = "LargeSpecialPlayerCardSpriteSheet";
    public const string PromoCards = "PromoCards";
    public const string SmallPromoCards = "SmallPromoCards";

    public const string LargePlayerCard = "LargePlayerCard";
    public const string SmallPlayerCard = "SmallPlayerCard";
    public const string PlayerCard = "PlayerCard";
    public const string WorldClassPlayerCard = "WorldClassPlayerCard";

    public const string TrainingCards = "TrainingCards";
    /// <summary>
    /// The training names differ in case, GK being in capitals, so a comparison must not assume
    /// lower case.
    /// </summary>
    public const string AttackTrainingCard = "attacking";
    public const string DefenceTrainingCard = "defending";
    public const string TechTrainingCard = "technical";
    public const string PhysicalTrainingCard = "physical";
    public const string GoalkeepingTrainingCard = "GK";

    public const string Bronze = "Bronze";
    public const string Silver = "Silver";
    public const string Gold = "Gold";
    public const string Diamond = "Diamond";

    /// <summary>
    /// Gold is left out, in line with GetCardSize, which gives it the world-class face.
    /// </summary>
    public static readonly IReadOnlyList<PlayerCardType> NormalCards =
        [PlayerCardType.Silver, PlayerCardType.Green, PlayerCardType.Blue, PlayerCardType.Purple];

    /// <summary>From gold on, cards have the world-class face.</summary>
    public static CardSize GetCardSize(PlayerCardType cardType) =>
        cardType < PlayerCardType.Gold ? CardSize.Large : CardSize.LargeWorldClass;

    // The ratings that a colour can have; the lower end moves with the levels that the server allows.
    public static int SilverMinValue() => 72 - 2 * MaxLevel(PlayerCardType.Silver);
    public static int SilverMaxValue() => 80;
    /// <summary>
    /// Each level takes two points off the lower end: a MaxLevel of 1 gives green 81 to 85, a
    /// MaxLevel of 3 gives 77 to 85. Ranges of neighbouring colours can overlap, so a rating alone
    /// does not settle the colour.
    /// </summary>
    public static int GreenMinValue() => 83 - 2 * MaxLevel(PlayerCardType.Green);
    public static int GreenMaxValue() => 85;
    public static int BlueMinValue() => 88 - 2 * MaxLevel(PlayerCardType.Blue);
    public static int BlueMaxValue() => 90;
    public static int PurpleMinValue() => 93 - 2 * MaxLevel(PlayerCardType.Purple);
    public static int PurpleMaxValue() => 94;
    /// <summary>
    /// Calculated at each call, so new metadata takes effect without a restart.
    /// </summary>
    public static int GoldMinValue() => 97 - 2 * MaxLevel(PlayerCardType.Gold);
    public static int GoldMaxValue() => 99;

    /// <summary>
    /// The enum's number is the key, from 0 for silver to 4 for gold. There is no fallback, so the
    /// criteria must have an entry for each of the five.
    /// </summary>
    private static int MaxLevel(PlayerCardType cardType) =>
        ZavoMetaData.MetaData.PlayerData.CardTypeCriteria[(int)cardType].MaxLevel;

    public static class CardColours
    {
        /// <summary>
        /// The parts of a colour run from 0 to 1, not to 255.
        /// </summary>
        public static readonly Colour Silver = new(0.65f, 0.65f, 0.65f);
        public static readonly Colour Green = new(0.22f, 0.79f, 0.07f);
        public static readonly Colour Blue = new(0.07f, 0.46f, 1);
        public static readonly Colour Purple = new(0.32f, 0.08f, 0.65f);
        public static readonly Colour Gold = new(0.87f, 0.69f, 0.04f);
        public static readonly Colour SeasonPass = new(0.54f, 0.02f, 0.31f);

        /// <summary>
        /// A type outside the five basic ones gets the season pass colour, promotional and shiny
        /// cards too. CardData.GetColorForRating sorts those out beforehand.
        /// </summary>
        public static Colour GetColourByCardType(PlayerCardType cardType) => cardType switch
        {
            PlayerCardType.Silver => Silver,
            PlayerCardType.Green => Green,
            PlayerCardType.Blue => Blue,
            PlayerCardType.Purple => Purple,
            PlayerCardType.Gold => Gold,
            _ => SeasonPass,
        };
    }
}
