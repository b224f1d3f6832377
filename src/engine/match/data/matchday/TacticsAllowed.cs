/*
 * Tells listeners whether tactics are currently allowed.
 */
namespace ME.MatchdayEvent;

public sealed class TacticsAllowed(bool tacticsAllowed) : MatchdayEventBase
{
    public bool tacticsAllowed { get; } = tacticsAllowed;
}
