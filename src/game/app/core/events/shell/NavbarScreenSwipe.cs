/*
 * Reports a swipe on the navigation bar as a screen index with its group.
 */
namespace Zavo;

public sealed class NavbarScreenSwipe(int screenIndex, UIConstants.ScreenGroups screenGroup) : EventBase
{
    public int ScreenIndex { get; set; } = screenIndex;
    public UIConstants.ScreenGroups ScreenGroup { get; set; } = screenGroup;
}
