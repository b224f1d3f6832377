namespace Zavo;

public sealed class DailyRewardClaimed(int dayClaimed) : EventBase
{
    /// <summary>Counted from 0.</summary>
    public readonly int dayClaimed = dayClaimed;
}
