using VelderSpace;

namespace Zavo;

/// <summary>Both clubs face to face while the match is being prepared.</summary>
public sealed class PreMatchScreen : BaseScreenUI
{
    /// <summary>To see who is coming.</summary>
    private const float SecondsWithOpponent = 3;

    /// <summary>Whoever was found may never arrive, so that the way back opens again.</summary>
    private const double LongestSecondsWithoutCancel = 20;

    private readonly PairingPage page;
    private readonly Button cancelButton;
    private readonly MultiplayerSearchScreen search;
    private TeamData? opponentTeam;
    private MatchmakingStatus status = MatchmakingClient.status;
    private double statusSince;
    private bool userCanceled;

    private PreMatchScreen()
    {
        page = new PairingPage(new Widget
        {
            Height = Look.ControlHeight,
            Content =
            [
                cancelButton = new Button(Translation.GetText("zavo-cancel"), clicked: () => Cancel("zavo-cancelling"))
                {
                    Name = "x_Button_Cancel"
                },
                MultiplayerSearchScreen.Create(() => Cancel("zavo-cancelling"), out search),
            ],
        });
    }

    public static Widget Create()
    {
        var screen = new PreMatchScreen { ScreenID = UIConstants.Screen.PreMatch, HasTooltip = false, ShowTopBar = false };
        return screen.On(screen.page);
    }

    /// <summary>Each match has a bus of its own.</summary>
    public void AddOpponentFoundEvent()
    {
        MatchdayData.instance.events.AddListener<OpponentFoundEvent>(OnOpponentFound);
        (opponentTeam, userCanceled) = (null, false);
        ShowFixture();
    }

    public void ToggleOpponentUI(bool opponentFound)
    {
        page.ShowOpponent(opponentFound ? opponentTeam : null, isSearchTold: MatchDayFlow.IsOnline);
        bool isNewUser = ZavoController.Instance.GetCurrentGamestate() == GameStatePending.NewUser;
        cancelButton.SetActive(!opponentFound && !MatchDayFlow.IsOnline && !isNewUser);
        search.Object.SetActive(!opponentFound && MatchDayFlow.IsOnline);
        ShowSearch();
    }

    public void ToggleScreenElementsForFriendly(bool enabled) => page.ShowStanding(isFriendly: enabled);

    public override void BackBtn()
    {
        if (cancelButton.ActiveSelf || search.Object.ActiveSelf && search.cancelButton.ActiveSelf)
            Cancel("zavo-cancelling");
    }

    /// <summary>Also after a dialog has hidden the page; the opponent may have come meanwhile.</summary>
    protected override void OnEnabled()
    {
        base.OnEnabled();
        ShowFixture();
    }

    /// <summary>What became of an earlier search must not keep a match on this machine from starting.</summary>
    protected override void OnUpdate()
    {
        if (!MatchDayFlow.IsOnline)
            return;
        if (status != MatchmakingClient.status)
        {
            (status, statusSince) = (MatchmakingClient.status, Clock.RealTime);
            if (status is MatchmakingStatus.FAILED or MatchmakingStatus.CANCELLED or MatchmakingStatus.TIMED_OUT)
                Cancel("zavo-matchingmaking-error-opponent");
        }
        ShowSearch();
        if (!MatchmakingClient.failed)
            return;
        MatchmakingClient.failed = false;
        Cancel("zavo-failed-to-join");
    }

    private static IEnumerable<Wait> BeginMatch()
    {
        yield return Wait.RealSeconds(SecondsWithOpponent);
        if (UIController.CurrentScreen != UIConstants.Screen.PreMatch)
            yield break;
        if (MatchDayFlow.IsOnline)
            ClientPlug.instance?.LoadMatchScene();
        else
            OfflineMatchLoader.instance.LoadMatchScene();
    }

    private void ShowSearch()
    {
        search.SetStatus(Translation.GetText((status, MatchmakingClient.WaitsFor) switch
        {
            (MatchmakingStatus.COMPLETED, _) => "online-connecting",
            (MatchmakingStatus.PLACING, "Host") => "online-host-busy",
            (MatchmakingStatus.PLACING, "AnyHost") => "online-host-missing",
            (MatchmakingStatus.PLACING, "") => "online-placing",
            _ => "online-searching",
        }));
        search.cancelButton.SetActive(
            MatchmakingClient.LacksSomebody || Clock.RealTime - statusSince > LongestSecondsWithoutCancel);
    }

    private void Cancel(string reasonKey)
    {
        userCanceled = true;
        OfflineMatchLoader.instance.CancelMatch();
        ClientPlug.instance?.CancelFindingGame();
        UIController.Instance.ShowToast(Translation.GetText(reasonKey));
        UIController.Instance.ChangeScreen(UIConstants.Screen.Landing);
        if (MatchDayFlow.IsOnline)
            MatchDayFlow.SearchAgain();
    }

    private void OnOpponentFound(OpponentFoundEvent found)
    {
        if (userCanceled)
            return;
        opponentTeam = found.OpponentTeamData;
        if (Object.IsActive)
            ShowFixture();
    }

    private void ShowFixture()
    {
        StopAllRoutines();
        ToggleScreenElementsForFriendly(MatchDayFlow.Type == ZavoConstants.MatchType.Friendly);
        page.ShowOwnClub();
        ToggleOpponentUI(opponentTeam != null);
        if (opponentTeam is not { } team)
            return;
        page.Opponent.Arrive();
        PlayerPuck.PopulateOppTeamData(team.PlayerData ?? []);
        StartRoutine(BeginMatch());
    }
}
