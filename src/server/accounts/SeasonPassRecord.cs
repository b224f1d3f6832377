namespace Server;

public sealed class SeasonPassRecord
{
    public List<int> ClaimedFree { get; set; } = [];
    public List<int> ClaimedPrem { get; set; } = [];
    public bool IsPremium { get; set; }
    public int Level { get; set; } = 1;
    public long XP { get; set; }
}
