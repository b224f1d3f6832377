using System.Globalization;
using VelderSpace;

namespace Zavo;

/// <summary>
/// Plays the matches of the user's club on this machine: it asks the server for both sides, hands them to the match scene
/// and brings the result back.
/// </summary>
public sealed partial class OfflineMatchLoader : Component
{
    public const float UsualMinutes = 3;

    private static OfflineMatchLoader? loader;

    public static OfflineMatchLoader instance =>
        loader.Exists()
            ? loader
            : loader = Scenes.Persistent.Add(new SceneObject(nameof(OfflineMatchLoader))).Add<OfflineMatchLoader>();

    /// <summary>The user's side first.</summary>
    public TeamData[] teamData { get; } = [new(), new()];

    public FixtureInformation fixInfo { get; private set; } = new();

    public int manOfMatchPlayerID { get; private set; }

    /// <summary>
    /// How long a match is played, which the server says unless it is set here. The clock always shows 90 minutes.
    /// </summary>
    public float Minutes { get => field > 0 ? field : ReadMinutes(); set; }

    private static string UserID => SignInService.Instance.CurrentUser!.UserId;

    public static void CreateOfflineMatch()
    {
        MatchdayData.Instance.Reset();
        ZavoController.Instance.PostMatchController = new PostMatchController();
        cMatch.CurrentQevDivision = ZavoConstants.NumberOfDivisions - ZavoController.Zavoaccount.Division.DivisionID;
        instance.fixInfo = new FixtureInformation();
        UIController.Instance.GetCurrentScreen()?.Get<PreMatchScreen>()?.WaitForOpponent();
        ZavoController.Instance.ServerCallController.RequestServerCall(
            new PrematchServerCall(MatchKey.SignToken(UserID, awayUID: null), isBot: true, instance.PreMatchCallSuccessCallback));
        ZavoController.Instance.MatchPlayed();
    }

    /// <summary>There are no lessons on the pitch yet, so the first match is played like any other.</summary>
    public static void CreateOfflineMatchTutorial() => CreateOfflineMatch();

    public async void PreMatchCallSuccessCallback(object reply)
    {
        (TeamData home, TeamData away) = (teamData[0], teamData[1]);
        if (string.IsNullOrEmpty(home.Name))
            home.Name = ClubNames.Shown(ZavoController.Zavoaccount.Club);
        await StaticData.AddPlayerData([.. away.PlayerData!.OfType<PlayerData>()]);
        AutoPick.AutoPickBotTeam(away);
        MatchdaySetup.PopulateFixture(fixInfo, home, away, TeamID.HOME, isBotMatch: true);
        MatchdayData.Instance.events.Emit(new OpponentFoundEvent(away));
    }

    /// <summary>The page before the match asks for it once its user has seen the opponent.</summary>
    public void LoadMatchScene()
    {
        if (MatchStart.ProblemOf(fixInfo) is { } problem)
        {
            UIController.Instance.ChangeScreen(UIConstants.Screen.Landing);
            UIController.Instance.ShowToast(problem);
            return;
        }
        AudioController.Instance.LoadBackgroundMusic(AudioController.SoundToPlay.MATCH_BACKGROUND);
        // A match that is left half-way must not celebrate the reward of the one before.
        ZavoController.Instance.PostMatchController?.PostMatchRewards.ResultRewards = null;
        ResourceController.LeaveMenus();
        Scenes.Load(MatchdayConstants.MATCH_SCENE);
    }

    /// <summary>After the result as well as from the middle of a match, which then doesn't count.</summary>
    public void LoadBackToMenu()
    {
        bool wasResultShown = ReportState == MatchReportState.Booked && isResultOnStage;
        isResultOnStage = false;
        ResourceController.LoadZavoMainScene(() =>
        {
            ZavoController.RestoreMenus();
            UIController.Instance.ChangeScreen(UIConstants.Screen.Landing);
            if (wasResultShown)
                GoOnAfterResult();
            else
                GoOnWithoutResult();
        });
    }

    private void GoOnAfterResult()
    {
        ZavoController.Instance.Events.Emit(new PostMatchAnimationsEvent());
        if (isAccountBehind)
            BringAccountUpToDate();
        if (ZavoController.Zavoaccount.Club.GetNumberOfMatchesPlayed() + (isAccountBehind ? 1 : 0) < 2)
            ZavoController.Instance.MainSceneLaunchFlow!.SetNewFlow(GameStatePending.FirstMatchCompleted);
        else
            ResourceController.CompleteFlowStep();
    }

    /// <summary>A new user is taken up where he was.</summary>
    private static void GoOnWithoutResult()
    {
        if (ZavoController.Instance.GetCurrentGamestate() == GameStatePending.NewUser)
            ZavoController.Instance.MainSceneLaunchFlow!.CheckGameState();
        BringAccountUpToDate();
    }

    private static float ReadMinutes()
    {
        string minutes = BackendServicesController.Instance.GetRemoteConfigValue(RemoteKeys.MatchTime, RemoteDefaults.MatchTime);
        return float.TryParse(minutes, CultureInfo.InvariantCulture, out float read) && read > 0 ? read : UsualMinutes;
    }

    /// <summary>
    /// While a result is on its way the answer could be older than the reward, so that waits until the result is booked.
    /// </summary>
    private static void BringAccountUpToDate()
    {
        if (ReadKeptResult() != null)
            return;
        PostMatchController controller = ZavoController.Instance.PostMatchController ??= new PostMatchController();
        ZavoController.Instance.ServerCallController.RequestServerCall(new GetMatchReadyData(() =>
        {
            ZavoController.Zavoaccount.UpdateAccountAfterMatch(
                new PostMatchRewardsData(null, controller.PostMatchRewards.BattlePassRewards));
            if (UIController.CurrentScreen == UIConstants.Screen.Landing)
                UIController.Instance.ReloadScreen(UIConstants.Screen.Landing);
            if (ZavoController.Instance.MainSceneLaunchFlow is { CurrentFlowCheckpoint: NewUserFlowCheckpoint } flow
                && ZavoController.Zavoaccount.Club.GetNumberOfMatchesPlayed() > 0 && !ZavoController.Instance.IsMatchScene())
                flow.SetNewFlow(GameStatePending.FirstMatchCompleted);
        }));
    }
}
