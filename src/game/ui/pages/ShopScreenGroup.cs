/*
 * Builds the shop as one widget, with a row of tabs on top and the pages below. Tabs and pages
 * come from the same array and bear the screen's name, so a tab and its page match by name and
 * order. A ScreenGroup is added last, when both are in place.
 */
using Screen = Zavo.UIConstants.Screen;

namespace Zavo;

/// <summary>The pages of the shop behind their tabs.</summary>
public static class ShopScreenGroup
{
    /// <summary>Packs are reached from elsewhere and have no tab to see.</summary>
    private static readonly Screen[] pages =
        [Screen.ShopHome, Screen.Coins, Screen.Cash, Screen.Spotlight, Screen.ClubItems, Screen.Pack];

    public static Widget Create()
    {
        var group = new Widget
        {
            Content =
            [
                new Row
                {
                    Name = "Tabs", Gap = 16, Anchor = Anchor.TopEdge, Margin = (
                        Look.PageMargin, TopBar.Height, Look.PageMargin, 0),
                    Content = [.. pages.Select(static page => MakeTab(page))],
                },
                .. pages.Select(static page => MakePage(page)),
            ],
        };
        group.Add(new ScreenGroup { ScreenGroupID = UIConstants.ScreenGroups.Shop, ScreenGroupName = "Shop" });
        return group;
    }

    private static Button MakeTab(Screen page)
    {
        var tab = new QuonButton(" ") { Name = $"{page}", Grow = 1 };
        tab.Label.Name = "ButtonText";
        // Pack gets a tab too, but a hidden one, so tabs and pages stay one for one.
        return tab.Hidden(page == Screen.Pack);
    }

    private static Widget MakePage(Screen page)
    {
        Widget made = page == Screen.Spotlight ? SpotlightScreen.Create() : ComingSoonScreen.Create(page);
        made.Name = $"{page}";
        // Leaves room at the top for the row of tabs.
        made.Margin = (0, Look.ControlHeight, 0, 0);
        // Pages start hidden; nothing here shows one.
        return made.Hidden();
    }
}
