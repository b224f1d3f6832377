/*
 * Carries two flags, pausing and paused, without checking one against the other.
 */
namespace ME.MatchdayEvent;

public sealed class MatchPause(bool matchPausing, bool matchPaused) : MatchdayEventBase
{
    public bool matchPausing { get; } = matchPausing;
    public bool matchPaused { get; } = matchPaused;
}
