/*
 * Reuses the pause event's flag under a class of its own, so MatchPrePause listeners don't receive
 * it.
 */
namespace ME.MatchdayEvent;

public sealed class MatchPostResume(bool highlightModeNone) : MatchPrePause(highlightModeNone);
