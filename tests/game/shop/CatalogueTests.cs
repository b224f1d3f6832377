using Newtonsoft.Json.Linq;
using static Zavo.ZavoController;

namespace Zavo.Tests;

public sealed class CatalogueTests : PlayingTest
{
    private static ShopController Catalogue => Instance.ShopLoader.Controller;

    [Fact]
    public void The_next_day_brings_other_kits()
    {
        int[] today = [.. Kits()];
        server.Clock.Pass(TimeSpan.FromDays(1));
        Do(new GetUpdatedShopProducts());
        Assert.Equal(16, today.Length);
        Assert.NotEqual(today, Kits());

        static IEnumerable<int> Kits() =>
            Catalogue.GetProductsByCategoryNameAndType("Cosmetics", "Kit").Select(static kit => kit.ID);
    }

    [Fact]
    public void An_offer_runs_within_its_window_and_the_first_to_end_sets_the_next_load()
    {
        DateTime now = CustomerDataController.Instance.ServerTime;
        Load(new
        {
            Kit = new[] { Offer(1, -2, 5), Offer(2, -2, -1) },
            Unheard = new[] { Offer(9, -2, 1) },
            badge = new[] { Offer(3, 1, 2), Offer(4, -2, 3), Offer(5, -2, null) },
        });
        Assert.Equal([1, 2, 3, 4, 5], Assert.Single(Catalogue.Categories).Products.Select(static product => product.ID));
        Assert.Equal([1, 4], Catalogue.GetAvailableProductsByName("Cosmetics").Select(static product => product.ID));
        Assert.Equal(now.AddHours(3), Instance.ShopLoader.productToExpireNextTime);

        object Offer(int ID, int from, int? until) => new
        {
            ID, Type = "Kit", Available = true, AvailableFrom = now.AddHours(from),
            AvailableUntil = now + until * TimeSpan.FromHours(1),
        };
    }

    [Fact]
    public void What_a_reply_on_cosmetics_leaves_out_is_kept()
    {
        int kits = StaticData.MetaDataCosmeticKitData.Count;
        new GetUpdatedCosmetics().ServerCallBack(JObject.FromObject(new { data = new { Badge = new[] { new { SK = "3" } } } }));
        Assert.Equal("3", Assert.Single(StaticData.MetaDataCosmeticBadgeData).SK);
        Assert.Equal((kits, true), (StaticData.MetaDataCosmeticKitData.Count, kits > 0));
    }

    [Fact]
    public void A_bundle_is_no_longer_sold_to_who_owns_a_part_of_it()
    {
        Product bundle = Catalogue.GetAvailableProductsByName("CosmeticBundle")[1];
        Account.Cosmetics_Badges.Add(
            ShopLoader.GetBundleItems(bundle).Single(static item => item.Type == ZavoConstants.CosmeticType.Badge).ID);
        Instance.ShopLoader.OnProductsLoaded();
        Assert.Equal([bundle], Catalogue.GetProductsByCategoryName("CosmeticBundle").Where(static product => product.Purchased));
    }

    [Theory]
    [InlineData(-10, 5_000)]
    [InlineData(12_000, 12_000)]
    [InlineData(12_001, 30_000)]
    [InlineData(900_000, 200_000)]
    public void The_cash_on_offer_is_the_least_that_covers_what_is_missing(long missing, int offered) =>
        Assert.Equal(
            offered,
            InsuficientFundsModal.GetNearestValueProduct(ShopPage.SmallestFirst(ProductCategory.Cash), missing)!.Quantity);

    private static void Load(object data) => new GetUpdatedShopProducts().ServerCallBack(JObject.FromObject(new { data }));
}
