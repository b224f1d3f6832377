/*
 * Builds the fixed frame of the club items page: the choices and the timer on one side, the goods
 * on the other. The sidebar and the cosmetics container are left empty here, and Draw in the other
 * half fills them whenever kind, shelf or offers change. Create is the way in; it runs the private
 * constructor and joins the screen to its page.
 */
using static Zavo.ZavoConstants;

namespace Zavo;

public sealed partial class ClubItemsScreen
{
    /// <summary>
    /// One button for each entry of kinds, in the same order, since DrawTypeButtons pairs the two
    /// by place.
    /// </summary>
    private readonly Button[] kindButtons;
    private readonly Widget sidebar, cosmeticsContainer;

    private ClubItemsScreen(out Widget page) : base(UIConstants.Screen.ClubItems, "visitShopClubItems")
    {
        // The buttons have no text yet; DrawTypeButtons sets it, together with the mark of the
        // chosen one.
        kindButtons =
            [.. kinds.Select(kind => new Button(clicked: () => SwitchProductType(kind.Kind)) { Name = $"Button-{kind.Kind}" })];
        page = new Widget
        {
            Content =
            [
                new Row
                {
                    Name = "ScreenContainer", Padding = Room,
                    Content =
                    [
                        new Column
                        {
                            Name = "Choices", Width = 339, Gap = 20,
                            Content =
                            [
                                new Column { Name = "ClubItemsTopBar", Gap = 12, Content = kindButtons },
                                new Panel(Look.Line) { Name = "Rule", Height = Look.Hairline, Margin = (24, 0) },
                                new Column { Name = "ClubItemsSidebar", Gap = 12 }.As(out sidebar),
                                new Spacer(),
                                UpdateCosmeticsTimer.Create(),
                            ],
                        },
                        new Widget { Name = "CosmeticsContainer", Grow = 1 }.As(out cosmeticsContainer),
                    ],
                },
            ],
        };
    }

    /// <summary>
    /// The constructor runs before the argument of On is read, so page is assigned by then.
    /// </summary>
    public static Widget Create() => new ClubItemsScreen(out Widget page).On(page);

    /// <summary>Reaches a little beyond its place, so that the ring of the keys is not cut off.</summary>
    private static ScrollView ItemContainer(CosmeticType kind, List<ShopTile> tiles) => new()
    {
        Name = $"ItemContainer-{kind}", Margin = -12, Padding = 12,
        Content = [new Grid { Name = "Content", Columns = 4, CellHeight = 396, Content = [.. tiles] }],
    };
}
