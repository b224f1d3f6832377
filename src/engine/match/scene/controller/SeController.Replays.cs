namespace ME;

/// <summary>What follows a goal: its celebration, its replay, and the jump to the kick-off.</summary>
public partial class SeController
{
    /// <summary>The replay's curve runs in real seconds and the match at this pace; so the two meet at the shot.</summary>
    private const float PaceBeforeShot = 0.7f;

    /// <summary>As it was credited: a shot that a defender turned in is the striker's.</summary>
    public bool IsOwnGoalShown => match.engineStateInfo.GetInt("goalType") == (int)goalTypes.OWN_GOAL;

    public void StartGoalCelebrationCutscene()
    {
        if (highlightMode == HIGHLIGHT_NONE)
            return;
        ShowScoreboardMapUI(false);
        ShowCameraOptionsUI(false);
        (cPlayerID scorer, cPlayerID second) = ScorerPair();
        ScoringTeam = IsOwnGoalShown ? cSoccerEngine.otherTeam(scorer.team) : scorer.team;
        ShowScorePopup(true);
        if (IsOwnGoalShown)
            StartRoutine(ReplayOwnGoal());
        else
            CutsceneBridge.StartGoalScored?.Invoke(ScoringTeam, scorer.playerNum, second.playerNum, OnGoalCelebrated);
    }

    public void ShowScorePopup(bool show)
    {
        if (PageSlots.Instance.HidePlayerCards || !MatchdayData.UsePlayerData)
            return;
        if (!show)
        {
            MatchdayData.instance.EndGoalScored.Execute();
            return;
        }
        cPlayerID scorer = ScorerPair().Scorer;
        int playerDataId = match.teams[scorer.team].playerCache[scorer.playerNum].playerSetup.id;
        MatchdayData.instance.GoalScored.Execute(new DelegateStructs.GoalScoredInfo(scorer.team, scorer.playerNum, playerDataId));
    }

    public void RequestReplay()
    {
        if (LastGoalState() is not { } goal)
            return;
        (replayRequested, replayBeginTime) = (true, time);
        replayGoalLocation = match.ball.getPositionAbs(goal.time).vx > 0;
        StartReplay();
    }

    public void StartReplay()
    {
        replayRequested = false;
        if (LastGoalState() is not { } goal)
            return;
        replayResetTime = match.GetNextKickOffTime(time);
        shownTransitionAnimation = false;
        replayEndTime = lastReplayTime = goal.time + REPLAY_START_DELAY;
        time = replayEndTime - REPLAY_PART_1_DURATION;
        OnStartReplay?.Invoke();
        currentReplayPhase = eMatchReplayPhase.PART_1;
        ShowScoreboardMapUI(false);
        if (ballVisual != null)
        {
            VornReplayCameraController.Instance?.SetTarget(
                ballVisual, match.teams[ScoringTeam].goalDirection, time + (goal.lastShotTime - time) / PaceBeforeShot);
        }
    }

    /// <summary>Leaves a replay and answers the time to go on from.</summary>
    public float EndReplay()
    {
        if (!IsInReplay)
            return time;
        bool wasFirstPart = currentReplayPhase == eMatchReplayPhase.PART_1;
        currentReplayPhase = eMatchReplayPhase.NONE;
        if (MatchCameraController.instance is { } cameras)
            cameras.SwitchToCamera(cameras.GetCameraSelectedType());
        VornReplayCameraController.Instance?.Stop();
        VornCameraController2.SnapAllCamerasToFieldCenter();
        ShowScorePopup(false);
        ShowScoreboardMapUI(true);
        if (wasFirstPart)
        {
            shownTransitionAnimation = false;
            ShowCameraOptionsUI(true);
            ShouldHideSkipButton(SkipReason.REPLAY_1);
        }
        return replayResetTime;
    }

    public void StopReplay()
    {
        ShowTransition(null, force: false);
        shownTransitionAnimation = true;
        RunafterTime(CutScenesController.k_TransitionEndTime, () =>
        {
            // The frame loop asks in every frame of the wait, and only the first of them may set the time.
            if (!IsInReplay)
                return;
            (skipActionPerformed, currentReplayPhase) = (true, eMatchReplayPhase.PART_2);
            time = EndReplay();
        });
    }

    private (cPlayerID Scorer, cPlayerID Second) ScorerPair() =>
        match.engineStateInfo.Get<cPlayerID[]>("players") is [{ } scorer, { } second]
        ? (scorer, second)
        : (new cPlayerID(match.playerOnBall, match.teamVal), new cPlayerID(match.prevPlayerOnBall, match.prevTeamInPlay));

    /// <summary>The last one that was shown; the engine may know of a later one.</summary>
    private cState? LastGoalState() =>
        match.stateHistory.FindLast(state => state.engineStateVal == engineStates.GOAL && state.time <= time);

    /// <summary>Nobody celebrates it.</summary>
    private IEnumerable<Wait> ReplayOwnGoal()
    {
        yield return Wait.Seconds(CutScenesController.GoalDelay);
        ShowTransition(null, force: false);
        yield return Wait.Seconds(CutScenesController.k_TransitionEndTime);
        OnGoalCelebrated();
    }

    private void OnGoalCelebrated()
    {
        if (IsInKickOff() || LastGoalState() == null)
        {
            // No replay comes whose end would bring them back.
            ShowScorePopup(false);
            ShowScoreboardMapUI(true);
            ShowCameraOptionsUI(true);
            return;
        }
        if (match.matchStats.teams[TeamID.HOME].score != cMatch.ScoreToWin
            && match.matchStats.teams[TeamID.AWAY].score != cMatch.ScoreToWin)
            ShowScoreboardMapUI(true);
        RequestReplay();
        ShouldHideSkipButton(SkipReason.GOAL_CELEBRATION);
        match.currentEvent = cMatch.MatchEvent.GOAL_CELEBRATION_END;
    }
}
