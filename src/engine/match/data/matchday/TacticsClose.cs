/*
 * Closes the tactics screen and passes on three independent flags for the half-time, extra-time
 * and extra half-time tactics.
 */
namespace ME.MatchdayEvent;

public sealed class TacticsClose(bool halfTimeTacticsShown, bool extraTimeTacticsShown, bool extraHalfTimeTacticsShown)
    : MatchdayEventBase
{
    public bool halfTimeTacticsShown { get; } = halfTimeTacticsShown;
    public bool extraTimeTacticsShown { get; } = extraTimeTacticsShown;
    public bool extraHalfTimeTacticsShown { get; } = extraHalfTimeTacticsShown;
}
