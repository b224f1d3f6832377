using Assets.Character;
using ME.MatchdayEvent;
using static ME.engineStates;

namespace ME;

public partial class SeController
{
    private const float ShortestFrameSeconds = 0.001f, ShootoutAheadSeconds = 10;
    private const string ViewSetting = "MatchView";

    /// <summary>What the next seconds hold may change by a rollback, but the clock never runs back.</summary>
    private float shownClockTime;

    /// <summary>One frame. The order matters: players before the cameras, these before the visual engine, sound last.</summary>
    internal void Update()
    {
        if (MatchData.ReadyForSeControllerStart)
            StartSeController();
        if (started && match.engineStateVal == MATCH_END_DEPART && IsInReplay)
            StopReplay();
        if (matchQuitting || !started || !MatchLoadersComplete)
            return;

        if (MatchFeaturePlaceholder.UseCoreUI && !Hub.isSpectator)
            ReadTaps();
        FrameDeltaTime = MathF.Max(Clock.Delta, ShortestFrameSeconds);
        if (generatedSettings)
            UpdateRuntimeVars();
        if (matchPaused)
            weatherController?.SetWeatherEffectSpeed(match.time == 0 ? 1 : 0);
        FollowMilestones();
        float clock = ShownClock();
        SendLiveTime();
        CheckForKickOff();
        ChooseStep();
        if (!matchFinished)
            AdvanceMatch();
        if (!tacticsOpen)
            SkipOrHighlight(clock);

        ShowPitch();
        RunOutros();
        if (!matchFinished)
            CheckForcedTactics();
        tacticsAllowed = matchStarted && !match.isSubState(match.engineStateVal)
            && !match.isTacticsAllowed(match.engineStateVal) && !match.isTacticsAllowed(match.nextEngineStateVal);

        if (currentView != MatchView.Tactics && match.currentEvent != match.lastEvent)
            ChangePresentation();
        MatchCameraController.instance?.CameraBackend?.UpdateCamera();
        match.lastEvent = match.currentEvent;
        lastPlayerOnBall = match.playerOnBall;
        UpdateIndependentPlayerEnergy();
        UpdateGoalNets();
        ballTrail?.Emits = match.nextEngineStateInfo?.ContainsKey("showBallTrail") == true;
        if (timeScaleVal > 0)
            matchViewTimes += (currentMatchView == MatchViewType.View_2D ? Vector2.UnitX : Vector2.UnitY) * FrameDeltaTime;

        OnFrameUpdate?.Invoke(time);
        if (!matchFinished)
            OnMatchSetTime?.Invoke(time, match.latestSimulatedStateTime);
        if (!matchFinished)
            matchAudio?.UpdateSound();
        RIKController.UpdateRIKScripts();
        completedFirstUpdate = true;
    }

    private void ShowPitch()
    {
        PlaceBall();
        UpdateAllPlayers(v3d.length(match.ball.getVelocity(liveTime)));
        Pages.UpdateMinimap?.Invoke(time);
        UpdateCrowd();
        Crowds.CrowdPyroEffects.s_instance?.PerformHighlightEventCheck(time);
        FollowReferee();
        FollowLinesmen();
        FollowPhysio();
        FollowGoals();
        FollowReplay();
        SpinBall();
    }

    private void ReadTaps()
    {
        if (skipButtonShown && !matchPaused && (Input.WasPressed(Key.Space) || Input.WasPressed(PadButton.FaceDown)))
            SkipButtonPressed();
        if (MatchCameraController.instance is { } cameras)
            cameras.currentCamType = cameras.GetCameraSelectedType();
        if (!ScreenTouched())
            return;
        List<Widget> hits = InterfaceHost.WidgetsAt(InterfaceHost.ToCanvas(Input.PointerPosition));
        if (matchControlsShown)
        {
            if (!hits.Exists(IsUIColliderValid))
                TapBesideControls();
            return;
        }
        if (tacticsOpen || inEditMode || InFastMode || !completedFirstUpdate || matchFullTimeOutroStarted || !skipButtonShown)
            return;
        if (hits.Count == 0 || currentSkip == SkipReason.PREMATCH_LINEUP)
            SkipButtonPressed();
    }

    private void TapBesideControls()
    {
        SetControlsVisible?.Invoke(false);
        if (matchPaused)
        {
            if (Hub.CanUnpauseOverview.Execute())
                UnPauseGame();
        }
        else if (!InQuickMatch && !debugNoTapPause)
            StartRoutine(PauseGame());
    }

    private void FollowMilestones()
    {
        int state = match.engineStateVal;
        if (state == HALF_END_DEPART_END)
        {
            match.halfTimeRun = true;
            // The interval is ended from the tactics screen. Without one, nobody would.
            matchRunning |= !MatchFeaturePlaceholder.UseTactics;
        }
        if (!loadingSpinnerHidden && state != MATCH_FIRST_STATE)
            HideLoadingSpinner();
        if (!shootout)
            Hub.SetPenaltyScores?.Invoke(HomeStats.score, AwayStats.score);
        if (!CheckForShootout(state))
            return;
        shootout = true;
        Hub.SetPenaltyUIActive.Execute(true);
    }

    /// <summary>After an interval it stands for as long as the engine's clock is past the time at which that began.</summary>
    private float ShownClock()
    {
        float clock = match.simTimeToMatchTime(time);
        if (quickMatchScreenExists)
            return clock;
        if (IsInInterval)
        {
            if (!reachedHalfTime)
                (matchHalfTime, reachedHalfTime, timeLastFrame) = (clock, true, 999999);
            return clock;
        }
        if (timeLastFrame > matchHalfTime)
        {
            timeLastFrame = clock;
            return matchHalfTime;
        }
        (reachedHalfTime, timeLastFrame) = (false, -99999);
        return clock;
    }

    private void SendLiveTime()
    {
        if (match.engineStateVal is MATCH_END_DEPART or HALF_END_DEPART)
            return;
        if (!IsInReplay)
            shownClockTime = MathF.Max(shownClockTime, ClockTimeAt(time));
        var live = new LiveUpdateTime(shownClockTime, matchStarted, matchFinished);
        Hub.uiEvents.Emit(live);
        Hub.events.Emit(live);
    }

    /// <summary>Evenly from state to state: the later one knows how much of the way between them counted.</summary>
    private float ClockTimeAt(float time)
    {
        List<cState> states = match.stateHistory;
        int next = 1;
        while (next < states.Count && states[next].time <= time)
            next++;
        if (next == states.Count)
            return states[^1].clockTime;
        (cState from, cState to) = (states[next - 1], states[next]);
        return float.Lerp(from.clockTime, to.clockTime, (time - from.time) / (to.time - from.time));
    }

    private void CheckForKickOff()
    {
        if (matchStarted || match.engineStateVal is not (KICK_OFF or PLAYER_IN_CONTROL) && match.prevEngineState != KICK_OFF)
            return;
        OnMatchKickoff?.Invoke();
        matchStarted = true;
        currentView = (MatchView)Settings.GetInt(ViewSetting, (int)currentView);
    }

    private void AdvanceMatch()
    {
        match.aheadTime = InQuickMatch ? cMatch.AHEAD_TIME_QUICK_PLAY
            : match.engineStateVal >= SHOOTOUT_PREPARE ? ShootoutAheadSeconds : cMatch.AHEAD_TIME;
        updateTimeVal = time + deltaTime * debugGameSpeed;
        if ((matchRunning || debugSpeedThrough) && CutsceneBridge.IsCutscenePlaying?.Invoke() == false)
            time = match.update(updateTimeVal, deltaTime);
        match.commentary.updateCommentary(time);
        if (match.VisualRollbackNeeded)
        {
            OnVisualRollback?.Invoke(match.VisualRollbackTime);
            match.VisualRollbackNeeded = false;
        }
        enteredRealtime |= enteringRealtime;
    }

    private void FollowReferee()
    {
        if (match.referee.refState != 0 || match.engineStateVal is YELLOW_CARD or RED_CARD or CARD_DECISION or SECOND_YELLOW_CARD)
        {
            refereeActionStarted = true;
            return;
        }
        if (refereeActionStarted)
            ShouldHideSkipButton(SkipReason.REFEREE);
        refereeActionStarted = false;
    }

    private void FollowLinesmen()
    {
        const int flagsOffside = 1;
        for (int i = 0; i < lastLinesmenStates.Length; i++)
        {
            cLinesman linesman = match.linesmen[i];
            if (linesman.lineState == flagsOffside && lastLinesmenStates[i] != flagsOffside)
                MEEventHelpers.AddLinesmanOffsideMEEvent(match.time, linesman.m_Pointer);
            lastLinesmenStates[i] = linesman.lineState;
        }
    }

    private void FollowPhysio()
    {
        bool isNeeded = match.physio.physioState != 0;
        if (isNeeded != physioVisible)
            PlayerObjectBridge.SetPlayerActive?.Invoke(CharacterData.Type.PHYSIO, isNeeded);
        physioVisible = isNeeded;
        if (isNeeded)
            ShouldShowSkipButton(SkipReason.PHYSIO, 0);
        else
            ShouldHideSkipButton(SkipReason.PHYSIO);
    }

    /// <summary>
    /// Only a kick-off allows the next celebration, so a replayed goal starts none. The replay of an early goal shows a
    /// kick-off too, which must not count.
    /// </summary>
    private void FollowGoals()
    {
        if (match.engineStateVal == GOAL && kickedOff)
        {
            kickedOff = false;
            if (!inEditMode)
                Guard.Run(this, static scene => scene.StartGoalCelebrationCutscene());
        }
        else if (match.engineStateVal == KICK_OFF_PREPARE && !kickedOff && !IsInReplay)
        {
            kickedOff = true;
            InitIdleState();
        }
    }

    private void FollowReplay()
    {
        currInReplay = IsInReplay;
        if (currInReplay)
            ShouldShowSkipButton(currentReplayPhase == eMatchReplayPhase.PART_1 ? SkipReason.REPLAY_1 : SkipReason.REPLAY_2, 0);
        else
            ShouldHideSkipButton(SkipReason.REPLAY_2);
        prevInReplay = currInReplay;
    }

    private void ChangePresentation()
    {
        if (InQuickMatch && !IsInKickOff() && quickMatchReplaysEnabled
            && match.currentEvent is cMatch.MatchEvent.GOAL_CELEBRATION_END or cMatch.MatchEvent.NO_CELEBRATION
            && lastReplayTime != match.prevStateTime + REPLAY_START_DELAY)
            RequestReplay();
        UpdateEvents();
    }

    private void UpdateEvents()
    {
        eventTimeScale = 1;
        if (!debugReplayMatch && match.currentEvent is >= cMatch.MatchEvent.FREE_PLAY_TV and <= cMatch.MatchEvent.FAST_FORWARD)
            MatchStadiumDelegates.ShowCameraStandRoof?.Invoke(match.currentEvent == cMatch.MatchEvent.FAST_FORWARD, InQuickMatch);
    }
}
