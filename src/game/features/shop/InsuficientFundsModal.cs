using static Zavo.ZavoController;

namespace Zavo;

/// <summary>
/// Says what is missing for something that the user wanted. It offers the cash that would cover it to who can pay for that, and
/// shows everybody else where to earn.
/// </summary>
public sealed partial class InsuficientFundsModal : BaseModalUI
{
    private bool isCash;

    public override void InitModal(BaseModalEvent opts)
    {
        var request = (InsuficientFundsModalOpts)opts;
        isCash = request.PurchaseType == PurchaseTypeZavo.FreeCurrency;
        long owned = isCash ? Account.ZavoCash : Account.ZavoCredits;
        string currency = Helpers.CurrencyInSentence(request.PurchaseType);
        SetModalTitle(Translation.GetText("zavo-insufficient-funds"));
        headline.Value = Translation.GetText("zavo-insufficient-funds-description").Replace("{CurrencyType}", currency);
        message.Value = Translation.TemplateReplace(Translation.GetText("funds-missing"), new Dictionary<string, string>
        {
            ["Cost"] = Helpers.FormatNumberString(request.Amount),
            ["Owned"] = Helpers.FormatNumberString(owned),
            ["Currency"] = currency,
        });
        shopButton.Text = Translation.GetText("zavo-visit-shop");
        if (isCash && CashOffer(request.Amount - owned) is { } cash)
            offer.AddChild(cash);
        else
            ShowWaysToEarn(request.Amount - owned);
    }

    /// <summary>The smallest that covers the amount, or else the largest. The list is sorted.</summary>
    public static Product? GetNearestValueProduct(List<Product> products, long required) =>
        products.Find(product => product.Quantity >= required) ?? products.LastOrDefault();

    /// <summary>None where the credits don't cover that cash either.</summary>
    private static CashTile? CashOffer(long missing)
    {
        List<Product> bundles = ShopPage.SmallestFirst(ProductCategory.Cash);
        if (GetNearestValueProduct(bundles, missing) is not { } bundle
            || bundle.GetCostByType((int)PurchaseTypeZavo.premiumCurrency) > Account.ZavoCredits)
            return null;
        return new CashTile(bundle, bundles.IndexOf(bundle) + 1)
        {
            Name = "CashProduct", Width = 320, Height = 440, IsFirstFocus = true,
        };
    }

    private void ShowWaysToEarn(long missing)
    {
        offer.AddChild(new Column
        {
            Name = "Short", Gap = 12, Width = 240, ContentAnchor = Anchor.TopCentre,
            Content =
            [
                new Coin(isCash ? Currency.Cash : Currency.Credits) { Width = 112, Height = 112 },
                new Text(
                    Translation.GetText("funds-short").Replace("{Number}", Helpers.FormatNumberString(missing)), Look.BodyStrong)
                {
                    Name = "Number",
                },
            ],
        });
        shopButton.Hidden();
        waysOn.Replace(
            new Text(Translation.GetText("earn-here"), Look.Small), isCash ? WaysToEarn.Cash() : WaysToEarn.Credits());
        waysOn.SetActive(true);
    }

    private void VisitShop()
    {
        ModalController.Instance.CloseAllModal();
        UIController.Instance.ChangeScreen(isCash ? UIConstants.Screen.Cash : UIConstants.Screen.Coins);
    }
}
