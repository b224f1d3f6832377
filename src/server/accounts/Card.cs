namespace Server;

/// <summary>A footballer's card in somebody's hands.</summary>
public sealed class Card
{
    public int PlayerID { get; set; }
    public int GamesPlayed { get; set; }
    public int GoalsScored { get; set; }
    public int CleanSheets { get; set; }
    public int Assists { get; set; }
    public int ManOfTheMatch { get; set; }
    public float LastMatchRating { get; set; }
    public List<TrainedAbility> TrainedAbilities { get; set; } = [];
    public bool PreMatchBoost { get; set; }

    /// <summary>Matches left of a card that doesn't stay.</summary>
    public int Duration { get; set; }
}
