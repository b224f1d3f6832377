/*
 * Carries the new sound state and both icons, typed as objects to be cast.
 */
namespace ME.MatchdayEvent;

public sealed class ToggleSound(bool soundOn, object soundOnIcon, object soundOffIcon) : MatchdayEventBase
{
    public bool soundOn { get; } = soundOn;
    public object soundOnIcon { get; } = soundOnIcon;
    public object soundOffIcon { get; } = soundOffIcon;
}
