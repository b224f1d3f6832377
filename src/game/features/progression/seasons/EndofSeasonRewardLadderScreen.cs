namespace Zavo;

/// <summary>
/// The reward of a major season: the user may buy a higher tier, then makes his picks, and the pack that opens after them ends
/// the launch flow's step. Nothing is sent before he asks to open it.
/// </summary>
public sealed partial class EndofSeasonRewardLadderScreen : BaseScreenUI
{
    private const long ClubValuePerCredit = 20;
    private const float ScrollSeconds = 0.4f;
    private const int CreditsOffered = 6;

    private readonly Dictionary<int, RewardTierRow> rows = [];
    private int accountPackIndex, currentRewardPackIndex;

    private int previousRewardPackIndex => Math.Max(currentRewardPackIndex - 1, 0);

    private int nextPackIndex => Math.Min(currentRewardPackIndex + 1, Tiers.Count - 1);

    private static List<EndOfSeasonRewardPacks> Tiers => StaticData.EndOfSeasonPacksMeta!;

    /// <summary>An account without one has an empty record in its place.</summary>
    private static EndOfSeasonData? Reward =>
        Account.endOfSeasonData is { packAchieved.Length: > 0, PlayerPicks: not null } reward ? reward : null;

    protected override void OnCreated()
    {
        Hear<RefreshTiers>(Refresh);
        Hear<RankUpConfirmed>(RankUp);
        Hear<CurrencyValueChanged>(ShowCredits);
        Hear<ShowCoinsScreen>(ShowCoins);
        creditsOffer.GetInChildren<CoinsScreen>()!.RepopulateShop(CreditsOffered);

        ReadReachedTier();
        creditsText.Value = Helpers.FormatNumberString(Account.ZavoCredits);
        ShowCurrentReward();
        BuildTierList();
        screenTitle.Value = Translation.GetText("zavo-new-season-reward");
        AnalyticsEventLogger.LogEvent("viewEndOfSeasonLadder", false);
    }

    protected override void OnEnabled()
    {
        base.OnEnabled();
        if (Reward?.HasStartedPlayerPicks() == true)
            StartRoutine(ResumePicks());
    }

    private static long CostOf(int tier) => (Tiers[tier].ClubValue - Account.Club_Value) / ClubValuePerCredit;

    /// <summary>The page comes back in the middle of a dialog's closing, where no other can be opened.</summary>
    private static IEnumerable<Wait> ResumePicks()
    {
        yield return Wait.NextFrame;
        GoOnPicking();
    }

    private static void GoOnPicking()
    {
        if (Reward is not { } reward)
            ResourceController.CompleteFlowStep();
        else if (reward.HasPickedAllPlayers())
            Request(new OpenEOSRewardPack());
        else
            Events.Emit(new PlayerPickModalOpts(reward.PlayerPicks[reward.NextPlayerPickIndex()]));
    }

    private void ReadReachedTier()
    {
        accountPackIndex = currentRewardPackIndex = Math.Max(0, Tiers.FindIndex(tier => tier.PackName == Reward?.packAchieved));
        clubValueText.Value = $"{Account.Club_Value}";
    }

    private void ShowCurrentReward()
    {
        EndOfSeasonRewardPacks tier = Tiers[currentRewardPackIndex];
        (rewardTitle.Value, rewardClubValue.Value) = (RewardTierRow.TitleOf(tier), $"{tier.ClubValue}");
        _ = RewardTierRow.LoadPack(tier.PK, rewardPack);
        rewardCards.Show(currentRewardPackIndex);
        undoButton.SetActive(accountPackIndex < currentRewardPackIndex);

        if (currentRewardPackIndex == accountPackIndex)
        {
            openButton.ShowWord(Translation.GetText("zavo-openpack"));
            return;
        }

        openButton.ShowCost($"{CostOf(currentRewardPackIndex)}", ZavoController.PurchaseTypeZavo.premiumCurrency);
    }

    private async void BuildTierList()
    {
        for (int i = Tiers.Count - 1; i >= 0 && IsAlive; i--)
        {
            rows[i] = tierList.Scrolled!.AddChild(new RewardTierRow(Tiers[i]) { MinHeight = 180, Gather = 0.5f });
            rows[i].RankUpButton.Clicked = AskToRankUp;
            await rows[i].ShowContents(i, Tiers[i].PK);
        }

        if (IsAlive)
            UpdateRankMarks();
    }

    private void UpdateRankMarks()
    {
        // The picks belong to their tier, so the first one settles it.
        bool canRise = nextPackIndex != currentRewardPackIndex && Reward?.HasStartedPlayerPicks() != true;
        foreach ((int index, RewardTierRow row) in rows)
        {
            row.IsCurrent = index == currentRewardPackIndex;
            row.RankUpButton.SetActive(canRise && index == nextPackIndex);
        }

        if (rows.TryGetValue(currentRewardPackIndex, out RewardTierRow? current))
            tierList.GlideTo(current, ScrollSeconds);
    }

    private void Refresh(RefreshTiers _)
    {
        ShowCurrentReward();
        UpdateRankMarks();
    }

    private void ShowCredits(CurrencyValueChanged _) => creditsText.Value = Helpers.FormatNumberString(Account.ZavoCredits);

    private void AskToRankUp()
    {
        long cost = CostOf(nextPackIndex);
        if (Account.ZavoCredits >= cost)
            Events.Emit(new ConfirmRankUpModalOpts(cost));
        else
            Events.Emit(new ConfirmShowCoinsScreenModalOpts(cost - Account.ZavoCredits));
    }

    private void ShowCoins(ShowCoinsScreen _) => creditsOffer.SetActive(true);

    private void HideCoins() => creditsOffer.SetActive(false);

    private void RankUp(RankUpConfirmed _) => Select(nextPackIndex);

    private void Undo() => Select(previousRewardPackIndex);

    private void Select(int tier)
    {
        currentRewardPackIndex = tier;
        Events.Emit(new RefreshTiers());
    }

    private void Open()
    {
        if (Reward == null || currentRewardPackIndex == accountPackIndex)
            GoOnPicking();
        else
            Request(new PurchaseNextEOSPack(Tiers[currentRewardPackIndex].PK!, OnTierBought)
            {
                Price = CostOf(currentRewardPackIndex),
            });
    }

    private void OnTierBought()
    {
        if (!IsAlive)
            return;

        ReadReachedTier();
        Events.Emit(new RefreshTiers());
        Events.Emit(new CurrencyValueChanged(0, 0));
        GoOnPicking();
    }
}
