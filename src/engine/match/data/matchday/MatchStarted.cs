/*
 * Announces the match start; listeners get no data with it.
 */
namespace ME.MatchdayEvent;

public sealed class MatchStarted : MatchdayEventBase;
