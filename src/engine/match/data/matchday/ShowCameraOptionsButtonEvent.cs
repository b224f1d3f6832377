/*
 * Carries the wanted visibility in a field that Describe prints.
 */
namespace ME.MatchdayEvent;

public sealed class ShowCameraOptionsButtonEvent(bool show) : MatchdayEventBase
{
    public bool show = show;
}
