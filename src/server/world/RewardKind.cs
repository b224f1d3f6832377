namespace Server;

/// <summary>The kinds of rewards; the numbers are those the client knows.</summary>
public enum RewardKind
{
    Cash = 0, Credits = 1, Pack = 2, Player = 5, Card = 6, Kit = 7, Value = 8, XP = 9,
}
