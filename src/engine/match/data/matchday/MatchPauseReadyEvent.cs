/*
 * Tells listeners by its class alone, carrying no data.
 */
namespace ME.MatchdayEvent;

public sealed class MatchPauseReadyEvent : MatchdayEventBase;
