namespace Zavo;

public sealed partial class DataPackModal
{
    private readonly TextField searchField;
    private readonly ScrollView list;
    private readonly Widget rows, nothingFound, notArrived;
    private readonly PageHandler pageHandler;

    private DataPackModal(out Widget page) => page = new Widget
    {
        Content =
        [
            new ModalFrame(1_400, 984)
            {
                Gap = 16,
                Content =
                [
                    new Text(Translation.GetText("qev-data-pack-desc"), Look.Small with { Capitals = true })
                    {
                        Name = "Description",
                    },
                    new Row
                    {
                        Gap = 16,
                        Content =
                        [
                            new TextField(placeholder: Writing.InCapitals(Translation.GetText("search")))
                            {
                                Name = "SearchField", Grow = 1, MaxLength = 40, Submitted = _ => ValidateSearchInput(),
                            }.As(out searchField),
                            new QuonButton(icon: Icons.Search, clicked: ValidateSearchInput) { Name = "SearchButton" }.Square(),
                            new QuonButton(Translation.GetText("qev-clear-search"), clicked: ResetView) { Name = "ResetButton" },
                        ],
                    },
                    new Widget
                    {
                        Name = "Content", Grow = 1,
                        Content =
                        [
                            new ScrollView { Scrolled = new Column { Name = "Packs", Gap = 8 }.As(out rows) }.As(out list),
                            Notice.Empty(Translation.GetText("data-pack-none"), "", icon: Icons.Search)
                                .As(out nothingFound).Hidden(),
                            new Column
                            {
                                Name = "NotArrived", Anchor = Anchor.Centre, Gap = 24, ContentAnchor = Anchor.TopCentre,
                                Content =
                                [
                                    new Text(Translation.GetText("data-pack-missing"), Look.Section),
                                    new QuonButton(Translation.GetText("data-pack-reload"), clicked: ResetView)
                                    {
                                        Name = "RefreshButton",
                                    },
                                ],
                            }.As(out notArrived).Hidden(),
                        ],
                    },
                    new Row
                    {
                        Name = "Buttons",
                        Content =
                        [
                            new QuonButton(Translation.GetText("qev-create-data-pack"), icon: Icons.Plus)
                            {
                                Name = "CreateButton",
                                Clicked = static () => Events.Emit(new CreateDataPackModalOpts()),
                            },
                            new Spacer(),
                            new PageHandler().As(out pageHandler),
                        ],
                    },
                ],
            },
        ],
    };

    public static Widget Create() => new DataPackModal(out Widget page) { ModalID = UIConstants.Modal.DataPack }.On(page);

    private Panel DrawPackRow(DataPackMetaData pack)
    {
        bool isRecommended = pack.Rating == DataPackMetaData.BestRating;
        var select = new QuonButton(Translation.GetText("select")) { Name = "Select", Width = 220 };
        select.Clicked = () => SelectDataPack(pack.BrenmarlID, pack.DataPackURL, select);
        return new Panel(Look.Raised.WithAlpha(0.55f))
        {
            Name = $"Pack{pack.BrenmarlID}", Corner = Look.SmallCorner, Padding = (24, 10, 12, 10),
            Edge = isRecommended ? Look.Premium.WithAlpha(0.5f) : Colour.Clear,
            Content =
            [
                new Row
                {
                    ContentAnchor = Anchor.MiddleLeft,
                    Content =
                    [
                        new Text(Translation.GetServerText(pack.DataPackName), Look.BodyStrong) { Name = "PackName", Grow = 1 },
                        isRecommended
                            ? new Badge(Translation.GetText("qev-recommended"), Look.Premium) { Name = "RecommendedText" }
                            : null,
                        StarFillController.Create((float)pack.Rating / DataPackMetaData.BestRating),
                        select,
                    ],
                },
            ],
        };
    }
}
