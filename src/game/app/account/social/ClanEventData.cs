namespace Zavo;

/// <summary>A contest of a group of friends.</summary>
public sealed class ClanEventData
{
    public int EventID, ClanID, Goals;
    public long StartTime, EndTime;
    public bool Participating, ClaimedReward;
}
