/*
 * Signals the opening of the tactics screen, without data.
 */
namespace ME.MatchdayEvent;

public sealed class TacticsOpen : MatchdayEventBase;
