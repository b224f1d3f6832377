/*
 * Stops and restarts the match, switches between its views, and opens and closes the tactics
 * screen. A pause passes through matchPausing, a short wait in which it may still be refused, to
 * matchPaused; UnPauseGame leads back. Tactics pause the match through ShowTactics, and confirming
 * them closes the interval and resumes after a delay. Three interval flags tell at which break the
 * screen stands, and CloseInterval lowers them and announces it.
 */
using ME.MatchdayEvent;
using static ME.engineStates;

namespace ME;

/// <summary>Pause and resume, the three views, and the tactics screen.</summary>
public partial class SeController
{
    private const float PauseDelaySeconds = 0.3f, ResumeDelaySeconds = 0.5f;

    internal bool IsInInterval => halfTimeTacticsShown || extraTimeTacticsShown || extraHalfTimeTacticsShown;

    /// <summary>A dead ball is passed over so briefly that a pause in it is one like any other.</summary>
    private bool IsFastForwardShown =>
        !inDeadballSpeedup && match.currentEvent is cMatch.MatchEvent.FAST_FORWARD or cMatch.MatchEvent.FAST_FORWARD_2D;

    /// <summary>
    /// The half-time outro is the exception: once it has started, a running cutscene no longer
    /// prevents a pause.
    /// </summary>
    private bool IsStagedScenePlaying => IsCutscenePlaying && !matchHalfTimeOutroStarted;

    /// <summary>A goal is followed by its celebration or replay, which would go on behind the pause.</summary>
    private bool IsPauseOutOfPlace => matchFinished || matchOutroStarted || IsInReplay || CanUserSeeShootout()
        || match.engineStateVal is MATCH_END_DEPART or MATCH_FIRST_STATE or GOAL or GOAL_CELEBRATION or END_GOAL_CELEBRATION;

    /// <summary>A routine. Whoever asks at a moment that allows no pause hears the unchanged flags.</summary>
    public IEnumerable<Wait> PauseGame()
    {
        // These refusals end the routine without an event, unlike the next ones.
        if (Pages.IsSwipeVisible?.Invoke() == true || IsStagedScenePlaying || !MatchFeaturePlaceholder.UseCoreUI && !inEditMode)
            yield break;
        if (matchPausing || matchPaused || IsPauseOutOfPlace)
        {
            // The flags tell the asker why: (true, false) while a pause is on its way, (false,
            // true) when it already holds, and (false, false) when the moment does not suit it.
            Hub.events.Emit(new MatchPause(matchPausing, matchPaused));
            yield break;
        }

        // Raised for the length of the wait, so that a second request is refused and UnPauseGame
        // does nothing until the outcome is known.
        matchPausing = true;
        // A shown fast-forward waits one frame and normal play 0.3 seconds; edit mode and fast
        // mode go on without a wait.
        if (IsFastForwardShown)
            yield return Wait.EndOfFrame;
        else if (!inEditMode && !InFastMode)
            yield return Wait.Seconds(PauseDelaySeconds);

        // A celebration that has begun meanwhile would go on behind the pause, and no key would end that.
        if (IsStagedScenePlaying || IsPauseOutOfPlace)
        {
            // Without this the match would stay between the two states: PauseGame would refuse
            // each new request and UnPauseGame would keep returning early.
            matchPausing = false;
            Hub.events.Emit(new MatchPause(false, false));
            yield break;
        }
        (matchPausing, matchPaused) = (false, true);
        matchAudio?.SoundPause();
        if (!InQuickMatch && !inEditMode && !IsFastForwardShown && currentView != MatchView.Tactics)
            ShowStatsOverlay();
        Hub.events.Emit(new MatchPause(false, true));
    }

    public void UnPauseGame()
    {
        // A pause still in its wait cannot be cancelled from here.
        if (matchPausing)
            return;
        (matchPaused, matchRunning, tacticsOpen) = (false, true, false);
        if (matchAudio is { soundEnabled: true })
            matchAudio.SoundUnPause();
        if (!InQuickMatch && !inEditMode && !IsFastForwardShown)
        {
            Pages.HideOverview?.Invoke();
            // Lowered together with the page, or the next ShowStatsOverlay would think it still
            // open and not show it.
            statsActive = false;
        }
        Hub.events.Emit(new MatchResume());
    }

    /// <summary>The tutorial's pause: only the match stands still.</summary>
    public void PauseResumeMatch(bool isPaused) => (manualPaused, manualTimeControl) = (isPaused, true);

    public void ChangeView(MatchView matchView, bool manuallyChanged)
    {
        if (InQuickMatch)
        {
            if (quickMatchScreenExists)
                (quickMatchShowingHighlight ? Pages.HideOverview : Pages.ShowOverview)?.Invoke();
            matchViewControls?.SetActive(!quickMatchShowingHighlight);
        }
        // Leaves before lastView and the saved setting are touched, so lastView keeps the view
        // from before the tactics screen. ShowTactics sets currentView itself.
        if (matchView == MatchView.Tactics)
        {
            if (tacticsAllowed)
                ShowTactics();
            return;
        }
        // A change made by the program moves lastView but neither currentView nor the user's saved
        // choice.
        if (manuallyChanged)
        {
            currentView = matchView;
            Settings.Set(ViewSetting, (int)matchView);
        }
        lastView = matchView;
        if (matchView == MatchView.Overview)
            Pages.ShowOverview?.Invoke();
        else
            statsActive = false;
    }

    public void OpenTacticsScreen() => Hub.events.Emit(new ChangeView(MatchView.Tactics, false));

    public void ConfirmTacticChanges(short homeClubID) => ConfirmTacticChanges();

    public void ConfirmTacticChanges()
    {
        // The interval is closed and announced at once, while the match itself waits another half
        // second in ResumeAfterTactics.
        CloseInterval();
        match.tacticsChangeSuggested = 0;
        StartRoutine(ResumeAfterTactics());
    }

    public void CancelTacticsChanges()
    {
        // The pending tactics are dropped before the events go out, so listeners find them already
        // gone. The pause and interval flags are not changed here.
        match.clearPendingTactics(homeAway);
        Hub.events.Emit(new OnTacticsCancel(false));
        Hub.events.Emit(new ChangeView(Hub.lastView, true));
    }

    public void CloseTactics() => CancelTacticsChanges();

    /// <summary>
    /// Unlike a confirmation, this resumes without a delay, and it does nothing outside an
    /// interval.
    /// </summary>
    public void EndCutsceneCheck()
    {
        if (!IsInInterval)
            return;
        CloseInterval();
        Hub.events.Emit(new ChangeView(Hub.lastView, true));
        Resume();
    }

    public IEnumerable<Wait> AutoCloseTactics()
    {
        // Confirming adds its own wait of 0.5 seconds to this one, so the match resumes about one
        // real second after the start.
        yield return Wait.RealSeconds(ResumeDelaySeconds);
        ConfirmTacticChanges();
    }

    public void CheckForcedTactics()
    {
        if (MatchFeaturePlaceholder.UseTactics || match.isTacticsChangeSuggested() == "")
            return;
        // The flag must be raised first, because EndCutsceneCheck returns at once when no interval
        // is marked. CloseInterval lowers it again.
        halfTimeTacticsShown = true;
        SkipButtonPressed();
        EndCutsceneCheck();
    }

    public void SetSendOffTacticsDone()
    {
        if (hasSentOffPlayer)
            Pages.HideOverview?.Invoke();
        hasSentOffPlayer = false;
    }

    public void InitOppositionTactics() => Hub.InitOppTactics.Execute();

    public void InitOppositionTacticsForAnalysis() => Hub.InitOppTacticsAnalysis.Execute(homeAway);

    public bool IsTacticsOpen() => tacticsOpen;

    public void ShowStatsOverlay()
    {
        if (!statsActive)
            Pages.ShowOverview?.Invoke();
        statsActive = true;
    }

    public void HideStatsOverlay()
    {
        if (statsActive)
            Pages.HideOverview?.Invoke();
        statsActive = false;
    }

    public void SetStatsInactive() => statsActive = false;

    public void ApplyTacticsChanges() => Pages.ApplyTacticsChanges?.Invoke();

    // The tactics screen does these itself.
    public void TacticsConfirmClick(bool closeTactics, bool isReset) { }
    public void ResetTacticBtnOnclick() { }
    public void ResetTacticsToCache() { }
    public void CancelTactics() { }
    public void CheckOverviewForReenable() { }

    private void ShowTactics()
    {
        if (InQuickMatch && matchOverlay is Widget overlay)
            overlay.Opacity = 1;
        tacticsControls?.SetActive(true);
        // In the break of extra time the statistics are left as they are.
        if (!extraHalfTimeTacticsShown)
            HideStatsOverlay();
        tacticsScreen?.SetActive(true);
        // If the match is already paused, the routine only repeats the flags to its listeners.
        StartRoutine(PauseGame());
        if (IsInInterval)
            NameInterval(topPanel?.Find("ScorePanel"));
        Pages.ShowOverview?.Invoke();
        Hub.TriggerTacticsOpen();
        (tacticsOpen, currentView) = (true, MatchView.Tactics);
    }

    private void NameInterval(SceneObject? score)
    {
        // The name of the interval takes the place of the clock. A missing panel or label is
        // passed over.
        score?.Find("Time")?.SetActive(false);
        if (halfTimeTacticsShown)
            score?.Find("HalfTimeString")?.SetActive(true);
        if (halfTimeTacticsShown && fixtureInfo!.Data.isLeg2)
            score?.Find("agg")?.SetActive(false);
        if (extraTimeTacticsShown)
            score?.Find("ExtraTimeString")?.SetActive(true);
        if (extraHalfTimeTacticsShown)
            score?.Find("ExtraHalfTimeString")?.SetActive(true);
    }

    private void CloseInterval()
    {
        // Has to be tested before the flags are lowered below, for afterwards no interval would be
        // left to see.
        if (IsInInterval && !InQuickMatch)
        {
            CutsceneBridge.StopCutscene?.Invoke(false);
            ShowBall();
        }
        Close(ref halfTimeTacticsShown);
        Close(ref extraTimeTacticsShown);
        Close(ref extraHalfTimeTacticsShown);

        void Close(ref bool isShown)
        {
            if (!isShown)
                return;
            // Built before the flag falls, so that listeners learn which interval is closing:
            // half-time alone gives (true, false, false). If two flags were up, the second event
            // would carry only the one that is left.
            var closed = new TacticsClose(halfTimeTacticsShown, extraTimeTacticsShown, extraHalfTimeTacticsShown);
            Hub.events.Emit(closed);
            Hub.uiEvents.Emit(closed);
            isShown = false;
        }
    }

    /// <summary>Real seconds: the game's own stand still in the pause that this is to end.</summary>
    private IEnumerable<Wait> ResumeAfterTactics()
    {
        yield return Wait.RealSeconds(ResumeDelaySeconds);
        Resume();
    }

    private void Resume()
    {
        // UnPauseGame returns early while a pause is still in its wait, so the two flags below are
        // set here as well.
        UnPauseGame();
        (matchRunning, tacticsOpen) = (true, false);
    }
}
