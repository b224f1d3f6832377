using static Zavo.ZavoController;

namespace Zavo;

/// <summary>One product in its own light, with its name and its price. A press anywhere on it is a press on the price.</summary>
public class ShopTile : LitButton
{
    private readonly PriceButton price;
    private readonly Widget purchased;

    /// <param name="goods">Stands in the room above the name.</param>
    public ShopTile(Product product, PurchaseTypeZavo currency, string title, Colour light, Widget goods, string words = "")
        : base(light)
    {
        (Name, Product, Currency) = ($"Product{product.ID}", product, currency);
        Padding = 20;
        AddChild(new Column
        {
            Name = "Goods", Gap = 4, Margin = (0, 0, 0, Look.ControlHeight + 12),
            Content =
            [
                new Widget { Name = "Stage", Grow = 1, Margin = (0, 0, 0, 4), Content = [goods] },
                new Text(title, Look.BodyStrong) { Name = "Title", Align = 0.5f }.As(out Text name),
                new Text(words, Look.Small) { Name = "Words", Align = 0.5f }.Hidden(words.Length == 0),
            ],
        });
        Title = name;
        AddChild(price = new PriceButton(product, currency) { Anchor = Anchor.BottomEdge, Clicked = PricePressed });
        AddChild(purchased = new Disc(Icons.Check, Look.Good, 48) { Name = "Purchased", Anchor = Anchor.TopRight }.Hidden());
        // The switch is read at the start only, and the sale may have ended since.
        if (product.GetPriceByType((int)currency)?.Cost > Cost)
            AddChild(new Badge(Translation.GetText("shop-sale"), Look.Bad) { Name = "Sale", Anchor = Anchor.TopLeft });
        Clicked = AskIfAffordable;
        Add(new EveryFrame(() => goods.Opacity = IsWaiting ? 0.2f : 1));
    }

    public Product Product { get; }
    public PurchaseTypeZavo Currency { get; }
    public Text Title { get; }

    /// <summary>Asks whether to buy it.</summary>
    public Action? Ask { get; set; }

    /// <summary>Only who can pay is asked. Off where the check comes later.</summary>
    public bool ChecksFunds { get; init; } = true;

    /// <summary>Runs before <see cref="Ask"/> when it was the price itself that was pressed.</summary>
    public Action? PriceViewed { get; set; }

    protected override bool KeepsKeys => true;

    public long Cost => Product.GetCostByType((int)Currency);

    /// <summary>A purchase is on its way, and a spinner stands before the goods.</summary>
    private bool IsWaiting => !price.Interactable && !purchased.ActiveSelf;

    public void ShowPurchased()
    {
        Interactable = false;
        price.ShowOwned(Translation.GetText("zavo-purchased"));
        purchased.SetActive(true);
    }

    private void AskIfAffordable()
    {
        if (CanBuy())
            Ask?.Invoke();
    }

    private void PricePressed()
    {
        if (!CanBuy())
            return;
        PriceViewed?.Invoke();
        Ask?.Invoke();
    }

    /// <summary>Tells the user what is missing.</summary>
    private bool CanBuy() => Ask != null && !IsWaiting && (!ChecksFunds || ValidatePurchase(Cost, Currency));

    internal static bool ValidatePurchase(long cost, PurchaseTypeZavo currency) =>
        currency == PurchaseTypeZavo.FreeCurrency ? Validator.ValidateUserCash(cost) : Validator.ValidateUserCredits(cost);
}
