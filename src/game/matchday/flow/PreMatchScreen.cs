/*
 * Shows the user's club opposite a spinner until an OpponentFoundEvent arrives, then puts the
 * opponent's plate in the spinner's place and loads the match three seconds later.
 * AddOpponentFoundEvent belongs to the start of each match: it listens on the current match's bus
 * and clears the opponent and the cancelling left by the last one. ShowFixture redraws everything
 * from opponentTeam, whether the event, the subscription or the enabling of the page calls for it.
 * Online, OnUpdate also follows the static state of MatchmakingClient and turns its failures into
 * Cancel, which leads to the landing screen.
 */
using VelderSpace;

namespace Zavo;

/// <summary>Both clubs face to face while the match is being prepared.</summary>
public sealed class PreMatchScreen : BaseScreenUI
{
    /// <summary>To see who is coming.</summary>
    private const float SecondsWithOpponent = 3;

    private const float BadgeWidth = 260;

    /// <summary>Whoever was found may never arrive, so that the way back opens again.</summary>
    private const double LongestSecondsWithoutCancel = 20;

    /// <summary>
    /// Searching and opponent share one place in the row; ToggleOpponentUI shows one and hides the
    /// other.
    /// </summary>
    private readonly Widget page, searching;
    private readonly ClubPlate own, opponent;
    private readonly TeamAverageRatingUI ownRating = new() { Name = "AvgTeamRating" }, opponentRating = new()
    {
        Name = "AvgTeamRating"
    };
    private readonly Image crest;
    private readonly Text division, gameCounter;
    private readonly Button cancelButton;
    private readonly MultiplayerSearchScreen search;
    /// <summary>
    /// Null while nobody has been found. ShowFixture chooses between spinner and plate by it, and
    /// starts the match only when it is set.
    /// </summary>
    private TeamData? opponentTeam;
    /// <summary>
    /// Begins with the client's present status, so that a result already there when the screen is
    /// built does not count as a change and cancels nothing.
    /// </summary>
    private MatchmakingStatus status = MatchmakingClient.status;
    /// <summary>
    /// The real time at which OnUpdate last saw the status change; ShowSearch counts the twenty
    /// seconds from here.
    /// </summary>
    private double statusSince;
    /// <summary>
    /// Makes OnOpponentFound ignore an opponent who turns up after Cancel, until the next match
    /// clears it.
    /// </summary>
    private bool userCanceled;

    private PreMatchScreen()
    {
        page = new Widget
        {
            Content =
            [
                new MatchBackdrop(),
                new Column
                {
                    Name = "Container", Gap = 56, Gather = 0.5f, ContentAnchor = Anchor.TopCentre,
                    Content =
                    [
                        new Column
                        {
                            Name = "matchdetails", Gap = 4, ContentAnchor = Anchor.TopCentre,
                            Content =
                            [
                                new Row
                                {
                                    Name = "Division", Gap = 16, ContentAnchor = Anchor.MiddleLeft,
                                    Content =
                                    [
                                        crest = new Image { Name = "Badge", Width = 72, Height = 80, WaitsForPicture = true },
                                        division = new Text("", Look.Title) { Name = "teamname" },
                                    ],
                                },
                                new Widget
                                {
                                    Name = "Turn",
                                    Content = [gameCounter = new Text("", Look.Body with { Colour = Look.Quiet })
                                    {
                                        Name = "GameCounter"
                                    }],
                                },
                            ],
                        },
                        new Row
                        {
                            Name = "TeamContainer", ContentAnchor = Anchor.TopLeft,
                            Content =
                            [
                                own = new ClubPlate(BadgeWidth) { Name = "Team1" },
                                new Widget
                                {
                                    Name = "VS", Width = 240, Height = 300,
                                    Content =
                                    [
                                        new Text(Translation.Upper("versus"), Look.Title with { Colour = Look.Quiet })
                                        {
                                            Name = "teamname", Align = 0.5f,
                                        },
                                    ],
                                },
                                opponent = new ClubPlate(BadgeWidth) { Name = "Team2" },
                                searching = new Column
                                {
                                    Name = "Team2Searching", Width = 520, Height = 300, Gather = 0.5f,
                                    ContentAnchor = Anchor.TopCentre,
                                    Content =
                                    [
                                        new Spinner(96),
                                        new Text(Translation.Upper("zavo-loading"), Look.Section) { Name = "teamname" }
                                    ],
                                },
                            ],
                        },
                        new Widget
                        {
                            Height = Look.ControlHeight,
                            Content =
                            [
                                cancelButton = new Button(Translation.GetText("zavo-cancel"),
                                    clicked: () => Cancel("zavo-cancelling"))
                                {
                                    Name = "x_Button_Cancel"
                                },
                                MultiplayerSearchScreen.Create(() => Cancel("zavo-cancelling"), out search),
                            ],
                        },
                    ],
                },
            ],
        };
        // The ratings are children of the plates, so hiding the opponent's plate hides his rating
        // too.
        own.AddChild(ownRating);
        opponent.AddChild(opponentRating);
    }

    private static ZavoAccount Account => ZavoController.Zavoaccount;

    /// <summary>
    /// Hands out the page, not the screen: the screen is a component that lives on the page and
    /// works through it.
    /// </summary>
    public static Widget Create()
    {
        var screen = new PreMatchScreen { ScreenID = UIConstants.Screen.PreMatch, HasTooltip = false, ShowTopBar = false };
        screen.page.Add(screen);
        return screen.page;
    }

    /// <summary>Each match has a bus of its own.</summary>
    public void AddOpponentFoundEvent()
    {
        MatchdayData.instance.events.AddListener<OpponentFoundEvent>(OnOpponentFound);
        (opponentTeam, userCanceled) = (null, false);
        // Comes after the reset, so that it draws the spinner and starts no match against the last
        // opponent.
        ShowFixture();
    }

    public void ToggleOpponentUI(bool opponentFound)
    {
        opponent.SetActive(opponentFound);
        searching.SetActive(!opponentFound);
        bool isNewUser = ZavoController.Instance.GetCurrentGamestate() == GameStatePending.NewUser;
        // Offline this button is the way back, but a new user is not offered one. Online the
        // search panel stands in for it with a button of its own.
        cancelButton.SetActive(!opponentFound && !MatchDayFlow.IsOnline && !isNewUser);
        search.Object.SetActive(!opponentFound && MatchDayFlow.IsOnline);
        ShowSearch();
    }

    /// <summary>A friendly counts in no division.</summary>
    public void ToggleScreenElementsForFriendly(bool enabled)
    {
        crest.SetActive(!enabled);
        gameCounter.SetActive(!enabled);
        division.Value = enabled
            ? Translation.GetText("zavo-friendly")
            : Translation.WithNumber("zavo-division", Account.DivisionNumberNormalised);
    }

    public override void BackBtn()
    {
        // Back does only what a visible cancel button would do, so there is no leaving once the
        // opponent is shown. ShowSearch sets the search's button even while its panel is hidden,
        // hence the panel is asked as well.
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
        // Reacts to the change and not to the state; otherwise a status that stays FAILED would
        // cancel again in every frame.
        if (status != MatchmakingClient.status)
        {
            (status, statusSince) = (MatchmakingClient.status, Clock.RealTime);
            if (status is MatchmakingStatus.FAILED or MatchmakingStatus.CANCELLED or MatchmakingStatus.TIMED_OUT)
                Cancel("zavo-matchingmaking-error-opponent");
        }
        // Needed in every frame, because the cancel button also depends on the time that has
        // passed and not just on the status.
        ShowSearch();
        if (!MatchmakingClient.failed)
            return;
        // The flag is static and outlives this search. Lowered before Cancel, it counts once and
        // cannot end the next search.
        MatchmakingClient.failed = false;
        Cancel("zavo-failed-to-join");
    }

    /// <summary>
    /// Started by ShowFixture once the opponent is on show, and stopped by its next call.
    /// </summary>
    private static IEnumerable<Wait> BeginMatch()
    {
        yield return Wait.RealSeconds(SecondsWithOpponent);
        // The user may have gone to another screen during the wait, and the match must not load
        // over it.
        if (UIController.CurrentScreen != UIConstants.Screen.PreMatch)
            yield break;
        if (MatchDayFlow.IsOnline)
            ClientPlug.instance?.LoadMatchScene();
        else
            OfflineMatchLoader.instance.LoadMatchScene();
    }

    /// <summary>
    /// Any status other than PLACING and COMPLETED reads as searching, the failed ones included,
    /// since Cancel leaves the screen for those anyway.
    /// </summary>
    private void ShowSearch()
    {
        search.SetStatus(Translation.GetText(status switch
        {
            MatchmakingStatus.PLACING => "online-placing",
            MatchmakingStatus.COMPLETED => "online-connecting",
            _ => "online-searching",
        }));
        // Queued or searching, the user may cancel at once. In any other status the button waits:
        // if PLACING began at second 100, it appears just after second 120.
        search.cancelButton.SetActive(status is MatchmakingStatus.QUEUED or MatchmakingStatus.SEARCHING
            || Clock.RealTime - statusSince > LongestSecondsWithoutCancel);
    }

    /// <summary>
    /// The way out for the buttons, the back key and failed searches; the key names the text of the
    /// toast. It calls off both the offline loader and the online client, so it need not know which
    /// of them was at work.
    /// </summary>
    private void Cancel(string reasonKey)
    {
        // Set before anything is called off, so that an opponent announced during the calls below
        // is already ignored.
        userCanceled = true;
        OfflineMatchLoader.instance.CancelMatch();
        ClientPlug.instance?.CancelFindingGame();
        UIController.Instance.ShowToast(Translation.GetText(reasonKey));
        UIController.Instance.ChangeScreen(UIConstants.Screen.Landing);
    }

    private void OnOpponentFound(OpponentFoundEvent found)
    {
        if (userCanceled)
            return;
        // Kept even while the page is hidden by a dialog; OnEnabled then draws it through
        // ShowFixture.
        opponentTeam = found.OpponentTeamData;
        if (Object.IsActive)
            ShowFixture();
    }

    private void ShowFixture()
    {
        // Ends a BeginMatch that is still waiting. Without this a second call would leave two of
        // them running and load the match twice. The three seconds therefore start anew with each
        // redraw.
        StopAllRoutines();
        UsersDivision standing = Account.Division;
        UIController.Instance.LoadDivisionCrest(crest, standing.DivisionID + 1);
        ToggleScreenElementsForFriendly(MatchDayFlow.Type == ZavoConstants.MatchType.Friendly);
        // With 4 games left out of 10 the placeholder becomes 4/10.
        gameCounter.Value =
            Translation.GetText("zavo-games-remaining")
                .Replace("{Number}", $"{standing.GetGamesRemaining()}/{standing.overallDivGames}");
        own.ShowOwnClub();
        ownRating.InitPanel(ClubHelpers.GetAverageRating(Account.GetPlayerDataSortedFromLineuFromPitch()));
        ToggleOpponentUI(opponentTeam != null);
        // Everything below needs an opponent. Without one the page stays as it is, with the
        // spinner, and no match is started.
        if (opponentTeam is not { } team)
            return;
        opponent.Show(team);
        opponent.Arrive();
        // A team without player data counts as one with an empty list.
        PlayerPuck.PopulateOppTeamData(team.PlayerData ?? []);
        opponentRating.InitPanel(Helpers.GetNonUserTeamRating(team));
        StartRoutine(BeginMatch());
    }
}
