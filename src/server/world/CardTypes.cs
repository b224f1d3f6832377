namespace Server;

public static class CardTypes
{
    private static readonly int[] GamesOfShinyCards = [3, 6, 10, 15, 20, 40];

    public static bool IsShiny(this CardType type) => type is >= CardType.GreyShiny and <= CardType.Legend;

    /// <summary>What its colour takes off a rating before the card shows it.</summary>
    public static int Deduction(this CardType type) => type < CardType.Gold ? 20 - 5 * (int)type : 0;

    /// <summary>How many matches a new card lasts; 0 for one that stays.</summary>
    public static int Games(this CardType type) => type.IsShiny() ? GamesOfShinyCards[type - CardType.GreyShiny] : 0;

    /// <summary>How many abilities fit on a card. A silver one has no uses for any in a match.</summary>
    public static int AbilitySlots(this CardType type) => type == CardType.Silver || type.IsShiny() ? 0 : 2;

    /// <summary>Special cards are worth as much as gold ones.</summary>
    public static CardType Colour(this CardType type) => type > CardType.Gold ? CardType.Gold : type;
}

/// <summary>The kinds of cards the world holds; the numbers are those the client knows.</summary>
public enum CardType
{
    Silver, Green, Blue, Purple, Gold, CaptainCard, SeasonPass,
    HotProspects = 16,
    Teamoftheweek = 26,
    GreyShiny = 31, GreenShiny, BlueShiny, PurpleShiny, GoldShiny, Legend,
}
