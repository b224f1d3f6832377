using static Zavo.ZavoController;

namespace Zavo;

/// <summary>The shop's front page: what is on offer for a while, and the ways to the season pass and the spotlight.</summary>
public sealed partial class ShopHome : ShopPage
{
    private const int SpotlightCards = 4;
    private const float SpotlightCardScale = 0.76f;

    private bool hasAskedForPlayers;

    public override void RefreshUI()
    {
        DrawLeftSideContent();
        DrawRightSideContent();
        DrawSpotlightContent();
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        Hear<UpdateShop>(RefreshScreen);
        Hear<UpdateSeasonPass>(UpdateSeasonPassPanel);
        Hear<RefreshSpotlight>(PopulatePlayerSpotlightData);
    }

    protected override void OnEnabled()
    {
        base.OnEnabled();
        RefreshUI();
    }

    private void RefreshScreen(UpdateShop _)
    {
        hasAskedForPlayers = false;
        RefreshUI();
    }

    private void PopulatePlayerSpotlightData(RefreshSpotlight _) => DrawSpotlightContent();

    private void DrawLeftSideContent()
    {
        Instance.ShopLoader.UpdateOwned();
        specialPlayerContainer.SetCarouselData(Promoted(ProductCategory.Player));
        bundleContainer.SetCarouselData(Promoted(ProductCategory.CosmeticBundle));
        specialPackContainer.SetCarouselData(Catalogue.GetAvailableProductsByName(nameof(ProductCategory.Pack))
            .FindAll(static pack => pack.metaData?.PK == ZavoConstants.PackTypeCustom));
        int slots = leftItemsContainer.Children.Count(static slot => slot is ShopCarouselView { ActiveSelf: true });
        soldOut.SetActive(slots == 0);
        soldOut.Replace(EmptyShelf());
        DrawRewardLaddersContent(hasRoom: slots <= 1);
        FetchFeaturedPlayers();
    }

    /// <summary>Only while there is a step left to take.</summary>
    private void DrawRewardLaddersContent(bool hasRoom)
    {
        RewardLadderAdvert.SetActive(hasRoom && Account.HasRewardLadderStep());
        ladderTitle.Value = Translation.GetText(
            Account.IsNextRewardLadderFree() ? "zavo-free-rewards" : "qev-reward-ladder-title");
        ladderClaim.Value = Translation.GetText("zavo-pack-claim");
    }

    private static List<Product> Promoted(ProductCategory kind) =>
    [
        .. Catalogue.GetPromosCategories().Where(category => category.ID == (int)kind)
            .SelectMany(static category => Catalogue.GetAvailableProductsByName(category.Name)),
    ];

    /// <summary>The catalogue only names them; until their records are here, they have no cards.</summary>
    private void FetchFeaturedPlayers()
    {
        int[] unknown =
            [.. Promoted(ProductCategory.Player).Select(PlayerOf).Where(static id => !StaticData.PlayerDataDict.ContainsKey(id))];
        if (unknown.Length == 0 || hasAskedForPlayers || !Instance.InternetHandler.pingSentResult)
            return;
        hasAskedForPlayers = true;
        Request(new GetSpecificPlayerData(unknown, _ =>
        {
            if (IsAlive)
                DrawLeftSideContent();
        }));
    }

    private static int PlayerOf(Product product) => product.metaData?.PlayerID ?? -1;

    private void DrawRightSideContent()
    {
        Events.Emit(new UpdateSeasonPass());
        spotlightTitle.Value = Translation.GetText("zavo-everyday-new-players");
    }

    private void UpdateSeasonPassPanel(UpdateSeasonPass _)
    {
        UsersBattlePass pass = Account.battlePassData;
        bool isRunning = pass.Level < ZavoConstants.MaxSeasonPassLevel;
        seasonPassUpgradeContainer.SetActive(isRunning && !pass.IsPremium);
        seasonPassContainer.SetActive(isRunning && pass.IsPremium);
        upgradeTitle.Value = premiumTitle.Value = Translation.GetText("zavo-season-pass-gold");
        level.Value = Translation.GetText("zavo_seasonpass_level_number").Replace("{Number}", $"{pass.Level}");
        foreach ((Text point, string key) in bulletPoints)
            point.Value = Translation.GetText(key);
    }

    /// <summary>The cards lie in a fan, each with its rating clear of the next.</summary>
    private void DrawSpotlightContent() => cardContainer.Replace(
    [
        .. Account.SpotlightPlayer.Take(SpotlightCards).Select(static (offer, place) =>
        {
            float fromMiddle = place - (SpotlightCards - 1) / 2f;
            Widget card = CardHolder(offer.PlayerData, CardConstants.CardSize.Small, SpotlightCardScale);
            (card.Offset, card.TurnDegrees) = (new Vector2(fromMiddle * 84, fromMiddle * fromMiddle * 7 - 8), fromMiddle * 7);
            return card;
        }),
    ]);

    /// <summary>The card is only looked at; a press goes to what lies below it.</summary>
    internal static Widget CardHolder(PlayerData? player, CardConstants.CardSize size, float scale)
    {
        var holder = new Widget
        {
            Name = "CardContainer", Scale = scale, IgnoresPointer = true, IgnoresLayout = true, ContentAnchor = Anchor.Centre,
        };
        _ = AddressablesController.Instance.CreatePlayerCard(player, size, holder);
        return holder;
    }
}
