/*
 * Carries the shield's wanted visibility in a field that Describe prints.
 */
namespace ME.MatchdayEvent;

public sealed class ShowMatchOverShieldEvent(bool show) : MatchdayEventBase
{
    public bool show = show;
}
