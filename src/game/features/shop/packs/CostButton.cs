using static Zavo.ZavoController;

namespace Zavo;

/// <summary>Buys something: the sign of the currency with the cost, or a word in their place.</summary>
public class CostButton : QuonButton
{
    private readonly Coin cash, credits;
    private readonly FormerPrice former;

    public CostButton(ButtonKind kind = ButtonKind.Plain, Action? clicked = null) : base(" ", kind, clicked: clicked)
    {
        (Label.Name, Padding) = ("ButtonText", (12, 12));
        SceneObject face = Label.Parent!;
        cash = face.AddChild(new Coin(Currency.Cash) { Name = "Cash", Width = 36, Height = 36 });
        credits = face.AddChild(new Coin(Currency.Credits) { Name = "Credits", Width = 36, Height = 36 });
        Label.SiblingIndex = face.Children.Count - 1;
        face.AddChild(former = new FormerPrice());
    }

    public override bool Spends => cash.ActiveSelf || credits.ActiveSelf;

    public void ShowCost(long cost, PurchaseTypeZavo currency) => ShowCost(Helpers.FormatNumberString(cost), currency);

    public void ShowCost(string figure, PurchaseTypeZavo currency)
    {
        Text = figure;
        cash.SetActive(currency == PurchaseTypeZavo.FreeCurrency);
        credits.SetActive(currency == PurchaseTypeZavo.premiumCurrency);
        former.Hidden();
    }

    /// <summary>In a sale, with what it costs else.</summary>
    public void ShowCostOf(Product product, PurchaseTypeZavo currency)
    {
        long cost = product.GetCostByType((int)currency), usual = product.GetPriceByType((int)currency)?.Cost ?? 0;
        ShowCost(cost, currency);
        (former.Value, former.Colour) = (Helpers.FormatNumberString(usual), Label.Colour.WithAlpha(0.6f));
        former.SetActive(usual > cost);
    }

    public void ShowPriceOf(SpotlightPlayer offer)
    {
        if (offer.Price < 1)
            ShowWord(Translation.GetText("zavo-free"));
        else
            ShowCost(offer.Price, offer.IsForCash ? PurchaseTypeZavo.FreeCurrency : PurchaseTypeZavo.premiumCurrency);
    }

    public void ShowWord(string word)
    {
        Text = word;
        cash.SetActive(false);
        credits.SetActive(false);
        former.Hidden();
    }

    /// <summary>Struck through.</summary>
    private sealed class FormerPrice : Text
    {
        public FormerPrice() : base("", Look.Small with { Size = 24, Figures = true }) => Name = "FormerPrice";

        protected override void PaintOver(Painter painter) =>
            painter.Box(new Rect(-3, Size.Y * 0.54f, Size.X + 6, 2.5f), Colour);
    }
}
