using System.Globalization;

namespace Zavo;

/// <summary>
/// Plays the matches of the user's club on this machine: it asks the server for both sides, hands them to the match scene
/// and brings the result back.
/// </summary>
public sealed partial class OfflineMatchLoader : Component
{
    public const float UsualMinutes = 3;

    private static OfflineMatchLoader? loader;

    /// <summary>Counts the starts, so that the reply to one that was given up is known.</summary>
    private int start;

    public static OfflineMatchLoader instance =>
        loader.Exists()
            ? loader
            : loader = Scenes.Persistent.Add(new SceneObject(nameof(OfflineMatchLoader))).Add<OfflineMatchLoader>();

    protected override void OnDestroyed() => loader = null;

    /// <summary>The user's side first.</summary>
    public TeamData[] teamData { get; } = [new(), new()];

    public FixtureInformation fixInfo { get; private set; } = new();

    public MatchDayLoaderZavo? matchdayLoader { get; private set; }

    /// <summary>From the pairing until the final whistle.</summary>
    public bool IsMatchUnderWay => matchdayLoader != null && !IsResultOnStage
        && UIController.CurrentScreen is UIConstants.Screen.PreMatch or UIConstants.Screen.None;

    public bool isTutorialMatch { get; private set; }

    public int manOfMatchPlayerID { get; private set; }

    /// <summary>Whether he played for the user: the other side may field the same footballer.</summary>
    public bool IsManOfMatchOwn { get; private set; }

    /// <summary>
    /// How long a match is played, which the server says unless it is set here. 
    /// </summary>
    public float Minutes { get => field > 0 ? field : ReadMinutes(); set; }

    private static string UserID => SignInService.Instance.CurrentUser?.UserId ?? "";

    public static void CreateOfflineMatch()
    {
        instance.InitializeMatch(isTutorial: false);
        ZavoController.Instance.MatchPlayed();
    }

    public static void CreateOfflineMatchTutorial() => instance.InitializeMatch(isTutorial: true);

    public void CancelMatch() => start++;

    /// <summary>For a match that a host will report.</summary>
    public OnlineMatchLoader PrepareOnlineMatch()
    {
        ResetState(isTutorial: false);
        var loader = new OnlineMatchLoader(Minutes);
        matchdayLoader = loader;
        return loader;
    }

    /// <summary>Without a result, back to the first page. An empty reason needs no words.</summary>
    public static void GiveUpOnlineMatch(string reason)
    {
        bool hasBegun = VelderSpace.ClientPlug.instance?.HasBegun == true;
        if (ZavoController.Instance.IsMatchScene() || MatchLoadingController.IsShown)
        {
            instance.ReturnToMenu(() => TellWhatBecameOfIt(reason, hasBegun));
            return;
        }
        // Whoever has left the match before is somewhere else by now.
        if (UIController.CurrentScreen == UIConstants.Screen.PreMatch)
            UIController.Instance.ChangeScreen(UIConstants.Screen.Landing);
        TellWhatBecameOfIt(reason, hasBegun);
    }

    /// <summary>It must not pass unread, whatever else waits on the first page.</summary>
    private static void TellWhatBecameOfIt(string reason, bool hasBegun)
    {
        if (reason == "")
        {
            GoOn();
            return;
        }
        Dialog news = null!;
        news = new Dialog(Translation.GetText(hasBegun ? "online-match-over" : "qev-something-went-wrong"))
        {
            Name = "MatchNews",
            Body = [new Text(Translation.GetServerText(reason), Look.Body with { Colour = Look.Quiet }) { MaxLines = 4 }],
            Buttons =
            [
                new Button(Translation.GetText("zavo-continue"), ButtonKind.Main, clicked: () => news.Close())
                {
                    Name = "GoOn", IsFirstFocus = true,
                },
            ],
            Closed = GoOn,
        };
        Scenes.Active!.Add(news);

        void GoOn()
        {
            if (!hasBegun)
                MatchDayFlow.SearchAgain();
        }
    }

    public async void PreMatchCallSuccessCallback(object reply)
    {
        (TeamData home, TeamData away, int answered) = (teamData[0], teamData[1], start);
        if (string.IsNullOrEmpty(home.Name))
            home.Name = ClubNames.Shown(ZavoController.Zavoaccount.Club);
        await StaticData.AddPlayerData([.. home.PlayerData!.Concat(away.PlayerData!).OfType<PlayerData>()]);
        if (answered != start)
            return;
        AutoPick.AutoPickBotTeam(away);
        MatchdaySetup.PopulateFixture(fixInfo, home, away, TeamID.HOME, isBotMatch: true);
        MatchdaySetup.TakeOverChoices(ZavoController.Zavoaccount.Tactics.inst, fixInfo.Data.home.inst);
        matchdayLoader!.SetOppTeamData(away);
        matchdayLoader.LoadMatchdayData(fixInfo, DateTime.Now, fixInfo.Data.seed, fixInfo.Data.home, fixInfo.Data.away);
        MatchdayData.instance.SetMultiplayerMatchReady(true);
        MatchdayData.instance.SetIsTutorialMatch(isTutorialMatch);
        MatchdayData.instance.events.Emit(new OpponentFoundEvent(away));
    }

    /// <summary>The page before the match asks for it once its user has seen the opponent.</summary>
    public void LoadMatchScene()
    {
        UIController.Instance.MainScreenEnabled(false, false);
        ResourceController.LeaveMenus();
        cMatch.CurrentQevDivision = ZavoConstants.NumberOfDivisions - ZavoController.Zavoaccount.Division.DivisionID;
        matchdayLoader!.RegisterMatchdayEvents();
        matchdayLoader.LoadMatchScene();
    }

    /// <summary>After the result as well as from the middle of a match, which then doesn't count.</summary>
    public void ReturnToMenu() => ReturnToMenu(static () => { });

    private void ReturnToMenu(Action whenBack)
    {
        bool wasResultShown = ReportState == MatchReportState.Booked && IsResultOnStage;
        (IsResultOnStage, matchdayLoader) = (false, null);
        // An online match may be called off before it has been loaded.
        MatchLoadingController.Instance?.StopAllRoutines();
        ResourceController.LoadZavoMainScene(() =>
        {
            MatchLoadingController.Instance?.HideLoadingScreen();
            ZavoController.RestoreMenus();
            UIController.Instance.ChangeScreen(UIConstants.Screen.Landing);
            if (wasResultShown)
                GoOnAfterResult();
            else
                GoOnWithoutResult();
            whenBack();
        });
    }

    /// <summary>From the last page or scene after a match, whoever has played it.</summary>
    public void LeaveResult()
    {
        if (IsResultOnStage)
            ReturnToMenu();
        else
            ZavoController.Instance.LoadMenuScene();
    }

    private void ResetState(bool isTutorial)
    {
        start++;
        MatchStatics.Reset();
        MatchBotAI.UseOverrideProfile = false;
        // A match that is left half-way must not hand out again what the one before brought.
        ZavoController.Instance.PostMatchController = new PostMatchController();
        UIController.Instance.GetCurrentScreen()?.Get<PreMatchScreen>()?.AddOpponentFoundEvent();
        (isTutorialMatch, fixInfo) = (isTutorial, new FixtureInformation());
    }

    private void InitializeMatch(bool isTutorial)
    {
        // Its result may still be awaited.
        VelderSpace.ClientPlug.instance?.LeaveHost();
        ResetState(isTutorial);
        int asked = start;
        matchdayLoader = new MatchDayLoaderZavo(Minutes);
        ZavoController.Instance.ServerCallController.RequestServerCall(
            new PrematchServerCall(MatchKey.SignToken(UserID, awayUID: null), isBot: true, PreMatchCallSuccessCallback)
            {
                IsWanted = () => asked == start,
            });
    }

    private void GoOnAfterResult()
    {
        ZavoController.Instance.Events.Emit(new PostMatchAnimationsEvent());
        bool wasFirst = WasFirstMatch;
        if (isAccountBehind)
            BringAccountUpToDate();
        if (wasFirst)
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
    private static async void BringAccountUpToDate()
    {
        if (ReadKeptResult() != null)
            return;
        PostMatchController controller = ZavoController.Instance.PostMatchController ??= new PostMatchController();
        bool isUpToDate = false;
        var call = new GetMatchReadyData(() =>
        {
            isUpToDate = true;
            ZavoController.Zavoaccount.UpdateAccountAfterMatch(
                new PostMatchRewardsData(null, controller.PostMatchRewards.BattlePassRewards));
            if (UIController.CurrentScreen == UIConstants.Screen.Landing)
                UIController.Instance.ReloadScreen(UIConstants.Screen.Landing);
            if (ZavoController.Instance.MainSceneLaunchFlow is { CurrentFlowCheckpoint: NewUserFlowCheckpoint } flow
                && ZavoController.Zavoaccount.Club.GetNumberOfMatchesPlayed() > 0 && !ZavoController.Instance.IsMatchScene())
                flow.SetNewFlow(GameStatePending.FirstMatchCompleted);
        });
        // Without a look at the connection: it may still count as lost when the server has just booked the result.
        call.SetupServerCall();
        await call.Running;
        if (!isUpToDate)
            CustomerDataController.Instance.MissAnswer();
    }
}
