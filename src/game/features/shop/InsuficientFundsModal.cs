using static Zavo.ZavoController;

namespace Zavo;

/// <summary>Says what is missing for something that the user wanted, and offers the cash that would cover it.</summary>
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
        offer.AddChild((isCash ? CashOffer(request.Amount - owned) : CreditsOffer(request.Amount - owned)) ?? Sign());
    }

    /// <summary>The smallest that covers the amount, or else the largest. The list is sorted.</summary>
    public static Product? GetNearestValueProduct(List<Product> products, long required) =>
        products.Find(product => product.Quantity >= required) ?? products.LastOrDefault();

    /// <summary>When the credits don't cover that cash either, it is they that are missing.</summary>
    private Widget? CashOffer(long missing)
    {
        List<Product> bundles = ShopPage.SmallestFirst(ProductCategory.Cash);
        if (GetNearestValueProduct(bundles, missing) is not { } bundle)
            return null;
        if (bundle.GetCostByType((int)PurchaseTypeZavo.premiumCurrency) - Account.ZavoCredits is > 0 and var missingCredits)
            return CreditsOffer(missingCredits);
        return new CashTile(bundle, bundles.IndexOf(bundle) + 1)
        {
            Name = "CashProduct", Width = 320, Height = 440, IsFirstFocus = true,
        };
    }

    private static Widget? CreditsOffer(long missing) =>
        GetNearestValueProduct(ShopPage.SmallestFirst(ProductCategory.Credits), missing) is { } bundle
            ? new CreditsTile(bundle, heap: 1) { Name = "CreditsProduct", Width = 320, Height = 440 }
            : null;

    private Coin Sign() => new(isCash ? Currency.Coins : Currency.Gems) { Width = 112, Height = 112 };

    private void VisitShop()
    {
        ModalController.Instance.CloseAllModal();
        UIController.Instance.ChangeScreen(isCash ? UIConstants.Screen.Cash : UIConstants.Screen.Coins);
    }
}
