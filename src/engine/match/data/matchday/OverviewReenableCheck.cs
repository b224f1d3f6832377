/*
 * Prompts a check by its class alone, carrying no data.
 */
namespace ME.MatchdayEvent;

public sealed class OverviewReenableCheck : MatchdayEventBase;
