using static ME.engineStates;

namespace ME;

public partial class SeController
{
    private const float ShortestFrameSeconds = 0.001f, ShootoutAheadSeconds = 10;
    private const string ViewSetting = "MatchView";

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
        {
            if (MatchCameraController.instance is { } cameras)
                cameras.currentCamType = cameras.GetCameraSelectedType();
            taps.Read();
        }
        FrameDeltaTime = MathF.Max(Clock.Delta, ShortestFrameSeconds);
        if (generatedSettings)
            UpdateRuntimeVars();
        if (matchPaused)
            weatherController?.SetWeatherEffectSpeed(match.time == 0 ? 1 : 0);
        FollowMilestones();
        float clock = liveClock.Read();
        liveClock.Tell();
        CheckForKickOff();
        ChooseStep();
        if (!matchFinished)
            AdvanceMatch();
        if (!tacticsOpen)
            skip.Follow(clock);

        ShowPitch();
        outro.Follow();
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
        officials.Follow();
        FollowGoals();
        FollowReplay();
        SpinBall();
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
