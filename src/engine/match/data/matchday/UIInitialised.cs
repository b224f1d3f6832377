/*
 * Signals that the UI is initialised, without data.
 */
namespace ME.MatchdayEvent;

public sealed class UIInitialised : MatchdayEventBase;
