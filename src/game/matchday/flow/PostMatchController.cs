using MatchResult = Zavo.ZavoConstants.MatchResult;

namespace Zavo;

/// <summary>What a finished match brought and used up, until the next one. It doesn't outlast the run.</summary>
public sealed class PostMatchController
{
    private bool areRewardsApplied;

    public PostMatchRewardsData PostMatchRewards { get; } = new();

    public PostMatchData? PostMatchData { get; private set; }

    /// <summary>The shiny cards of the eleven whose last match this was.</summary>
    public List<PlayerData> expiringCardsAfterMatch { get; } = [];

    /// <summary>By ability: how many of the eleven have used it for the last time.</summary>
    public Dictionary<int, int> expiringAbilitiesAfterMatch { get; } = [];

    private static ZavoAccount Account => ZavoController.Zavoaccount;

    public void SetPostMatchData(PostMatchData data)
    {
        SetExpiringItems();
        PostMatchData = data;
    }

    public void SetResultData(ResultData result) => PostMatchRewards.ResultRewards = result;

    public void SetBattlePassReward(AfterMatchBattlePassData data) => PostMatchRewards.BattlePassRewards = data;

    public void PostMatchUpdate()
    {
        if (PostMatchData?.matchType == ZavoConstants.MatchType.Division)
            ApplyRewards();
        if (AudioController.Instance.Exists())
            AudioController.Instance.LoadBackgroundMusic(AudioController.SoundToPlay.MENU_BACKGROUND);
        InitPostMatchScreen();
    }

    public void InitPostMatchScreen()
    {
        if (PostMatchData == null)
            UIController.Instance.ChangeScreen(UIConstants.Screen.Landing);
        else if (ZavoController.Instance.IsMatchScene())
            ShowInMatchScene();
        else
            UIController.Instance.ChangeScreen(UIConstants.Screen.PostMatch);
    }

    public MatchResult GetResultForCurrentUser()
    {
        int lead = PostMatchData!.homeTeamStats!.score - PostMatchData.awayTeamStats!.score;
        return lead == 0 ? MatchResult.Draw : lead > 0 == PostMatchData.userAtHome ? MatchResult.Win : MatchResult.Lose;
    }

    /// <summary>The page covers everything from here on, so all else of the match goes.</summary>
    private static void ShowInMatchScene()
    {
        MatchdayUIBase.matchOverlayObject?.SetActive(false);
        MatchdayData.instance.events.Emit(new PostMatchRewardEvent());
        SeController.instance?.PostMatchCleanup();
        foreach (SceneObject part in Scenes.Active!.Root.Children.Where(static part => part.Get<PostMatchScreen>() == null)
            .ToArray())
            part.Destroy();
    }

    /// <summary>Some of them are added to the account, so it must happen once.</summary>
    private void ApplyRewards()
    {
        if (areRewardsApplied)
            return;
        areRewardsApplied = true;
        Account.UpdateAccountAfterMatch(PostMatchRewards);
    }

    private void SetExpiringItems()
    {
        expiringCardsAfterMatch.Clear();
        expiringAbilitiesAfterMatch.Clear();
        foreach (Player card in Account.GetPlayers(Account.Tactics.lineUp.Take(TacticsConstants.OnThePitch)))
        {
            if (CardData.IsShinyCard(card.CardType) && card.Duration == 1)
                expiringCardsAfterMatch.Add(card.PlayerData);
            foreach (TrainedAbility ability in card.GetActiveAbilitiesList().Where(static ability => ability.Duration == 1))
                expiringAbilitiesAfterMatch[ability.AbilityID] =
                    expiringAbilitiesAfterMatch.GetValueOrDefault(ability.AbilityID) + 1;
        }
        expiringCardsAfterMatch.ForEach(LogExpiry);
    }

    private static void LogExpiry(PlayerData player) => AnalyticsEventLogger.LogEvent(
        "shinyExpired",
        new Dictionary<string, string>
        {
            ["playerName"] = $"{player.Forename} {player.Surname}",
            ["firstAbilityID"] = TitleOf(player.MainAbility),
            ["secondAbilityID"] = TitleOf(player.SecondaryAbility),
            ["rarity"] = $"{player.CardType}",
        },
        false);

    private static string TitleOf(int abilityID) =>
        ZavoConstants.AbilityInfoLists.GetValueOrDefault(abilityID)?.NonTranslatedTitle ?? "";
}
