using static Zavo.CardConstants;
using static Zavo.ZavoController;

namespace Zavo;

/// <summary>Nine players for sale, the best one large. They change each day, and a few times more on request.</summary>
public sealed partial class SpotlightScreen : BaseScreenUI
{
    public enum SpotlightRefreshType { Ads, Credits, Free }

    private const int Offers = 9;

    /// <summary>In credits, by the renewals used today. The first is paid by watching an advert.</summary>
    private static readonly int[] refreshCost = [0, 50, 100, 150, 200, 250];

    private PlayerCardFace[] playerCardInstances = [];

    private static List<SpotlightPlayer> OnOffer => Account.SpotlightPlayer;

    private IEnumerable<PlayerCardBase> Cards => playerCardInstances.Select(static face => face.Get<PlayerCardBase>()!);

    /// <summary>Cards that no longer are the account's offers turn over too, whatever brought the news.</summary>
    public void SetupPlayerCardsEntry(RefreshSpotlight? raised)
    {
        UpdateTranslations(null);
        if (raised?.ForcedRefresh != true && Cards.Zip(OnOffer).All(static pair => pair.First.PlayerID == pair.Second.PlayerID))
            return;

        foreach ((PlayerCardBase card, SpotlightPlayer offer) in Cards.Zip(OnOffer))
        {
            var type = (PlayerCardType)offer.PlayerData!.CardType;
            card.InitPlayerCard(offer.PlayerData);
            card.SetupShinyCardGamesNumber(type, CardData.GetNumberOfGames(type));
        }
        TurnUp();
    }

    protected override async void OnCreated()
    {
        Account.SpotlightPlayer = SpotlightPlayersResponse.BestFirst(OnOffer);
        SetupScreen();
        SetUpAnimation(new RefreshSpotlightAnimation());
        ReloadDel = () => SetupPlayerCardsEntry(null);
        Hear<RefreshSpotlight>(SetupPlayerCardsEntry);
        Hear<UpdateTranslations>(UpdateTranslations);

        SceneObject?[] made =
            await Task.WhenAll(OnOffer.Take(Offers).Select((offer, i) => AddressablesController.Instance.CreatePlayerCard(
            offer.PlayerData, i == 0 ? CardSize.Large : CardSize.Small, playerCardContainers[i],
                onClick: () => PurchasePlayer(OnOffer[i]))));
        if (!IsAlive)
            return;
        playerCardInstances = [.. made.OfType<PlayerCardFace>()];
        foreach (PlayerCardFace card in playerCardInstances)
            card.Add(ClipsOf(card));
        SetupPlayerCardsEntry(new RefreshSpotlight(true));
    }

    protected override void OnEnabled()
    {
        base.OnEnabled();
        SetupPlayerCardsEntry(null);
        AnalyticsEventLogger.LogEvent("visitShopSpotlight", false);
    }

    /// <summary>A shiny player can be bought again, for more matches.</summary>
    private static bool IsOwnedForGood(SpotlightPlayer offer) =>
        Account.GetPlayer(offer.PlayerID) is { } owned && !CardData.IsShinyCard(owned.CardType);

    /// <summary>False for whoever can't pay, or has no room: he is told so instead of being asked.</summary>
    internal static bool PurchasePlayer(SpotlightPlayer offer) =>
        (offer.IsForCash ? Validator.ValidateUserCash(offer.Price) : Validator.ValidateUserCredits(offer.Price))
        && PurchaseSpotlightPlayer(offer.Price, offer.PlayerID, offer.IsForCash);

    private static bool PurchaseSpotlightPlayer(int cost, int playerID, bool isForCash)
    {
        if (!SquadCapState.HasRoomOrSaysSo())
            return false;
        if (cost > 0)
            Events.Emit(new ConfirmSpotlightPlayerPurchaseOpts(playerID, cost, isForCash));
        else
            Request(new PurchaseSpotlightPlayers(cost, playerID, isForCash, new RefreshSpotlight(false)));
        return true;
    }

    private async void Renew()
    {
        int used = Account.SpotlightRefreshCount;
        if (used == 0)
        {
            AdsController.Instance.ShowRewardVideo(RewardVideoType.RV_SpotlightRefresh);
            return;
        }
        if (!Validator.ValidateUserCredits(refreshCost[used]))
            return;

        var call = new GetSpotlightPlayers(
            new RefreshSpotlight(true), refreshCost.Length - used, nameof(SpotlightRefreshType.Credits))
        {
            Price = refreshCost[used],
        };
        Play(RefreshSpotlightAnimation.InitialRefresh);
        await Instance.ServerCallController.RequestServerCallAsync(call);
        if (!call.failed || !IsAlive)
            return;

        UIController.Instance.ShowToast(Translation.GetText("qev-something-went-wrong"));
        TurnUp();
    }

    private void TurnUp()
    {
        foreach (PlayerCardFace card in playerCardInstances)
            card.FlipDegrees = 180;
        Play(RefreshSpotlightAnimation.FlipOver);
    }

    private void Play(string clip) =>
        AnimationController.Instance.FireAnimationEvent(new SpotlightRefreshAnimationEvent(clip, playerCardInstances));

    private void UpdateTranslations(UpdateTranslations? _)
    {
        int used = Account.SpotlightRefreshCount;
        timerTitle.Value = Translation.GetText("spotlight-new-in");
        refreshTitle.Value = Translation.GetText("refresh");
        refreshCounterText.Value = $"{Translation.GetText("zavo-refresh-remaining")} {refreshCost.Length - used}";
        shinyText.Value = Translation.GetText("qev-shiny-explanation");
        refreshSpotlightButton.Icon.Shape = Icons.Play;
        refreshSpotlightButton.Icon.SetActive(used == 0);
        refreshSpotlightButton.Interactable = used < refreshCost.Length;
        if (used == 0 || used >= refreshCost.Length)
            refreshSpotlightButton.ShowWord(Translation.GetText(used == 0 ? "zavo-watch-ad" : "zavo-not-available"));
        else
            refreshSpotlightButton.ShowCost(refreshCost[used], PurchaseTypeZavo.premiumCurrency);
        SetupButtons();
    }

    private void SetupButtons()
    {
        for (int i = 0; i < Offers; i++)
        {
            purchaseButtons[i].SetActive(i < OnOffer.Count);
            if (i < OnOffer.Count)
                SetupButton(i, OnOffer[i]);
        }
    }

    private void SetupButton(int index, SpotlightPlayer offer)
    {
        CostButton button = purchaseButtons[index];
        button.Interactable = playerCardContainers[index].Interactable = !offer.Purchased;
        playerCardContainers[index].Opacity = offer.Purchased ? 0.5f : 1;
        if (offer.Purchased)
            button.ShowWord(Translation.GetText("zavo-purchased"));
        else if (IsOwnedForGood(offer))
            button.ShowWord(Translation.GetText("zavo-already-owned"));
        else
            button.ShowPriceOf(offer);
    }
}
