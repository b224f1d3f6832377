/*
 * Passes a cancel to listeners, with forceCancel telling whether it is forced.
 */
namespace ME.MatchdayEvent;

public sealed class OnTacticsCancel(bool forceCancel) : MatchdayEventBase
{
    public bool forceCancel { get; } = forceCancel;
}
