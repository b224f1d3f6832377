using static Zavo.CardConstants;
using Screen = Zavo.UIConstants.Screen;

namespace Zavo;

/// <summary>Where the cards for an exchange are chosen and handed in.</summary>
public sealed partial class PlayerExchangeScreen : BaseScreenUI
{
    private const int Empty = -1;
    private const string DropClip = "PlayerExchangeDrop", HasEndedKey = "zavo-challenge-unavailable";

    private PlayerExchangeRequirementsInfo requirementsInfo = new();
    private int[] playersInSlots = [];

    /// <summary>Without those that were sold since they were picked.</summary>
    private List<Player> Picked => [.. playersInSlots.Where(Account.HasPlayer).Select(static id => Account.GetPlayer(id)!)];

    private bool HasEnded => requirementsInfo.ChallengeData?.EndDate <= CustomerDataController.Instance.ServerTime;

    private PlayerData? RewardPlayer =>
        StaticData.PlayerDataDict.GetValueOrDefault(requirementsInfo.ChallengeData?.PlayerID ?? Empty);

    /// <summary>The page must be there before it can hear which exchange it is to run.</summary>
    internal static void Open(PlayerExchangeRequirementsInfo requirements) => UIController.Instance.ChangeScreen(
        Screen.PlayerExchange, backFunc: false, () => Events.Emit(new OnPlayerExchangeTypeSelected(requirements)));

    public override void BackBtn()
    {
        UIController.Instance.ChangeScreen(Screen.PlayerExchangeOptions);
        if (HasEnded)
            Events.Emit(new UpdateExchange());
    }

    protected override void OnCreated()
    {
        Hear<OnPlayerExchangeTypeSelected>(OnPlayerCardTypeSet);
        Hear<UpdateTranslations>(UpdateTranslations);
        Hear<ExchangeCompleteEvent>(OnExchangeComplete);
        Hear<OnPlayerExchangeAutoPick>(DisplayAutoPick);
    }

    protected override void OnEnabled()
    {
        base.OnEnabled();
        AnalyticsEventLogger.LogEvent($"visitExchange{requirementsInfo.requiredPlayerCard}", false);
        Events.Emit(new UpdateTranslations());
    }

    private void OnPlayerCardTypeSet(OnPlayerExchangeTypeSelected selected)
    {
        requirementsInfo = selected.requirements;
        if (requirementsInfo.rewardCardType is >= PlayerCardType.Green and <= PlayerCardType.Gold)
            requirementsInfo.requiredPlayerCard = requirementsInfo.rewardCardType - 1;

        (HasTooltip, ReloadDel) = (!requirementsInfo.IsChallenge, OnReload);
        ShowReward();
        OnReload();
        SetupScreen();
    }

    private void OnReload()
    {
        InitEmptyCards();
        Refresh();
    }

    private void InitEmptyCards() =>
        playersInSlots = [.. Enumerable.Repeat(Empty, requirementsInfo.NumberOfPlayersRequired)];

    private void OnEmptySlotSelected(int slot) => Events.Emit(
        new ExchangeSelectionSquadModalOpts(OnCardClicked, slot, requirementsInfo.requiredPlayerCard, GetExcludedPlayers()));

    private List<int> GetExcludedPlayers() =>
    [
        .. playersInSlots,
        .. Account.Players.Values.Where(static card => CardData.IsShinyCard(card.CardType)).Select(static card => card.PlayerID),
    ];

    private void OnCardClicked(Player player, int slotID)
    {
        playersInSlots[slotID] = player.PlayerID;
        Refresh();
        // Keys go on at the next place that is free.
        InterfaceHost.BeginAnew((Widget)Object);
    }

    private void AutopickForGeneralExchange()
    {
        List<Player> weakest = ExchangeRules.PickWeakest(requirementsInfo.requiredPlayerCard);
        if (weakest.Count == 0)
            UIController.Instance.ShowToast(Translation.GetText("zavo-no-results"));
        else
            Events.Emit(new OnPlayerExchangeAutoPick(weakest));
    }

    /// <summary>The page is switched off behind the dialog that picks by criteria, and must hear it all the same.</summary>
    private void DisplayAutoPick(OnPlayerExchangeAutoPick picked)
    {
        if (UIController.CurrentScreen != ScreenID)
            return;

        for (int i = 0; i < playersInSlots.Length; i++)
            playersInSlots[i] = picked.PlayerSelection.ElementAtOrDefault(i)?.PlayerID ?? Empty;
        Refresh();
    }

    private void OnSubmit()
    {
        if (HasEnded)
        {
            Events.Emit(new UpdateExchange());
            // The next ones come with the new day, and home says why.
            if (!CustomerDataController.Instance.CallHomeForNews(HasEndedKey))
                UIController.Instance.ShowToast(Translation.GetText(HasEndedKey));
            return;
        }

        if (ExchangeRules.FindObstacle(requirementsInfo, Picked) is { } obstacle)
            UIController.Instance.ShowToast(obstacle);
        else if (!requirementsInfo.IsChallenge)
            Events.Emit(new ShinyExchangeConfirmOpts(requirementsInfo.rewardCardType, [.. playersInSlots]));
        else if (CheckAdditionalCriteria())
            Events.Emit(new GiveAwayOpts(
                Picked, Translation.GetText("exchange-question"), Translation.GetText("exchange-for-good"),
                Translation.GetText("zavo-submit"), CompleteChallenge));
    }

    private void CompleteChallenge() => Request(new ExchangePlayers(
        playersInSlots, received => OnExchangedCallback((Player)received), false, requirementsInfo.ChallengeData!.PK));

    private void OnExchangeComplete(ExchangeCompleteEvent complete) => OnExchangedCallback(complete.player);

    private void OnExchangedCallback(Player player)
    {
        Events.Emit(new PlayersUpdated());
        Events.Emit(new RewardedPlayerModalEvent(new PlayerRewardInfo(player.PlayerID), Screen.PlayerExchangeOptions));
        if (requirementsInfo.IsChallenge)
            Events.Emit(new UpdateExchange());
    }

    private void UpdateTranslations(UpdateTranslations _)
    {
        autoPickButton.Text = Translation.GetText("auto-pick");
        submitButton.Text = submitButtonInactive.Text = Translation.GetText("zavo-submit");
        (backButton.Text, resetButton.Text) = (Translation.GetText("zavo-back"), Translation.GetText("zavo-reset"));
        (requirementsTitle.Value, rewardTitle.Value) =
            (Translation.GetText("zavo-requirements"), Translation.GetText("zavo-rewards"));
        Refresh();
    }

    private void Refresh()
    {
        List<Player> picked = Picked;
        bool isOpen = ExchangeRules.VerifyUserCanUpcycle(requirementsInfo);
        HandleTitleText();
        hint.Value = Translation.WithNumber(
            requirementsInfo.IsChallenge ? "exchange-hint-challenge" : "exchange-hint", requirementsInfo.NumberOfPlayersRequired);
        UpdateAverageRating(picked, isOpen);
        slotGrid.Interactable = isOpen;
        autoPickButton.SetActive(isOpen && !requirementsInfo.IsChallenge);
        resetButton.SetActive(picked.Count > 0);
        CheckIfAllPlayersSelected(picked);
        RefreshPlayerCards();
        DrawAdditionalRequirementsPanel(picked);
    }

    private void HandleTitleText()
    {
        if (requirementsInfo.IsChallenge)
            title.Value = RewardPlayer is { } player ? player.Surname : "No Name";
        else
            title.Value = requirementsInfo.requiredPlayerCard <= PlayerCardType.Purple
                ? Translation.GetText($"qev-card-{requirementsInfo.requiredPlayerCard + 1}")
                : "Challenge";
    }

    private void UpdateAverageRating(List<Player> picked, bool isOpen)
    {
        averageRating.Colour = isOpen ? Colour.White : new Colour(1, 0, 0);
        averageRating.Value = isOpen
            ? Translation.WithNumber("zavo-average-ratings-selected-players", ExchangeRules.AverageRating(picked))
            : Translation.GetText(ExchangeRules.LeavesRoomToChoose(requirementsInfo)
                ? "zavo-not-enough-players"
                : "zavo-player-exchange-not-enough-players");
    }

    private void CheckIfAllPlayersSelected(List<Player> picked)
    {
        bool canSubmit = ExchangeRules.CriteriaHasBeenMet(requirementsInfo, picked) && CheckAdditionalCriteria();
        submitButton.SetActive(canSubmit);
        submitButtonInactive.SetActive(!canSubmit);
    }

    /// <summary>An exchange that is no challenge has none.</summary>
    private bool CheckAdditionalCriteria() =>
        ExchangeRules.Criteria(requirementsInfo, Picked).All(static criterion => criterion.IsMet);

    /// <summary>
    /// Each slot has a holder of its own, so a card that is still loading goes with the holder that it was meant for.
    /// </summary>
    private void RefreshPlayerCards()
    {
        SceneObject[] shown = [.. slotGrid.Children.Where(static holder => holder.IsAlive)];
        for (int slot = 0; slot < Math.Max(shown.Length, playersInSlots.Length); slot++)
        {
            Player? card = slot < playersInSlots.Length ? Account.GetPlayer(playersInSlots[slot]) : null;
            SceneObject? old = shown.ElementAtOrDefault(slot);
            if (card != null && old?.Name == HolderName(card))
                continue;
            // Keys come back to the place that was opened.
            if (card == null && slot < playersInSlots.Length && old is EmptyPlayerExchangeCard empty)
            {
                empty.Translate();
                continue;
            }

            old?.SetParent(null);
            old?.Destroy();
            if (slot < playersInSlots.Length)
                FillSlot(slot, card);
        }
    }

    private static string HolderName(Player card) => $"Picked{card.PlayerID}";

    private async void FillSlot(int slot, Player? card)
    {
        if (card == null)
        {
            slotGrid.AddChild(new EmptyPlayerExchangeCard(slot, () => OnEmptySlotSelected(slot))).SiblingIndex = slot;
            return;
        }

        Widget holder = slotGrid.AddChild(new Widget { Name = HolderName(card) });
        holder.SiblingIndex = slot;
        SceneObject? made = await AddressablesController.Instance.CreatePlayerOwnedCard(
            card, CardSize.Small, holder, () => OnEmptySlotSelected(slot));
        if (made is not Widget face)
            return;

        face.Get<PlayerCardBase>()!.HideAccountTrainingContent(card.PlayerData);
        face.Add(new ObjectClipPlayer(new ObjectClip(DropClip, Look.Calm).Change(1.12f, 1, scale => face.Scale = scale)))
            .Play(DropClip);
    }

    private void DrawAdditionalRequirementsPanel(List<Player> picked)
    {
        requirementsPanel.SetActive(requirementsInfo.IsChallenge);
        criteriaRows.Replace();
        foreach (ExchangeRules.Criterion criterion in ExchangeRules.Criteria(requirementsInfo, picked))
            criteriaRows.AddChild(CriterionRow(criterion));
        criteriaMetHighlight.Fill = CheckAdditionalCriteria() ? new Colour(0, 1, 0) : new Colour(1, 0, 0);
    }

    private void ShowReward()
    {
        shinyReward.SetActive(!requirementsInfo.IsChallenge);
        playerCardReward.SetActive(requirementsInfo.IsChallenge);
        rewardCard.Replace();
        if (requirementsInfo.IsChallenge)
            _ = AddressablesController.Instance.CreatePlayerCard(RewardPlayer, CardSize.Large, rewardCard.AddChild(new Widget()));
        else
            shinyReward.SetCardSelection(requirementsInfo.rewardCardType);
    }
}
