namespace Server;

public sealed class LeaderboardResult
{
    public int Position { get; set; }
    public bool Claimed { get; set; }
    public List<object> Rewards { get; set; } = [];
}
