/*
 * Plays the way from the landing page through a match to its reward, and checks that game and
 * server agree at the end. Each test opens the club, starts a match through the menus or through
 * MatchZavoStandalone, and then finishes it, leaves it or disturbs the server on the way.
 * BeginShortMatch is LoadShortMatch followed by the wait for kick-off. Account is the running
 * game's view and Stored the server's, so a booked match shows as one more in Played and the same
 * cash in both.
 */
using Desktop;
using ME;
using ME.Data;
using Platform;
using Zavo;
using Screen = Zavo.UIConstants.Screen;

/// <summary>From the play button to the reward, against a real game server.</summary>
public sealed class MatchDayTests : ShownClub
{
    private static ZavoAccount Account => ZavoController.Zavoaccount;

    private static int Played => Stored().Division.PlayedGames;

    [Fact]
    public void The_third_match_of_a_run_has_as_many_listeners_as_the_first_and_no_empty_slot()
    {
        OpenClub();
        List<(int, int, int, int)> listeners = [];
        for (int match = 1; match <= 3; match++)
        {
            BeginShortMatch();
            MatchdayData hub = MatchdayData.instance;
            // These are counted at the same point of each match. A listener or persistent object
            // left behind by every match would make the third count higher than the first.
            listeners.Add((hub.events.DelegateLookupCount, hub.uiEvents.DelegateLookupCount,
                ZavoController.Instance.Events.DelegateLookupCount, Scenes.Persistent.Root.Children.Count));
            PlayToTheEnd(driver);
            SeeRewards(driver);
            driver.Press("Primary");
            WaitForLanding(driver);
            Assert.Equal((match, Stored().Cash), (Played, Account.ZavoCash));
            // Or the next match would seem to have done what this one did.
            Assert.DoesNotContain(Account.DailyObjectives.Concat(Account.SeasonalObjectives), static moved => moved.updated);
        }
        Assert.Equal(listeners[0], listeners[2]);
        Assert.Empty(Errors);
    }

    [Fact]
    public void The_reply_to_a_cancelled_start_loads_nothing_and_the_next_start_one_match()
    {
        OpenClub();
        int loads = 0;
        Scenes.SceneLoaded += scene => loads += scene.Name == MatchdayConstants.MATCH_SCENE ? 1 : 0;
        using var held = new ManualResetEventSlim();
        StopServer();
        // The reply comes after the press, however long that takes, so the game must not give it up before.
        AjaxRequest.ScenePatience = TimeSpan.FromMinutes(2);
        // The server's answer to this one path waits inside the predicate. Once held is set, Wait
        // gives true and the predicate false, as for all other paths; only a minute without the
        // signal makes it true.
        StartServer(path => path == "ZavoPreMatch" && !held.Wait(TimeSpan.FromMinutes(1)));
        Press(driver, "PlayMatchBtn", "PlayMatchBtn");
        WaitFor(driver, () => driver.Sees("x_Button_Cancel"));
        driver.Press("x_Button_Cancel");
        held.Set();
        WaitFor(driver, () => !driver.Sees("LoadSpinnerModal"));
        // A reply that still had its effect would load the match within this time, and loads would
        // no longer be 0.
        driver.Wait(6);
        Assert.Equal((Screen.Landing, 0), (UIController.CurrentScreen, loads));

        BeginShortMatch();
        Assert.Equal(1, loads);
        Assert.Single(Scenes.FindAll<AnalogInputController>());
    }

    [Fact]
    public void Escape_asks_and_a_match_that_is_left_is_not_booked()
    {
        OpenClub();
        long cash = Account.ZavoCash;
        LoadShortMatch();
        WaitFor(driver, static () => SeController.instance is { completedFirstUpdate: true, MatchLoadersComplete: true });
        // A press of the shoot key before kick-off must not bring up the question whether to
        // leave.
        driver.Press(Hands.Shoot);
        Assert.False(driver.Sees("LeaveMatch"));
        driver.ReachKickOff();
        GoBack(driver);
        // The match must stand still for as long as the question is open, so its time is read
        // twice, a second apart.
        float stopped = SeController.instance.time;
        driver.Wait(1);
        Assert.Equal(stopped, SeController.instance.time);
        driver.Press(Key.Left);
        driver.Press(Key.Right);
        LookAwayAndPlayOn();
        foreach (string sign in (string[])["Leave", "SoundOn"])
        {
            driver.Press(sign);
            LookAwayAndPlayOn();
        }

        GoBack(driver);
        driver.Press("LeaveMatch");
        WaitForLanding(driver);
        Assert.Equal((0, cash), (Played, Account.ZavoCash));
        Assert.Empty(Errors);

        // The pause of whoever looks away opens, also below a question.
        void LookAwayAndPlayOn()
        {
            Application.SetFocus(false);
            driver.Wait(1);
            Application.SetFocus(true);
            stopped = SeController.instance.time;
            // Enter is pressed twice, as the pause may lie over a question that needs its own
            // answer. The time is read anew before this, since the match must move on from here
            // and not merely from an earlier stop.
            for (int answered = 0; answered < 2; answered++, driver.Wait(1))
                driver.Press(Key.Enter);
            Assert.True(SeController.instance.time > stopped);
        }
    }

    [Fact]
    public void Without_news_of_the_club_the_user_may_ask_again_and_is_paid_once()
    {
        OpenClub();
        BeginShortMatch();
        FailAt("ZavoGetMatchReadyData");
        PlayToTheEnd(driver);
        WaitFor(driver, () => driver.Sees("TryAgain"));
        // Naming no path ends the failure, and this has to come before the button is pressed, or
        // the second request would fail like the first.
        FailAt();
        driver.Press("TryAgain");
        SeeRewards(driver);
        // One match booked and equal cash on both sides show that asking twice has not paid twice.
        Assert.Equal((1, Stored().Cash), (Played, Account.ZavoCash));
    }

    [Fact]
    public void A_new_users_first_match_teaches_him_where_the_server_says_so_and_is_booked()
    {
        OpenClub();
        // As he is when he has been led to his eleven.
        Restart(driver, static account =>
            (account.GameStage, account.Club.TotalDraws) = (new Server.GameStage { StateStep = 3 }, 0));
        WaitFor(driver, () => driver.Sees("TacticPitchTutorial"));
        SwitchOn(RemoteKeys.newMatchTutorial);
        OfflineMatchLoader.instance.Minutes = 0.1f;
        driver.Drag("TacticsCard2", "TacticsCard10");
        WaitFor(driver, () => driver.Sees("AutoPickButtonTutorial"));
        driver.Press(Key.Enter);
        WaitFor(driver, () => driver.Sees("PlayMatchBtnTutorial"));
        driver.Press(Key.Enter);
        WaitFor(driver, static () => ZavoController.Instance.IsMatchScene());
        driver.SkipUntil("a lesson's moment", static () =>
            Scenes.FindFirst<MatchTutorial.MatchTutorialController>() is { currentNode: not null });
        driver.Press(Key.Escape);
        driver.SkipUntil("the first lesson", () => driver.Sees("NextButton"));
        float stopped = SeController.instance.time;
        // Closing the pause must not set the match going behind the lesson: the time stays where
        // it was and the lesson is still at its first page.
        Press(driver, "PlayOn");
        Assert.Equal(stopped, SeController.instance.time);
        Assert.StartsWith("1/", driver.Read("ScreenNumber"));
        driver.Press("NextButton");
        PlayToTheEnd(driver);
        SeeRewards(driver);
        Assert.Equal(1, Played);
        Assert.Empty(Errors);
    }

    [Fact]
    public void A_match_without_menus_is_booked_and_leaves_tactics_off()
    {
        OpenClub();
        OfflineMatchLoader.instance.Minutes = 0.1f;
        MatchZavoStandalone.Run();
        WaitFor(driver, static () => ZavoController.Instance.IsMatchScene());
        driver.ReachKickOff();
        Assert.True(driver.Sees("Tactics"));
        Assert.Equal("X1", driver.Read("Speed"));
        MatchDriving.Handover.GiveBack();
        driver.SkipUntil("the end", static () => SeController.instance.matchOutroStarted);
        WaitFor(driver, () => driver.Sees("Primary") && driver.Sees("Cash"));
        driver.Wait(2);
        driver.Press("Primary");
        WaitForLanding(driver);

        Assert.Equal((1, Stored().Cash), (Played, Account.ZavoCash));
        // Tactics were on during the match, as its button showed, and must not stay on for the
        // matches that follow.
        Assert.False(MatchdayFeatures.Instance.ShouldUseFeature(MatchdayFeature.Tactics));
        Assert.Empty(Errors);
    }

    [Fact]
    public void A_result_that_a_shared_server_takes_only_later_is_not_blamed_on_its_silence()
    {
        OpenClub();
        StopServer();
        StartServer(static _ => false, isShared: true);
        BeginShortMatch();
        PlayToTheEnd(driver);
        // A match of 0.1 minutes ends sooner than a shared server accepts, so the user is told
        // that the result is early, not that the server is silent.
        WaitFor(driver, () => driver.Sees(Translation.GetText("match-result-early")));
        LetTimePass(TimeSpan.FromMinutes(3));
        // The rewards come for the same result, with no second match played, so Played is 1.
        SeeRewards(driver);
        Assert.Equal(1, Played);
    }

    [Fact]
    public void A_match_without_menus_makes_the_changes_that_it_has_accepted()
    {
        OpenClub();
        // The spread makes a copy, which keeps the line-up as it was before the swap.
        int[] saved = [.. Account.Tactics.lineUp];
        MatchZavoStandalone.Run();
        WaitFor(driver, static () => ZavoController.Instance.IsMatchScene());
        driver.ReachKickOff();
        MatchDriving.Handover.GiveBack();
        SubstitutionsScene.Open(driver);
        driver.Wait(2.7);
        driver.Press(Key.Escape);
        driver.Wait(1);
        // Leaving the page with nothing changed must close it, and the match must let it be opened
        // a second time.
        Assert.False(driver.Sees("PlayMatchBtn"));
        SubstitutionsScene.Open(driver);
        driver.Wait(2.7);
        // Slots 11 to 15 are searched for a player whose position has its lowest bit clear; First
        // throws if there is none.
        int substitute = Enumerable.Range(11, 5).First(slot => (Account.Players[saved[slot]].PlayerData.Position & 1) == 0);
        SubstitutionsScene.Swap(driver, substitute, 10);
        driver.Press("PlayMatchBtn");
        // The change is made only at some later moment of play. Slot 10 of the line-up is index 11
        // in teamPos, which is numbered one higher.
        driver.SkipUntil("the substitution",
            () => SeController.instance.match.UserTeam.teamPos[11].playerSetup.id == saved[substitute]);
        driver.Press("Leave");
        driver.Wait(0.5);
        driver.Press("LeaveMatch");
        WaitForLanding(driver);
        Assert.False(MatchFeaturePlaceholder.UseTactics);
        Assert.Empty(Errors);
    }

    private void BeginShortMatch()
    {
        LoadShortMatch();
        driver.ReachKickOff();
    }

    private void LoadShortMatch()
    {
        OfflineMatchLoader.instance.Minutes = 0.1f;
        // Several matches are played in one run, and this keeps their number from adding up in the
        // counter.
        AdsController.Instance.matchesSinceLastInterstitial = 0;
        WaitUntilSaved(driver);
        Press(driver, "PlayMatchBtn");
        // Every few matches the user is asked how he likes the game.
        while (ModalController.Instance.ModalCount > 0)
            GoBack(driver);
        // The button is pressed on two pages in turn. Any question that opened after the first
        // press has to be gone, or it would lie over the second button.
        Press(driver, "PlayMatchBtn");
        WaitFor(driver, static () => ZavoController.Instance.IsMatchScene());
    }
}
