/*
 * Serves for both showing and hiding; the flag tells which.
 */
namespace ME.MatchdayEvent;

public sealed class MatchControlsVisible(bool visible) : MatchdayEventBase
{
    public bool visible { get; } = visible;
}
