namespace Zavo;

public sealed partial class InsuficientFundsModal
{
    private readonly Text headline, message;
    private readonly Widget offer;
    private readonly Column waysOn;
    private readonly Button shopButton;

    private InsuficientFundsModal(out Widget page) => page = new Widget
    {
        Content =
        [
            new ModalFrame(1_200)
            {
                Content =
                [
                    new Row
                    {
                        Name = "Content", Gap = 32, ContentAnchor = Anchor.MiddleAcross,
                        Content =
                        [
                            new Widget { Name = "Offer" }.As(out offer),
                            new Column
                            {
                                Gap = 8, Grow = 1,
                                Content =
                                [
                                    new Text("", Look.BodyStrong) { Name = "ContentText", MaxLines = 2 }.As(out headline),
                                    new Text("", Look.Body with { Colour = Look.Quiet })
                                    {
                                        Name = "Missing", MaxLines = 4,
                                    }.As(out message),
                                ],
                            },
                        ],
                    },
                    new Column { Name = "WaysOn", Margin = (0, 16, 0, 0) }.As(out waysOn).Hidden(),
                    new Button(" ", ButtonKind.Premium, Icons.Shop, VisitShop)
                    {
                        Name = "ShopButton", Margin = (0, 16, 0, 0),
                    }.As(out shopButton),
                ],
            },
        ],
    };

    public static Widget Create() =>
        new InsuficientFundsModal(out Widget page) { ModalID = UIConstants.Modal.InsuficientFunds }.On(page);
}
