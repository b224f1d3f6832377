using static Shop.Events.PrePurchase;
using static Zavo.ZavoConstants;
using static Zavo.ZavoController;

namespace Zavo;

/// <summary>The game's shop: it checks the balance before a purchase and shows what came of it afterwards.</summary>
public sealed partial class ShopLoader : ShopLoaderBase
{
    /// <summary>The categories that are shown as promotions.</summary>
    public static readonly string[] PromoProducts = [nameof(ProductCategory.Player), nameof(ProductCategory.CosmeticBundle)];

    /// <summary>When the catalogue must be fetched again; none before it was fetched once.</summary>
    public DateTime? productToExpireNextTime;

    public void ClearCosmeticProducts() => Controller.GetCategoryByName(nameof(ProductCategory.Cosmetics))?.ClearProducts();

    public static string GetCosmeticEventName(CosmeticType? type) =>
        type is CosmeticType.Kit or CosmeticType.Badge or CosmeticType.Nameplate ? $"purchase{type}" : "";

    protected override void OnPrePurchase(PrePurchase e)
    {
        if (FindObstacle(e.product, (PurchaseTypeZavo)e.currencyType) is { } reason)
            e.OnValidated(e.product, e.currencyType, false, reason);
        else
            base.OnPrePurchase(e);
    }

    protected override void OnPurchaseComplete(PurchaseComplete e)
    {
        base.OnPurchaseComplete(e);
        Deliver(e.product, e.data);
        LogPurchase(e.product);
        Instance.Events.Emit(new CurrencyValueChanged(0, 0));
        Instance.Events.Emit(new UpdateShop());
        AnalyticsEventLogger.LogPurchase();
    }

    /// <summary>The balance must cover the price that is shown.</summary>
    private static FailureReason? FindObstacle(Product product, PurchaseTypeZavo currency)
    {
        if (product.GetPriceByType((int)currency) == null)
            return FailureReason.InvalidCurrencyType;

        long cost = product.GetCostByType((int)currency);
        return currency switch
        {
            PurchaseTypeZavo.premiumCurrency when Zavoaccount.ZavoCredits >= cost => null,
            PurchaseTypeZavo.FreeCurrency when Zavoaccount.ZavoCash >= cost => null,
            PurchaseTypeZavo.premiumCurrency => Refuse("Not enough credits.", FailureReason.NotEnoughCurrency),
            PurchaseTypeZavo.FreeCurrency => Refuse("Not enough cash.", FailureReason.NotEnoughCurrency),
            _ => Refuse("Invalid currency type.", FailureReason.InvalidCurrencyType),
        };

        static FailureReason Refuse(string message, FailureReason reason)
        {
            Debug.LogError(message);
            return reason;
        }
    }

    private static void Deliver(Product product, object? data)
    {
        switch ((ProductCategory)product.CategoryID)
        {
            case ProductCategory.Cash:
                Zavoaccount.UpdateFreeCurrency(Zavoaccount.ZavoCash, "shopPurchase");
                Instance.Events.Emit(
                    new ItemReceivedModalOpts(BattlePassConstants.BattlePassRewardType.FreeCurrency, product.Quantity));
                break;
            case ProductCategory.Pack:
                string pack =
                    product.metaData?.PK == PackTypeCustom ? AjaxRequest.PACK_TYPE_DIAMOND : $"{product.ImageReference}";
                PackOpeningController.OpenPackWithAnimation((RewardData)data!, pack, "Shop");
                break;
            case ProductCategory.Cosmetics when product.CosmeticType is { } type:
                ShowPurchased(Helpers.GetCosmeticTypeName(product));
                Instance.Events.Emit(new ItemReceivedCosmeticModalOpts(type, product.CosmeticID));
                break;
            case ProductCategory.SeasonPass:
                Instance.UpdateUserAccount((JObject)data!, "seasonPass shop");
                // The pass itself may have been closed meanwhile, and the page below shows its level too.
                Instance.Events.Emit(new UpdateSeasonPass());
                break;
            case ProductCategory.RewardLadder:
                RewardLadderPurchaseModal.Deliver(product, (JObject)data!);
                break;
            case ProductCategory.ClubValue:
                ShowPurchased(Translation.GetServerText(product.Name));
                break;
        }
    }

    private static void ShowPurchased(string name) =>
        UIController.Instance.ShowToast(name == ""
            ? Translation.GetText("zavo-purchased")
            : Translation.GetText("zavo-purchased-name").Replace("{Name}", name));

    private static void LogPurchase(Product product)
    {
        (string, object) id = ("productID", product.Name.Replace(' ', '_'));
        long credits = product.GetCostByType((int)PurchaseTypeZavo.premiumCurrency);
        switch ((ProductCategory)product.CategoryID)
        {
            case ProductCategory.Cash:
                AnalyticsEventLogger.LogEvent(
                    product.OnSale ? "purchaseCash_offer" : "purchaseCash", [id, ("value", product.Quantity)]);
                break;
            case ProductCategory.Cosmetics:
                AnalyticsEventLogger.LogEvent(GetCosmeticEventName(product.CosmeticType), [id, ("value", credits)]);
                break;
            case ProductCategory.SeasonPass:
                string name = product.Name == "Premium Upgrade" ? "seasonPassUpgrade" : "seasonPassRankupCredits";
                AnalyticsEventLogger.LogEvent(name, [("rank", Zavoaccount.SeasonPassLevel)]);
                break;
            case ProductCategory.ClubValue:
                AnalyticsEventLogger.LogEvent(product.OnSale ? "purchaseClubValue_offer" : "purchaseClubValue", [id]);
                break;
            case ProductCategory.CosmeticBundle:
                AnalyticsEventLogger.LogEvent("cosmeticBundlePuchase", [("bundleName", product.Name)]);
                break;
            case ProductCategory.Player when StaticData.PlayerDataDict.GetValueOrDefault(product.metaData!.PlayerID) is { } star:
                AnalyticsEventLogger.LogEvent(
                    "playerSpecialPurchase",
                    [("creditsValue", credits), ("playerName", star.ShortName), ("rating", star.AdjustedRating)]);
                break;
        }
    }
}
