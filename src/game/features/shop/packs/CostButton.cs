using static Zavo.ZavoController;

namespace Zavo;

/// <summary>Buys something: the sign of the currency with the cost, or a word in their place.</summary>
public class CostButton : QuonButton
{
    private readonly Coin cash, credits;

    public CostButton(ButtonKind kind = ButtonKind.Plain, Action? clicked = null) : base(" ", kind, clicked: clicked)
    {
        (Label.Name, Padding) = ("ButtonText", (12, 12));
        SceneObject face = Label.Parent!;
        cash = face.AddChild(new Coin(Currency.Coins) { Name = "Cash", Width = 36, Height = 36 });
        credits = face.AddChild(new Coin(Currency.Gems) { Name = "Credits", Width = 36, Height = 36 });
        Label.SiblingIndex = face.Children.Count - 1;
    }

    public void ShowCost(long cost, PurchaseTypeZavo currency)
    {
        Text = Helpers.FormatNumberString(cost);
        cash.SetActive(currency == PurchaseTypeZavo.FreeCurrency);
        credits.SetActive(currency == PurchaseTypeZavo.premiumCurrency);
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
    }
}
