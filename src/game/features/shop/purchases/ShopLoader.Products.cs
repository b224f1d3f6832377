using static Zavo.ZavoConstants;
using static Zavo.ZavoController;

namespace Zavo;

// What the catalogue does not say itself: what the user owns already, and what is on sale.
public sealed partial class ShopLoader
{
    private sealed record IndividualProductObject(string[]? IAPSaleProducts);

    public PlayerDataFetcher Fetcher { get; private set; } = new();

    public void OnProductsLoaded()
    {
        string[] saleList = ReadSaleList();
        UpdateOwned();
        foreach (Product product in Controller.GetAllProducts())
        {
            string? listedAs = product.CategoryID == (int)ProductCategory.Cosmetics
                ? $"{product.Type}_{product.CosmeticID}"
                : product.ExternalIdentifier;
            product.OnSale = SaleSwitchOf(product) is { } group
                && (saleList.Contains(listedAs) || BackendServicesController.Instance.GetRemoteConfigValue(group, false));
        }
        Fetcher = new PlayerDataFetcher();
        Fetcher.AddPlayersIDsToList(
            Controller.GetAllProducts().SelectMany(PlayersOffered).Where(static id => id > 0 && !Zavoaccount.HasPlayer(id)));
        Fetcher.FetchPlayerData();
    }

    /// <summary>Cards and things to wear also come as rewards, and cards are sold again.</summary>
    public void UpdateOwned() =>
        Controller.GetAllProducts().ForEach(static product => product.SetPurchased(IsOwned(product)));

    public static bool CheckIfCosmeticIsOwned(CosmeticType? type, int id) => type switch
    {
        CosmeticType.Kit => Zavoaccount.Cosmetics_Kits.Contains(id),
        CosmeticType.Badge => Zavoaccount.Cosmetics_Badges.Contains(id),
        CosmeticType.Nameplate => Zavoaccount.Cosmetics_Banners.Contains(id),
        _ => false,
    };

    /// <summary>What a bundle holds, without what the game has no name for.</summary>
    public static IEnumerable<(CosmeticType Type, int ID)> GetBundleItems(Product bundle)
    {
        CosmeticBundleData? data =
            StaticData.MetaDataCosmeticBundlesData.Find(known => known.SK == $"Cosmetic#{bundle.metaData?.SK}");
        foreach (CosmeticBundleMetaData item in data?.BundledItems ?? [])
        {
            if (Enum.TryParse(item.PK, ignoreCase: true, out CosmeticType type) && int.TryParse(item.SK, out int id))
                yield return (type, id);
        }
    }

    private static IEnumerable<int> PlayersOffered(Product product) => (ProductCategory)product.CategoryID switch
    {
        ProductCategory.Player when product.metaData is { } player => [player.PlayerID],
        ProductCategory.Pack when product.metaData?.PK == PackTypeCustom =>
            PackData.Of(product)?.Slots().Select(static slot => slot.PlayerID) ?? [],
        _ => [],
    };

    private static string[] ReadSaleList()
    {
        try
        {
            string text = BackendServicesController.Instance.GetRemoteConfigValue(RemoteKeys.Individual_Product_Object, "");
            return JsonConvert.DeserializeObject<IndividualProductObject>(text)?.IAPSaleProducts ?? [];
        }
        catch (JsonException unreadable)
        {
            Debug.LogError(unreadable.Message);
            return [];
        }
    }

    /// <summary>What has no switch is never on sale, listed or not.</summary>
    private static RemoteKeys? SaleSwitchOf(Product product) => ((ProductCategory)product.CategoryID, product.CosmeticType) switch
    {
        (ProductCategory.Credits, _) => RemoteKeys.Credits_Group_Sale,
        (ProductCategory.Cash, _) => RemoteKeys.Cash_Group_Sale,
        (ProductCategory.Pack, _) => RemoteKeys.Pack_Sale,
        (ProductCategory.SeasonPass, _) => RemoteKeys.SeasonPass_Sale,
        (ProductCategory.Cosmetics, CosmeticType.Kit) => RemoteKeys.Kit_Sale,
        (ProductCategory.Cosmetics, CosmeticType.Badge) => RemoteKeys.Badge_Sale,
        (ProductCategory.Cosmetics, var type) when IsOfStadium(type) => RemoteKeys.Stadium_Sale,
        _ => null,
    };

    private static bool IsOfStadium(CosmeticType? type) =>
        type is CosmeticType.Stadium_Seat or CosmeticType.Stadium_CornerFlag or CosmeticType.Stadium_PitchStyle;

    private static bool IsOwned(Product product) => (ProductCategory)product.CategoryID switch
    {
        ProductCategory.Pack => product.metaData?.PK == PackTypeCustom && OwnsPartOfPack(product),
        ProductCategory.Cosmetics => OwnsCosmetic(product),
        ProductCategory.CosmeticBundle => Zavoaccount.Cosmetics_Bundles.Contains(product.ID)
            || GetBundleItems(product).Any(static item => CheckIfCosmeticIsOwned(item.Type, item.ID)),
        ProductCategory.Player => product.metaData is { } player && Zavoaccount.HasPlayer(player.PlayerID),
        _ => false,
    };

    private static bool OwnsCosmetic(Product product)
    {
        if (product.CosmeticType is CosmeticType.Kit or CosmeticType.Badge or CosmeticType.Nameplate)
            return CheckIfCosmeticIsOwned(product.CosmeticType, product.CosmeticID);
        if (!IsOfStadium(product.CosmeticType))
            Debug.LogError(
                $"ShopLoader.OnProductsLoaded() - Setting owned products, cosmetic type '{product.Type}' is not supported.");
        return false;
    }

    /// <summary>Only what a pack is sure to hold counts; a card that is drawn by chance does not.</summary>
    private static bool OwnsPartOfPack(Product product) => PackData.Of(product)?.Slots().Any(static slot =>
        slot.packData is null or [] && (CheckIfCosmeticIsOwned((CosmeticType)slot.CosmeticType, slot.CosmeticID)
            || Zavoaccount.HasPlayer(slot.PlayerID))) == true;
}
