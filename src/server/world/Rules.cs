namespace Server;

/// <summary>The numbers of rules.json.</summary>
public sealed record Rules(
    int Seed,
    Rules.StarterClub Starter,
    Dictionary<CardType, int> CardValues,
    Dictionary<CardType, int> CardLevels,
    Rules.SpecialCards[] SpecialCardTypes,
    Rules.ClubLevel[] ClubLevels,
    Rules.HalfHourPrices CreditsPerHalfHour,
    Rules.TrainingRules Training,
    Rules.MatchRules Match,
    Rules.ExchangeRules Exchange,
    Rules.SpotlightRules Spotlight,
    int FreePackHours,
    int GroupCash,
    Rules.SeasonRules Season,
    int ShopHours)
{
    public const int TopClubLevel = 10;

    /// <summary>A club needs a full line-up at all times.</summary>
    public const int SmallestSquad = 16;

    public const int LargestSquad = 275;

    public sealed record StarterClub(
        int Cash, int Credits, int ClubLevel, Dictionary<CardType, int> Cards, int[] Kits, int[] Badges, int[] Nameplates);

    public sealed record SpecialCards(CardType Type, int Number, int Lowest, int Highest);

    public sealed record ClubLevel(int Level, int Cash, int Minutes);

    public sealed record HalfHourPrices(int Pack, int Facility, int Training);

    public sealed record TrainingRules(int Cash, int Minutes, int[] MatchesByClubLevel);

    public sealed record MatchRules(int Win, int Draw, int Loss, MatchExperience Experience);

    public sealed record MatchExperience(int Played, int Win, int Draw, int CleanSheet, int Goal);

    /// <summary>Prices and club levels by the colour of the new card, green first.</summary>
    public sealed record ExchangeRules(int[] Cash, int[] ClubLevel, int Cards);

    public sealed record SpotlightRules(int Hours, int[] RefreshCredits);

    public sealed record SeasonRules(DateTime Start, int Days, int MinorsInMajor, int MostRivalMatchesPerDay);
}
