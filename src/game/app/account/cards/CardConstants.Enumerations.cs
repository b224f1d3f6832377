/*
 * Names the kinds of cards, packs, rings and training cards as numbers that the rest of the card
 * code calculates with. CardData compares and adds PlayerCardType values, CardConstants looks up
 * level limits by them, and Player casts a stored number to one. The order of members is therefore
 * part of the behaviour, and new ones must not shift those already there.
 */
namespace Zavo;

public static partial class CardConstants
{
    /// <summary>
    /// Silver to gold are the basic cards, all above are special, and <see cref="GreyShiny"/> to <see cref="Legend"/>
    /// last for a number of games only.
    /// </summary>
    public enum PlayerCardType
    {
        /// <summary>
        /// Silver is 0, Gold 4, GreyShiny 31 and Legend 36. The shiny colours repeat the order of
        /// the five basic ones, so adding 31 leads from one to the other: Blue, 2, becomes
        /// BlueShiny, 33.
        /// </summary>
        Silver, Green, Blue, Purple, Gold, CaptainCard, SeasonPass, ChristmasPromoCard, EuropeanHeroesPromo, EuropeanStars,
        CopaAmerica, EuropeanChampionshipEuros, FlairFeast, GoalkeepingGreats, IronMen, LaunchEventCard, HotProspects, Leaders,
        LightningFast, PrecisionPassers, RockSolid, RoleSwitch, RetroRewind, SouthAmericanHeroes, SouthAmericanStars,
        StPatricksDay, Teamoftheweek, WorldCupFinals, TeamoftheMonth, WorldCupKnockouts, DailyLogin, GreyShiny, GreenShiny,
        BlueShiny, PurpleShiny, GoldShiny, Legend, None,
    }

    public enum PackType
    {
        /// <summary>
        /// Numbering starts at 1, so a default of 0 names no pack. It runs on to DivisionGold at
        /// 42, and PreOrderRewardPack stands apart at 2001.
        /// </summary>
        Bronze = 1, Silver, Gold, Diamond, Red, Green, DarkPurple, RedClan, GoalClan, Halloween, SAHeroes, SAStars, EuroHeroes,
        EuroStars, FlairFeast, GKGreats, HotProspects, Ironmen, Leaders, LighteningFast, PrecisionPassers, RetroRewind,
        RockSolid, RoleSwitch, Christmas, Launch, TOTM, TOTW, StPatricks, Euros, Basic, Advanced, Legendary, Beginner, Essential,
        Starter, Novice, Ultimate, Intermediate, DivisionBronze, DivisionSilver, DivisionGold, PreOrderRewardPack = 2001,
    }

    /// <summary>
    /// Large and LargeWorldClass take their backing from the large sheets, the other three from the
    /// small ones.
    /// </summary>
    public enum CardSize { Large, Small, SmallTactics, MatchTactics, LargeWorldClass }

    /// <summary>The card types that have a ring of their own under the player in a match.</summary>
    public enum PlayerRingType
    {
        /// <summary>
        /// Each value is taken from PlayerCardType so that a cast keeps its meaning. A type without
        /// a ring, such as SeasonPass, casts to a number that has no name here.
        /// </summary>
        Silver = PlayerCardType.Silver,
        Green = PlayerCardType.Green,
        Blue = PlayerCardType.Blue,
        Purple = PlayerCardType.Purple,
        Gold = PlayerCardType.Gold,
        ChristmasPromoCard = PlayerCardType.ChristmasPromoCard,
        EuropeanHeroesPromo = PlayerCardType.EuropeanHeroesPromo,
        EuropeanStars = PlayerCardType.EuropeanStars,
        FlairFeast = PlayerCardType.FlairFeast,
        GoalkeepingGreats = PlayerCardType.GoalkeepingGreats,
        IronMen = PlayerCardType.IronMen,
        LaunchEventCard = PlayerCardType.LaunchEventCard,
        HotProspects = PlayerCardType.HotProspects,
        Leaders = PlayerCardType.Leaders,
        LightningFast = PlayerCardType.LightningFast,
        PrecisionPassers = PlayerCardType.PrecisionPassers,
        RockSolid = PlayerCardType.RockSolid,
        SouthAmericanHeroes = PlayerCardType.SouthAmericanHeroes,
        SouthAmericanStars = PlayerCardType.SouthAmericanStars,
        StPatricksDay = PlayerCardType.StPatricksDay,
    }

    public enum PlayerRatingHexColour { Blue, Green, LightBlue, Orange, Purple, Red }

    public enum TrainingCardID
    {
        /// <summary>
        /// Five cards to a group, so the id divided by 5 gives the group in the order of
        /// GroupedAttributes: TrainingPhys3 is 17, group 3. Inserting a card would break that.
        /// </summary>
        TrainingAttk1, TrainingAttk2, TrainingAttk3, TrainingAttk4, TrainingAttk5,
        TrainingDef1, TrainingDef2, TrainingDef3, TrainingDef4, TrainingDef5,
        TrainingTech1, TrainingTech2, TrainingTech3, TrainingTech4, TrainingTech5,
        TrainingPhys1, TrainingPhys2, TrainingPhys3, TrainingPhys4, TrainingPhys5,
        TrainingGK1, TrainingGK2, TrainingGK3, TrainingGK4, TrainingGK5,
    }
}
