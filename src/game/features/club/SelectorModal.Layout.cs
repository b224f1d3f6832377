namespace Zavo;

public sealed partial class SelectorModal
{
    private readonly Grid options;
    private readonly Text moreItems;
    private readonly Image morePicture;
    private readonly Button confirmButton;

    private SelectorModal(out Widget page) => page = new Widget
    {
        Content =
        [
            new ModalFrame(1280)
            {
                Content =
                [
                    new ScrollView
                    {
                        Name = "ScrollView", Height = 520, Margin = -12, Padding = 12,
                        Content = [new Grid { Name = "Options", Gap = 16 }.As(out options)],
                    },
                    new Row
                    {
                        Name = "Buttons", ContentAnchor = Anchor.MiddleLeft, Margin = (0, 16, 0, 0),
                        Content =
                        [
                            new QuonButton(
                                Translation.GetText("buy-now"), icon: Icons.Shop, clicked: HandleOnClick)
                            {
                                Name = "ShopButton",
                            },
                            new Image { Name = "MorePicture", Height = Look.ControlHeight, WaitsForPicture = true }
                                .As(out morePicture),
                            new Text("", Look.Small with { Capitals = true }) { Name = "MoreItems", Grow = 1, MaxLines = 2 }
                                .As(out moreItems),
                            new QuonButton(Translation.GetText("confirm"), ButtonKind.Main, clicked: OnConfirm)
                            {
                                Name = "ConfirmButton", Width = 280,
                            }.As(out confirmButton),
                        ],
                    },
                ],
            },
        ],
    };

    public static Widget Create() => new SelectorModal(out Widget page) { ModalID = UIConstants.Modal.Selector }.On(page);
}
