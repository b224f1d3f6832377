namespace Zavo;

public sealed partial class SquadModal
{
    private readonly Widget squadContainer, nobody;
    private readonly ScrollView scroll;
    private readonly Grid squadPanel;
    private readonly Text noPlayersText, numberofPages, numberofPlayers, leftOut;
    private readonly Button nextPageButton, prevPageButton;
    private readonly CardTypeFilterTabs filterTabs;

    private SquadModal(out Widget page) => page = new Widget
    {
        Content =
        [
            new ModalFrame(1920 - 2 * Look.PageMargin, 1_000)
            {
                Content =
                [
                    new Column
                    {
                        Name = "Content", Grow = 1,
                        Content =
                        [
                            new Column
                            {
                                Name = "CardCollection", Grow = 1,
                                Content =
                                [
                                    new Row
                                    {
                                        Name = "FilterBar", Gap = 12, ContentAnchor = Anchor.MiddleLeft,
                                        Content =
                                        [
                                            new CardTypeFilterTabs().As(out filterTabs),
                                            Sign("AdvancedSearchButton", Icons.Search, OpenSearch, "search"),
                                            new Button(Translation.GetText("squad-all"), clicked: ResetFilters)
                                            {
                                                Name = "ResetFiltersButton",
                                            },
                                            Sign("SellPlayersButton", Icons.Bin, OpenSelling, "zavo-squad-cap"),
                                            new Text("", Look.Small with { Size = 24 })
                                            {
                                                Name = "NumberofPlayers", Grow = 1, Align = 1, Margin = (0, 0, 24, 0),
                                            }
                                                .As(out numberofPlayers),
                                            Sign("PrevPageButton", Icons.Left, () => TurnPage(-1)).As(out prevPageButton),
                                            new Text("", Look.BodyStrong with { Figures = true })
                                            {
                                                Name = "NumberofPages", Width = 104, Align = 0.5f,
                                            }
                                                .As(out numberofPages),
                                            Sign("NextPageButton", Icons.Right, () => TurnPage(1)).As(out nextPageButton),
                                        ],
                                    },
                                    new Text("", Look.Small) { Name = "LeftOut" }.As(out leftOut),
                                    new Widget
                                    {
                                        Name = "SquadContainer", Grow = 1,
                                        Content =
                                        [
                                            new ScrollView
                                            {
                                                Name = "ScrollView",
                                                Scrolled = new Widget
                                                {
                                                    Name = "Viewport", Padding = (4, 8, 20, 8),
                                                    Content =
                                                    [
                                                        new Grid
                                                        {
                                                            Name = "SquadPanel", Columns = 7, CellHeight = 304, Gap = 26,
                                                            IsFirstFocus = true,
                                                        }.As(out squadPanel),
                                                    ],
                                                },
                                            }.As(out scroll),
                                            new Column
                                            {
                                                Name = "Nobody", Anchor = Anchor.Centre, ContentAnchor = Anchor.TopCentre,
                                                Content =
                                                [
                                                    new Disc(Icons.People, Look.Quiet, 112),
                                                    new Text("", Look.Section with { Colour = Look.Quiet, Capitals = true })
                                                    {
                                                        Name = "NoPlayersText",
                                                    }.As(out noPlayersText),
                                                ],
                                            }.As(out nobody).Hidden(),
                                        ],
                                    }.As(out squadContainer),
                                ],
                            },
                        ],
                    },
                ],
            },
        ],
    };

    public static Widget Create() => new SquadModal(out Widget page) { ModalID = UIConstants.Modal.Squad }.On(page);

    private static Button Sign(string name, Shape icon, Action clicked, string? hintKey = null)
    {
        var button = new Button(icon: icon, clicked: clicked) { Name = name }.Square();
        if (hintKey != null)
            button.Add(new SignHint(hintKey));
        return button;
    }
}
