/*
 * Sets both sides' icons at once, each by its own flag.
 */
namespace ME.MatchdayEvent;

public sealed class ShowSubIcon(bool showHomeIcon, bool showAwayIcon) : MatchdayEventBase
{
    public bool showHomeIcon { get; } = showHomeIcon;
    public bool showAwayIcon { get; } = showAwayIcon;
}
