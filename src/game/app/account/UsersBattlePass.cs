namespace Zavo;

/// <summary>The user's season pass.</summary>
public sealed class UsersBattlePass
{
    /// <summary>The levels whose reward was taken.</summary>
    public List<int> ClaimedFree { get; set; } = [];
    public List<int> ClaimedPrem { get; set; } = [];

    public bool IsPremium { get; set; }
    public int Level { get; set; } = 1;
    public long XP { get; set; }
}
