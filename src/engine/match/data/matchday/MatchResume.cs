/*
 * Marks a resume by its class alone, without data.
 */
namespace ME.MatchdayEvent;

public sealed class MatchResume : MatchdayEventBase;
