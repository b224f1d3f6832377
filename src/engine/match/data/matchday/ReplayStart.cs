/*
 * Marks the start of a replay; it carries no data.
 */
namespace ME.MatchdayEvent;

public sealed class ReplayStart : MatchdayEventBase;
