using Screen = Zavo.UIConstants.Screen;

namespace Zavo;

/// <summary>The pages of the shop behind their tabs.</summary>
public static class ShopScreenGroup
{
    private static readonly Screen[] pages =
        [Screen.ShopHome, Screen.Pack, Screen.Spotlight, Screen.ClubItems, Screen.Cash, Screen.Coins];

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
        return tab;
    }

    private static Widget MakePage(Screen page)
    {
        Widget made = page switch
        {
            Screen.ShopHome => ShopHome.Create(),
            Screen.Pack => PackScreen.Create(),
            Screen.Spotlight => SpotlightScreen.Create(),
            Screen.ClubItems => ClubItemsScreen.Create(),
            Screen.Cash => CashScreen.Create(),
            _ => CoinsScreen.Create(),
        };
        made.Name = $"{page}";
        made.Margin = (0, Look.ControlHeight, 0, 0);
        return made.Hidden();
    }
}
