/*
 * Builds a page of a title and the shared notice, then adds the component that gives it the wanted
 * screen's ID and a way back to the previous one.
 */
using Screen = Zavo.UIConstants.Screen;

namespace Zavo;

/// <summary>Stands in for a page that the game doesn't have yet.</summary>
public sealed class ComingSoonScreen : BaseScreenUI
{
    /// <summary>
    /// The enum's name leads to the title: ShopHome looks up "page-name-shophome" and, without such
    /// a text, reads "Shop Home".
    /// </summary>
    public static Widget Create(Screen screen)
    {
        var page = new Widget
        {
            Content =
            [
                new Column
                {
                    Name = "Content", Padding = (Look.PageMargin, Zavo.TopBar.Height), Gather = 0.5f,
                    ContentAnchor = Anchor.TopCentre,
                    Content =
                    [
                        new Text(ComingSoon.NameOf($"{screen}"), Look.Title) { Name = "Name" },
                        ComingSoon.Notice(),
                    ],
                },
            ],
        };
        page.Add(new ComingSoonScreen
        {
            ScreenID = screen, HasTooltip = false, BackBtnFunc = UIConstants.BackBtnType.BackPreviousScreen,
        });
        return page;
    }
}
