/*
 * Asks for a tactics reset; the class itself is the message.
 */
namespace ME.MatchdayEvent;

public sealed class OnTacticsReset : MatchdayEventBase;
