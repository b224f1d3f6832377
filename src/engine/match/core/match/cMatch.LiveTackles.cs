namespace ME;

public partial class cMatch
{
    /// <summary>A tackle needs a touch of the ball to go for, so a mere tap of its button counts as held this long.</summary>
    private const float shortestTackle = 1f;

    /// <summary>From farther away nobody slides; he only runs for the ball.</summary>
    private const float farthestSlide = 4.5f;

    private float tacklePressedAt;
    private bool isSlideWanted, isSlideNew;
    private cPlan? cachedPlan;
    private int cachedPlanIndex;

    /// <summary>For whoever changes what the rules read: all after the shown state is generated again.</summary>
    public void PlayAnew() => Rollbacks.AddRollback(seController.time, MatchRollback.Reason.INPUT, TeamID.UNDEFINED);

    /// <summary>Before a player is moved in the middle of the shown state: he is again as that state left him.</summary>
    public void ForgetFutureOf(cPlayer player)
    {
        currentState!.carried!.Of(player).Restore();
        // Whose run is over sooner was already seen to come to rest, as the next state has it.
        player.newRun.FinishAtTime(nextStateTime);
    }

    /// <summary>
    /// After that move: it becomes part of the shown state, and what follows is played anew with him where he then is.
    /// </summary>
    public void PlayOnFromRunOf(cPlayer player)
    {
        CarriedMemory.KeepPlayer(currentState!.carried!.AnewOf(player), player, seController.time);
        GetPlayerFromStateByIndex(currentState.teams[player.team.homeAway].players, player.playerNum)?.personState =
            player.saveState();
        PlayAnew();
    }

    /// <summary>The shown time, or -1 while nobody steers a defender.</summary>
    public float RollbackDueToTacklePress(bool isSlide)
    {
        if (cPlayer.currentQevDefensive == null)
            return -1f;
        RealtimeInputTackle = true;
        RealtimeInputSlideTackle = isSlideWanted = isSlide;
        (tacklePressedAt, RealtimeInputTackleEnd) = (seController.time, float.MaxValue);
        PlayAnew();
        return seController.time;
    }

    /// <summary>
    /// The rules let a tackler run only from the dribbler's next touch on, which is too late to be seen as an answer. So he sets
    /// off as soon as the button is pressed.
    /// </summary>
    public void SetOffForTackle()
    {
        if (cPlayer.currentQevDefensive is not { } defender || !CanSetOff(defender))
            return;
        isSlideNew = isSlideWanted;
        defender.StartMovementTowardsBallMidState();
        // Beside the dribbler there is no way to run, and his next touch may be half a second away.
        float now = seController.time;
        if (!isSlideWanted && v3d.distXY(defender.GetPositionAbs(now), ball.getPositionAbs(now)) < farthestSlide)
            MatchEngineBridge.instance?.ShowGettingLow(defender);
    }

    /// <summary>The rules let the user's keeper come out, too, only from the dribbler's next touch on.</summary>
    public void SetOffForKeeperCharge()
    {
        if (UserTeam.GetPlayerWithNumber(UserTeam.getKeeperNum()) is { } keeper && CanSetOff(keeper))
            keeper.ComeOutMidState();
    }

    /// <summary>
    /// A tackle is decided at the dribbler's touches. Once the coming ones are known and none is near enough for a new slide, the
    /// man slides all the same, and misses. Then true, and all has to be played anew.
    /// </summary>
    private bool SlidesInVain()
    {
        if (!isSlideNew)
            return false;
        isSlideNew = false;
        // As at the press, for it must not matter how far the next frame is.
        StashRunTimelines();
        loadStateFromHistory(seController.time);
        ApplyRunTimelineStash();
        float now = seController.time;
        if (cPlayer.currentQevDefensive is not { } defender || !CanSetOff(defender) || IsTackleAhead(now + shortestTackle)
            || v3d.distXY(defender.GetPositionAbs(now), ball.getPositionAbs(now)) > farthestSlide)
            return false;
        RealtimeInputSlideTackle = true;
        CancelRealtimeTackle();
        if (DoWeNeedToFakeRealtimeTackle)
            defender.SlideInVain();
        DoWeNeedToFakeRealtimeTackle = false;
        return true;
    }

    private bool IsTackleAhead(float until)
    {
        foreach (cState state in stateHistory)
        {
            if (state.nextStateTime > seController.time && state.time < until && state.LastInputTackleTime == state.time
                && state.teamInPlay != managedTeam)
                return true;
        }
        return false;
    }

    /// <summary>He is free, and the shown state ends neither with the ball at his side's feet nor with a whistle.</summary>
    private bool CanSetOff(cPlayer defender) =>
        currentState is { engineStateVal: engineStates.PLAYER_IN_CONTROL } shown
        && shown.nextEngineStateVal is engineStates.PLAYER_IN_CONTROL or engineStates.INTERCEPT
        && currentState.teamInPlay != defender.team.homeAway && currentState.nextTeamVal != defender.team.homeAway
        && CanRun(defender, seController.time) && CanRun(defender, currentState.nextStateTime);

    /// <summary>Also while he is on his way to the ball already.</summary>
    private static bool CanRun(cPlayer defender, float time) =>
        defender.getIndyType(time - Match.SimTime) is indyTypes.NONE or indyTypes.DEFENSIVE or indyTypes.OCCUPIED;

    /// <summary>Nothing releases it: it lasts until its tackle is made.</summary>
    public void RollbackDueToSuperTackle(bool isSlide)
    {
        RollbackDueToTacklePress(isSlide);
        RealtimeInputTackleEnd = -1f;
    }

    public void RollbackDueToTackleRelease()
    {
        // A slide that missed has used the press up.
        if (!RealtimeInputTackle && RealtimeInputTackleEnd < 0f)
            return;
        RealtimeInputTackle = RealtimeInputSlideTackle = false;
        if (RealtimeInputTackleEnd >= 0f)
            RealtimeInputTackleEnd = MathF.Max(seController.time, tacklePressedAt + shortestTackle);
        PlayAnew();
    }

    public void RollbackDueToSwitchingToPlayerNeededInFuture() => PlayAnew();

    public void TackleRollbackDueToLiveInput(float time)
    {
        if (cPlayer.currentQevDefensive == null || time < seController.time)
            return;
        RealtimeInputTackle = true;
        Rollbacks.AddRollback(time, MatchRollback.Reason.INPUT, TeamID.UNDEFINED);
    }

    public void CancelRealtimeTackle()
    {
        RealtimeInputTackle = false;
        if (RealtimeInputSlideTackle)
            DoWeNeedToFakeRealtimeTackle = true;
        RealtimeInputSlideTackle = false;
        RealtimeInputTackleEnd = -1f;
    }

    public bool WillPlayerOnBallStayOnBall() =>
        currentState!.teamInPlay == currentState.nextTeamVal && currentState.playerOnBall == currentState.nextPlayerOnBall;

    public bool IsInSetPieceInputState() => currentState!.engineStateInfo.GetBool("fixedRollback");

    public void CachePlan() => (cachedPlan, cachedPlanIndex) = (plan, planIndex);

    public void ApplyCachedPlan()
    {
        (plan, planIndex) = (cachedPlan, cachedPlanIndex);
        cachedPlan = null;
    }

    public void CleanupKeeperCharge()
    {
        foreach (cTeam team in teams)
            if (team.GetPlayerWithNumber(team.getKeeperNum()) is { } keeper)
                keeper.PerformedKeeperCharge = false;
    }

    public bool NoPlanHappening() => plan?.findLastPlayerTargettingAction() == null
        || (currentState!.teamInPlay == seController.homeAway && WillPlayerOnBallStayOnBall());

    public bool newPOB() => playerOnBall != prevStatePlayerOnBall || teamVal != prevTeamInPlay;
}
