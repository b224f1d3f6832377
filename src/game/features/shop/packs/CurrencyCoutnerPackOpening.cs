namespace Zavo;

/// <summary>The balances above a pack's summary, which count up by what it held.</summary>
public sealed class CurrencyCoutnerPackOpening : Row
{
    private readonly CurrencyCounterEffect cash, credits;

    public CurrencyCoutnerPackOpening()
    {
        (Name, Gap) = ("CurrencyCounter", 16);
        (cash, credits) = (AddBar("Cash", Currency.Cash), AddBar("Credits", Currency.Credits));
        UpdateCashCreditsText();
    }

    /// <summary>The account holds already what the pack gave.</summary>
    public void UpdateCashCreditsText()
    {
        Show(cash, ZavoController.Zavoaccount.ZavoCash);
        Show(credits, ZavoController.Zavoaccount.ZavoCredits);
    }

    public void SetupRewardReferencesFromData(RewardData contents) =>
        (cash.currencyFromPack, credits.currencyFromPack) =
            (contents.AddedItems?.FreeCurrency ?? 0, contents.AddedItems?.PremiumCurrency ?? 0);

    public void ToggleCurrencyObjects()
    {
        foreach (CurrencyCounterEffect bar in (CurrencyCounterEffect[])[cash, credits])
        {
            bar.Object.SetActive(bar.currencyFromPack > 0);
            bar.BeginTheCountEffect();
        }
    }

    private static void Show(CurrencyCounterEffect bar, long balance)
    {
        bar.originalBalance = balance;
        bar.Object.Find<Platform.Price>("Left")!.Amount = balance;
    }

    private CurrencyCounterEffect AddBar(string name, Currency currency) => AddChild(new Panel
    {
        Name = name, Height = Look.ControlHeight, MinWidth = 200, Corner = Look.ControlHeight / 2,
        Edge = Look.Line, Padding = (20, 0),
        Content = [new Platform.Price(0, currency) { Name = "Left" }],
    }.Hidden()).Add(new CurrencyCounterEffect());
}
