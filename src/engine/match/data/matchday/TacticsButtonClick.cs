/*
 * Carries the clicked button as a plain object, plus the forced flag.
 */
namespace ME.MatchdayEvent;

public sealed class TacticsButtonClick(object button, bool tacticsChangeForced) : MatchdayEventBase
{
    public object button { get; } = button;
    public bool tacticsChangeForced { get; } = tacticsChangeForced;
}
