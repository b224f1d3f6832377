/*
 * Marks the end of a replay; it carries no data.
 */
namespace ME.MatchdayEvent;

public sealed class ReplayEnd : MatchdayEventBase;
