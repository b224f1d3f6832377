namespace Server;

/// <summary>The kinds of cards the world holds; the numbers are those the client knows.</summary>
public enum CardType
{
    Silver, Green, Blue, Purple, Gold, CaptainCard, SeasonPass,
    HotProspects = 16,
    Teamoftheweek = 26,
    GreyShiny = 31, GreenShiny, BlueShiny, PurpleShiny, GoldShiny, Legend,
}
