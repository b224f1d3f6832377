using static Shop.Events.PrePurchase;
using static Zavo.ZavoController;

namespace Zavo.Tests;

public sealed class BuyingTests : PlayingTest
{
    private const int Credits = (int)PurchaseTypeZavo.premiumCurrency, Cash = (int)PurchaseTypeZavo.FreeCurrency;

    private static ShopController Catalogue => Instance.ShopLoader.Controller;

    [Fact]
    public void A_kit_is_paid_once_and_is_marked_as_owned_after_the_next_start()
    {
        Product kit = Catalogue.GetAvailableProductsByName("Cosmetics").First(static product => product.Type == "Kit");
        long left = Account.ZavoCredits - kit.GetCostByType(Credits);
        Assert.IsType<PurchaseComplete>(Buy(kit, Credits));
        Assert.Equal((left, true), (Account.ZavoCredits, kit.Purchased));

        Account.ZavoCredits = 1000;
        Assert.IsType<PurchaseError>(Buy(kit, Credits));
        Restart();
        Assert.Equal(left, Account.ZavoCredits);
        Assert.Contains(kit.CosmeticID, Account.Cosmetics_Kits);
        Assert.False(Catalogue.GetProduct(kit)!.IsPurchasable());
    }

    [Fact]
    public void Cash_a_pack_and_a_bundle_each_arrive_in_the_account()
    {
        (long cash, long credits) = (Account.ZavoCash, Account.ZavoCredits);
        Assert.IsType<PurchaseComplete>(Buy(Catalogue.GetProductByExternalID("vorn_cash_1")!, Credits));
        Assert.Equal((cash + 5000, credits - 25), (Account.ZavoCash, Account.ZavoCredits));

        Product bundle = Catalogue.GetAvailableProductsByName("CosmeticBundle")[0];
        Assert.IsType<PurchaseComplete>(Buy(bundle, Credits));
        Assert.Equal(
            3, ShopLoader.GetBundleItems(bundle).Count(static item => ShopLoader.CheckIfCosmeticIsOwned(item.Type, item.ID)));

        var opened = Assert.IsType<PurchaseComplete>(Buy(Catalogue.GetProductByExternalID("pack_Bronze")!, Cash));
        Assert.NotEmpty(Assert.IsType<RewardData>(opened.data).UpdatedData!.UpdatedOrNewPlayers);
        Assert.Equal(cash + 5000 - 4000, Account.ZavoCash);
    }

    [Fact]
    public void An_offer_gives_way_to_the_next_one_while_the_shop_is_open()
    {
        Product offer = Catalogue.GetProductClosestToExpiring()!;
        server.Clock.Pass(offer.AvailableUntil!.Value - CustomerDataController.Instance.ServerTime + TimeSpan.FromSeconds(1));
        // Any answer tells the server's time.
        Do(new GetSpecificPlayerData([], null));
        Assert.False(offer.IsAvailable());

        BeMainThread();
        Platform.Scenes.Persistent.Add(new Platform.SceneObject("Shop")).Add(new ShopProductsRefresh());
        WaitFor(() => Catalogue.GetProductClosestToExpiring() is { } next && next.AvailableUntil > offer.AvailableUntil);
        Assert.NotEqual(offer.metaData!.PlayerID,
            Catalogue.GetProductByExternalID(offer.ExternalIdentifier!)!.metaData!.PlayerID);
    }

    [Fact]
    public void The_question_speaks_of_the_goods_as_a_sentence_does()
    {
        IEnumerable<Product> goods =
        [
            .. new[] { "vorn_cash_1", "vorn_seasonpass_levelupgrade", "qev_seasonpass" }.Select(
                static key => Catalogue.GetProductByExternalID(key)!),
            .. new[] { "Kit", "Badge", "Nameplate" }.Select(
                static kind => Catalogue.GetAvailableProductsByName("Cosmetics").First(product => product.Type == kind)),
        ];
        Assert.Equal(
            ["5,000 coins", "the next level", "the premium season pass", "this kit", "this badge", "this nameplate"],
            goods.Select(static product => new ConfirmShopPurchaseModalOpts(product, null, false).GetProductName()));
    }

    [Theory]
    [InlineData("pack_Gold", Cash, FailureReason.NotEnoughCurrency)]
    [InlineData("pack_Diamond", Credits, FailureReason.NotEnoughCurrency)]
    [InlineData("vorn_cash_1", Cash, FailureReason.InvalidCurrencyType)]
    public void What_cannot_be_paid_is_refused_before_the_server_is_asked(string product, int currency, FailureReason reason) =>
        Assert.Equal(reason, Assert.IsType<PurchaseError>(Buy(Catalogue.GetProductByExternalID(product)!, currency)).reasonEnum);

    [Theory]
    [InlineData("vorn_cash_5")]
    [InlineData("pack_Diamond")]
    public void What_the_server_refuses_is_no_purchase(string product)
    {
        Account.ZavoCredits = 1000;
        long cash = Account.ZavoCash;
        Assert.IsType<PurchaseError>(Buy(Catalogue.GetProductByExternalID(product)!, Credits));
        Assert.Equal((1000, cash), (Account.ZavoCredits, Account.ZavoCash));
    }

    private EventBase Buy(Product product, int currency)
    {
        BeMainThread();
        WaitFor(static () => Instance.InternetHandler.pingSentResult);
        List<EventBase> results = [];
        Instance.ShopLoader.Events.AddListener<PurchaseComplete>(complete => results.Add(complete));
        Instance.ShopLoader.Events.AddListener<PurchaseError>(error => results.Add(error));
        Instance.ShopLoader.PurchaseProduct(currency, product);
        WaitFor(() => results.Count > 0);
        return Assert.Single(results);
    }
}
