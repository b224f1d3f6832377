/*
 * Tells listeners whether the skip UI is enabled.
 */
namespace ME.MatchdayEvent;

public sealed class SkipUIToggle(bool enabled) : MatchdayEventBase
{
    public bool enabled { get; } = enabled;
}
