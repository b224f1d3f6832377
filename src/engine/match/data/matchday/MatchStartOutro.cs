/*
 * Marks the start of the outro by its class alone.
 */
namespace ME.MatchdayEvent;

public sealed class MatchStartOutro : MatchdayEventBase;
