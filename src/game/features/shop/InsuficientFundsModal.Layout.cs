namespace Zavo;

public sealed partial class InsuficientFundsModal
{
    private readonly Text message;
    private readonly Coin coins, gems;
    private readonly Button shopButton;

    private InsuficientFundsModal(out Widget page) => page = new Widget
    {
        Content =
        [
            new ModalFrame(880)
            {
                Content =
                [
                    new Row
                    {
                        Name = "Content", Gap = 32, ContentAnchor = Anchor.MiddleAcross,
                        Content =
                        [
                            new Coin(Currency.Coins) { Width = 96, Height = 96 }.As(out coins),
                            new Coin(Currency.Gems) { Width = 96, Height = 96 }.As(out gems),
                            new Text("", Look.Body with { Colour = Look.Quiet }) { Name = "ContentText", Grow = 1, MaxLines = 4 }.As(out message),
                        ],
                    },
                    new Button(" ", ButtonKind.Premium, Icons.Shop, VisitShop) { Name = "ShopButton", Margin = (0, 16, 0, 0) }.As(out shopButton),
                ],
            },
        ],
    };

    public static Widget Create()
    {
        var modal = new InsuficientFundsModal(out Widget page) { ModalID = UIConstants.Modal.InsuficientFunds };
        page.Add(modal);
        return page;
    }
}
