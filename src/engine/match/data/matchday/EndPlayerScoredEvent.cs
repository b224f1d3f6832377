/*
 * Carries no data, so its type is the whole message.
 */
namespace ME.MatchdayEvent;

public sealed class EndPlayerScoredEvent : MatchdayEventBase;
