/*
 * Asks for a replay, without saying which one.
 */
namespace ME.MatchdayEvent;

public sealed class ReplayRequested : MatchdayEventBase;
