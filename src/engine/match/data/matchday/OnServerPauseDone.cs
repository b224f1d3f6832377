/*
 * Signals a finished server pause by its class alone.
 */
namespace ME.MatchdayEvent;

public sealed class OnServerPauseDone : MatchdayEventBase;
