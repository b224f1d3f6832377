using static Zavo.AddressableData;
using static Zavo.AudioController;
using static Zavo.ZavoConstants;
using Screen = Zavo.UIConstants.Screen;

namespace Zavo;

/// <summary>
/// Where every opening ends: the pack bursts, what is no card pops up, the cards turn over, and all of it waits to be
/// collected. The account holds it already.
/// </summary>
public sealed partial class RewardPackContentsModal : BaseModalUI
{
    public enum RewardPackType { Bronze, Silver, Gold, RewardItem }

    private const string FirstFreePackSetting = "FREE_FIRST_PACK";
    private const float SecondsAfterPopUp = 0.1f;

    private static readonly Screen[] screensToStayOn =
        [Screen.ShopHome, Screen.Pack, Screen.Spotlight, Screen.Cash, Screen.Coins, Screen.ClubItems];

    private readonly List<Widget> additionalRewardsObjects = [];
    private List<Player> players = [];
    private string packType = "", packPlacement = "", packContents = "";
    private long cashGivenAmount, creditsGivenAmount;
    private bool skipPressed;
    private Routine? opening;

    public override void InitModal(BaseModalEvent opts)
    {
        var request = (RewardPackContentsModalOpts)opts;
        (packType, packPlacement, CanClick) = (request.PackType, request.Placement, false);
        packImage.SetActive(!request.IsTorn);
        UIController.Instance.LoadPackSprite(packType == "Free" ? FreePack.Kind : CardData.GetPackType(packType), packImage);
        // First, so that they stand behind the cards in the summary.
        if (request.PackContents.AddedItems is { } added)
            SetUpOtherRewards(added);
        SetUpCards(request.PackContents);
        currencyCounter.SetupRewardReferencesFromData(request.PackContents);
        opening = StartRoutine(Open(request.showPackAnimation));
    }

    public void SkipAnimation()
    {
        Events.Emit(new SkippedPackOpening());
        int rating = players.Count == 0 ? 0 : players.Sum(static player => player.PlayerData.AdjustedRating) / players.Count;
        AnalyticsEventLogger.LogEvent(
            "packOpen_animationSkipped",
            new Dictionary<string, string>
            {
                ["packType"] = packType, ["placement"] = packPlacement, ["packRating"] = $"{rating}"
            },
            false);
    }

    public void CollectPackContents()
    {
        GameStatePending state = ZavoController.Instance.GetCurrentGamestate();
        Events.Emit(new PlayersUpdated());
        UIController.Instance.MainScreenEnabled(true, true);
        bool isFirstSquad = state == GameStatePending.NewSeasonDraft
            || packType == "Initial" && state == GameStatePending.NewUser;
        if (isFirstSquad)
            AnalyticsEventLogger.LogEvent("newUser", false);
        if (isFirstSquad || state == GameStatePending.MinorSeasonEnd)
            ResourceController.CompleteFlowStep();
        if (packType == "Free")
            LogFreePack();
        LogRewards(state);

        if (packType == "Free")
            UIController.Instance.ChangeScreen(Screen.ShopHome);
        else if (!ModalController.Instance.CheckModalActive(UIConstants.Modal.SeasonPass)
            && !screensToStayOn.Contains(UIController.CurrentScreen))
            UIController.Instance.ChangeScreen(Screen.Landing);
        if (packPlacement == "Objectives")
            Events.Emit(new ObjectivesModalOpts(ChallengeCategory.Seasonal, -1));
        CloseModal();
        // Last, so that it lies over the page that the user comes to.
        if (squadCapWarning.squadcapWarningState != SquadCapState.AccountPlayerCapState.Undercap && players.Count > 0)
            Events.Emit(new SquadCapWarningOpts(squadCapWarning.squadcapWarningState));
    }

    protected override void OnEnabled()
    {
        HearWhileShown<SkippedPackOpening>(OnSkippedOpening);
        HearWhileShown<SkippedRewardAnimation>(OnTapped);
        HearWhileShown<ShowSummary>(OnShowSummary);
    }

    private void SetUpCards(RewardData contents)
    {
        OrderedDictionary<int, Player> cards = contents.UpdatedData?.UpdatedOrNewPlayers ?? [];
        foreach ((int id, Player card) in cards)
        {
            card.PlayerID = id;
            if (contents.NewPlayerData?.ContainsKey(id) == false)
                summary.duplicatePlayersDict[id] = card;
        }
        players = [.. cards.Values.OrderBy(static card => card.PlayerData.AdjustedRating)];
        reveal.SetPlayers(players);
        foreach ((int i, Player card) in players.Index())
        {
            Player owned = Account.GetPlayer(card.PlayerID) ?? card;
            reveal.CreateLargeCardForPlayer(owned, i);
            summary.CreateSmallCardForPlayer(owned);
        }
    }

    private void SetUpOtherRewards(PackAddedData added)
    {
        AddCosmetics(CosmeticType.Kit, added.CosmeticsKits);
        AddCosmetics(CosmeticType.Badge, added.CosmeticsBadges);
        AddCosmetics(CosmeticType.Nameplate, added.CosmeticsBanners);
        (creditsGivenAmount, cashGivenAmount) = (added.PremiumCurrency, added.FreeCurrency);
        AddMoney(AddressableSpriteType.Coins, "gold", creditsGivenAmount, SoundEffect.PACK_RECEIEVE_COINS);
        AddMoney(AddressableSpriteType.CashHQ, "cash", cashGivenAmount, SoundEffect.PACK_RECEIEVE_CASH);
        AddMoney(
            AddressableSpriteType.DraftPoints, "clubValue", added.ClubValue, SoundEffect.PACK_SLOT_FILL,
            Translation.GetText("zavo-club-value"));
    }

    private void AddCosmetics(CosmeticType kind, List<int> ids)
    {
        foreach (int id in ids)
        {
            AddReward(GetSpriteTypeFromCosmetic(kind), id, "", "", $"{kind}_{id}:1, ", SoundEffect.PACK_SLOT_FILL);
            howToWear.SetActive(true);
        }
    }

    /// <param name="name">Of what its picture alone doesn't tell.</param>
    private void AddMoney(AddressableSpriteType picture, string logName, long amount, SoundEffect sound, string name = "")
    {
        const int Pile = 3;
        if (amount > 0)
            AddReward(picture, Pile, Helpers.FormatNumberString(amount), name, $"{logName}:{amount}, ", sound);
    }

    private void AddReward(AddressableSpriteType picture, int id, string amount, string name, string logged, SoundEffect sound)
    {
        packContents += logged;
        additionalRewardsObjects.Add(otherRewards.AddChild(PopUp(amount, name, sound, out Image large)));
        _ = AddressablesController.Instance.LoadAddressableByType(picture, id, summary.CreateNonPlayerReward(amount, name));
        _ = AddressablesController.Instance.LoadAddressableByType(picture, id, large);
    }

    private IEnumerable<Wait> Open(bool showsPack)
    {
        if (showsPack)
        {
            animator.Play("PackExplosion");
            yield return Wait.Until(() => animator.Progress >= 1);
            AudioController.Instance.PlaySFX(SoundEffect.PACK_OPENING_WHOOSH);
        }
        foreach (Widget popUp in additionalRewardsObjects)
        {
            popUp.SetActive(true);
            double end = Clock.Time + popUp.Get<StateAnimator>()!.Length + SecondsAfterPopUp;
            yield return Wait.Until(() => skipPressed || Clock.Time >= end);
            skipPressed = false;
            popUp.SetActive(false);
        }
        if (players.Count > 0)
            reveal.StartPlayersAnimation();
        else
            Summarise();
    }

    private void OnTapped(SkippedRewardAnimation _) => skipPressed = true;

    private void OnShowSummary(ShowSummary _) => Summarise();

    private void OnSkippedOpening(SkippedPackOpening _)
    {
        opening?.Stop();
        otherRewards.SetActive(false);
        Summarise();
    }

    private void Summarise()
    {
        skipButton.SetActive(false);
        animator.Play("PackSummary");
        summary.StartPackSummary(() => PackWidgets.Offer(collectButton));
        squadCapWarning.SquadCapCheck(players.Count - summary.duplicatePlayersDict.Count);
    }

    /// <summary>Going back presses the button that shows, since collecting leads on and must not be passed by.</summary>
    private void GoOn()
    {
        if (skipButton.ActiveSelf)
            SkipAnimation();
        else if (collectButton.ActiveSelf)
            CollectPackContents();
    }

    private void LogFreePack()
    {
        if (Settings.Has(FirstFreePackSetting))
            AnalyticsEventLogger.LogEvent("freePack", "reward",
                cashGivenAmount > 0 ? $"cash: {cashGivenAmount}" : $"credits: {creditsGivenAmount}", false);
        else
            Settings.Set(FirstFreePackSetting, "set");
    }

    private void LogRewards(GameStatePending state)
    {
        packContents += string.Concat(players.Select(static card => $" {card.CardType}: {card.PlayerData.AdjustedRating},"));
        RewardPackType kind = Enum.GetValues<RewardPackType>()
            .FirstOrDefault(type => packType.Contains($"{type}", StringComparison.OrdinalIgnoreCase), RewardPackType.RewardItem);
        var parameters = new Dictionary<string, string>
        {
            ["packType"] = $"{kind}", ["placement"] = packPlacement, ["Contents"] = packContents
        };
        AnalyticsEventLogger.LogEvent("InGameReward", parameters, false);
        if (state != GameStatePending.NewSeasonDraft)
            return;

        AnalyticsEventLogger.LogEvent("endOfSeasonFlowCompleted", false);
        AnalyticsEventLogger.LogEvent("openedEndOfSeasonPack", parameters, false);
    }
}
