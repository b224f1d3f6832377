namespace Zavo;

/// <summary>What the cards handed in for a challenge must satisfy.</summary>
public sealed class PlayerExchangeCriteria
{
    public int MinRating { get; set; }

    /// <summary>Country id to the number of players from there.</summary>
    public Dictionary<int, int> Nationality { get; set; } = [];

    public int PlayersRequired { get; set; }

    /// <summary>Position to the number of players who play there.</summary>
    public Dictionary<int, int> Position { get; set; } = [];
}
