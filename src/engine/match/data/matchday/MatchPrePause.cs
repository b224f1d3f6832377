/*
 * Hands listeners the highlightModeNone flag, fixed at construction; MatchPostResume inherits it.
 */
namespace ME.MatchdayEvent;

public class MatchPrePause(bool highlightModeNone) : MatchdayEventBase
{
    public bool highlightModeNone { get; } = highlightModeNone;
}
