/*
 * Reports implemented tactics by its class alone, without details.
 */
namespace ME.MatchdayEvent;

public sealed class TacticsImplemented : MatchdayEventBase;
