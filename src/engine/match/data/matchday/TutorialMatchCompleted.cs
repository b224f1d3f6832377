/*
 * Signals a completed tutorial match by its class alone.
 */
namespace ME.MatchdayEvent;

public sealed class TutorialMatchCompleted : MatchdayEventBase;
