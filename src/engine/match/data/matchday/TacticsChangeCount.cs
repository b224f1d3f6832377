/*
 * Reports a number of tactics changes, passed on unchecked.
 */
namespace ME.MatchdayEvent;

public sealed class TacticsChangeCount(int changeCount) : MatchdayEventBase
{
    public int changeCount { get; } = changeCount;
}
