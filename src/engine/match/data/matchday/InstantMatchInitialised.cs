/*
 * Has no data: listeners learn all from the type.
 */
namespace ME.MatchdayEvent;

public sealed class InstantMatchInitialised : MatchdayEventBase;
