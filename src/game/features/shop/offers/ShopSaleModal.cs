namespace Zavo;

/// <summary>Announces a sale and counts down to its end.</summary>
public sealed class ShopSaleModal : BaseModalUI
{
    private readonly Text body, endTime;

    private ShopSaleModal(out Widget page) => page = new Widget
    {
        Content =
        [
            new ModalFrame(880)
            {
                Content =
                [
                    new Row
                    {
                        Name = "Packs", Gap = 0, Gather = 0.5f, Margin = (0, 16),
                        Content = [Pack("Silver", -10), Pack("Diamond", 0), Pack("Gold", 10)],
                    },
                    new Text { Name = "Body", Align = 0.5f, MaxLines = 3 }.As(out body),
                    new Row
                    {
                        Gap = 16, Gather = 0.5f, ContentAnchor = Anchor.MiddleLeft,
                        Content =
                        [
                            new Icon(Icons.Clock, Look.Premium),
                            new Text("", Look.Section with { Figures = true, Colour = Look.Premium }) { Name = "EndTime" }
                                .As(out endTime),
                        ],
                    },
                ],
            },
        ],
    };

    public static Widget Create() => new ShopSaleModal(out Widget page) { ModalID = UIConstants.Modal.ShopSale }.On(page);

    public override void InitModal(BaseModalEvent opts)
    {
        var sale = (ShopSaleModalOpts)opts;
        SetModalTitle(Translation.GetText(sale.header));
        body.Value = Translation.GetText(sale.description);
        endTime.Add(new Countdown(
            () => sale.saleEndTime - CustomerDataController.Instance.ServerTime, time => endTime.Value = time,
            () => endTime.Value = Translation.GetText("iap-sale-ended")));
    }

    private static Image Pack(string kind, float turnDegrees)
    {
        var image = new Image
        {
            WaitsForPicture = true, Width = 220, Height = turnDegrees == 0 ? 320 : 270, TurnDegrees = turnDegrees,
            Anchor = Anchor.BottomCentre,
        };
        UIController.Instance.LoadPackImage(kind, image);
        return image;
    }
}
