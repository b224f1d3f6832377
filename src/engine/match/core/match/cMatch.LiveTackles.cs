namespace ME;

public partial class cMatch
{
    /// <summary>A tackle needs a touch of the ball to go for, so a mere tap of its button counts as held this long.</summary>
    private const float shortestTackle = 1f;

    /// <summary>From farther away a man runs for the ball first, so long at most, and slides when he is there.</summary>
    private const float farthestSlide = 4.5f, longestChase = 2f;

    /// <summary>What begins with the next state is played anew, and keeps nobody.</summary>
    private const float BeforeNextState = 0.005f;

    private float tacklePressedAt;
    private bool isSlideWanted, isSlideNew, isSlideFar, isSetOffDue;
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
        (tacklePressedAt, RealtimeInputTackleEnd, isSlideFar) = (seController.time, float.MaxValue, false);
        PlayAnew();
        return seController.time;
    }

    /// <summary>
    /// The rules let a tackler run only from the dribbler's next touch on, which is too late to be seen as an answer. So he sets
    /// off as soon as the button is pressed.
    /// </summary>
    public void SetOffForTackle()
    {
        if (cPlayer.currentQevDefensive is not { } defender)
            return;
        bool isLate = isSetOffDue;
        isSetOffDue = !CanSetOff(defender);
        if (isSetOffDue)
            return;
        isSlideNew = isSlideWanted && StaysTheirs;
        isSlideFar = isSlideWanted && !IsNearBall(defender, seController.time);
        if (isLate && isSlideFar && RealtimeInputTackleEnd < float.MaxValue)
            RealtimeInputTackleEnd = seController.time + longestChase;
        defender.StartMovementTowardsBallMidState();
        // Beside the dribbler there is no way to run, and his next touch may be half a second away.
        if (!isSlideWanted && IsNearBall(defender, seController.time))
            MatchEngineBridge.instance?.ShowGettingLow(defender);
    }

    /// <summary>Whoever was on the ground at the press goes for the ball as soon as he is up, while the press stands.</summary>
    public void SetOffOnceFree()
    {
        if (isSetOffDue && seController.time < RealtimeInputTackleEnd)
            SetOffForTackle();
    }

    /// <summary>The rules let the user's keeper come out, too, only from the dribbler's next touch on.</summary>
    public void SetOffForKeeperCharge()
    {
        if (UserTeam.GetPlayerWithNumber(UserTeam.getKeeperNum()) is { } keeper && StaysTheirs && CanSetOff(keeper))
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
            || !IsNearBall(defender, now))
            return false;
        RealtimeInputSlideTackle = true;
        CancelRealtimeTackle();
        if (DoWeNeedToFakeRealtimeTackle)
            defender.SlideInVain();
        DoWeNeedToFakeRealtimeTackle = false;
        return true;
    }

    /// <summary>Slide was pressed far away from the ball, and he is on his way.</summary>
    internal bool IsSlideAwaited => isSlideFar && RealtimeInputSlideTackle;

    /// <summary>Such a man slides at the last touch before his press runs out, also where he can't win the ball.</summary>
    internal bool EndsChase(float touch, float distance) =>
        IsSlideAwaited && touch + shortestTackle / 2 > RealtimeInputTackleEnd && distance < farthestSlide;

    private bool IsNearBall(cPlayer defender, float at) =>
        v3d.distXY(defender.GetPositionAbs(at), ball.getPositionAbs(at)) < farthestSlide;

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

    /// <summary>The ball is in play, and he is free and not the one who gets it next.</summary>
    private bool CanSetOff(cPlayer defender) =>
        currentState is { nextEngineStateVal: engineStates.PLAYER_IN_CONTROL or engineStates.INTERCEPT } shown
        && shown.teamInPlay != defender.team.homeAway
        && (shown.nextTeamVal != defender.team.homeAway || shown.nextPlayerOnBall != defender.playerNum)
        && CanRun(defender, seController.time) && CanRun(defender, shown.nextStateTime - BeforeNextState);

    /// <summary>The user's opponents have the ball, also at the end of the shown state.</summary>
    private bool StaysTheirs => currentState!.engineStateVal == engineStates.PLAYER_IN_CONTROL
        && currentState.teamInPlay != managedTeam && currentState.nextTeamVal != managedTeam;

    /// <summary>Also while he is on his way to the ball already.</summary>
    private static bool CanRun(cPlayer defender, float time) =>
        defender.getIndyType(time - Match.SimTime) is indyTypes.NONE or indyTypes.DEFENSIVE or indyTypes.OCCUPIED;

    /// <summary>Nothing releases it: it lasts until its tackle is made.</summary>
    public void RollbackDueToSuperTackle(bool isSlide)
    {
        RollbackDueToTacklePress(isSlide);
        RealtimeInputTackleEnd = -1f;
    }

    /// <summary>
    /// A tackle made ahead of the picture has used the press up, but is undone. Whoever has taken the press back since has ended
    /// it for good.
    /// </summary>
    private void PutBackTacklePress(cState newest)
    {
        if (RealtimeInputTackleEnd < 0f && !ModularMatchSections.isSuperTackle && !ModularMatchSections.isSuperSlide)
            return;
        RealtimeInputTackle = newest.time < tacklePressedAt || newest.awaitsTackle;
        RealtimeInputSlideTackle = RealtimeInputTackle && isSlideWanted;
    }

    public void RollbackDueToTackleRelease()
    {
        // A slide that missed has used the press up.
        if (!RealtimeInputTackle && RealtimeInputTackleEnd < 0f)
            return;
        RealtimeInputTackle = RealtimeInputSlideTackle = false;
        if (RealtimeInputTackleEnd >= 0f)
            RealtimeInputTackleEnd = MathF.Max(seController.time, tacklePressedAt + (isSlideFar ? longestChase : shortestTackle));
        PlayAnew();
    }

    /// <summary>The user's man is still on his way to a slide that was asked for far away, or has just made it.</summary>
    public bool IsSlideOnItsWay => isSlideFar && seController.time < RealtimeInputTackleEnd;

    /// <summary>The user wants him back. What follows has to be played anew.</summary>
    public void GiveUpSlide() =>
        (RealtimeInputTackle, RealtimeInputSlideTackle, RealtimeInputTackleEnd) = (false, false, -1f);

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
        || (currentState!.teamInPlay == managedTeam && WillPlayerOnBallStayOnBall());

    public bool newPOB() => playerOnBall != prevStatePlayerOnBall || teamVal != prevTeamInPlay;
}
