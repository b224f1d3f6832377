using Phases = ME.TacklePress.Phases;

namespace ME;

public partial class cMatch
{
    /// <summary>From farther away a man runs for the ball first, and slides when he is there.</summary>
    private const float farthestSlide = 4.5f;

    /// <summary>What begins with the next state is played anew, and keeps nobody.</summary>
    private const float BeforeNextState = 0.005f;

    /// <summary>None once it is answered or called off for good.</summary>
    [WhenShown] private TacklePress? tacklePress;

    private cPlan? cachedPlan;
    private int cachedPlanIndex;

    /// <summary>The user wants a tackle, and none has been made for him by the current state.</summary>
    public bool RealtimeInputTackle => tacklePress?.StandsAt(time) == true;

    public bool RealtimeInputSlideTackle => RealtimeInputTackle && tacklePress!.IsSlide;

    public float RealtimeInputTackleEnd
    {
        get => tacklePress?.EndsAt ?? -1;
        set => tacklePress?.EndsAt = value;
    }

    /// <summary>A slide was asked for and called off before it was made.</summary>
    public bool DoWeNeedToFakeRealtimeTackle { get; private set; }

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
        // A button that is held on for another dribbler is pressed anew while the man may still be on the ground.
        bool stillWaits = tacklePress is { IsHeld: true, Phase: Phases.Waits };
        tacklePress = new TacklePress(isSlide, seController.time) { Phase = stillWaits ? Phases.Waits : Phases.OnHisWay };
        PlayAnew();
        return seController.time;
    }

    /// <summary>
    /// The rules let a tackler run only from the dribbler's next touch on, which is too late to be seen as an answer. So he sets
    /// off as soon as the button is pressed.
    /// </summary>
    public void SetOffForTackle()
    {
        if (tacklePress is not { } press || cPlayer.currentQevDefensive is not { } defender)
            return;
        bool isLate = press is { Phase: Phases.Waits, IsHeld: false };
        bool isNear = IsNearBall(defender, seController.time);
        press.Phase = !CanSetOff(defender) ? Phases.Waits
            : !isNear || !StaysTheirs ? Phases.OnHisWay
            : press.IsSlide ? Phases.Due : Phases.AtTheBall;
        if (press.Phase == Phases.Waits)
            return;
        if (isLate && press.IsSlide)
            press.EndsAt = seController.time + TacklePress.LongestChase;
        defender.StartMovementTowardsBallMidState();
        // Beside the dribbler there is no way to run, and his next touch may be half a second away.
        if (isNear && !press.IsSlide)
            MatchEngineBridge.instance?.ShowGettingLow(defender);
    }

    /// <summary>Whoever was on the ground at the press goes for the ball as soon as he is up, while the press stands.</summary>
    public void SetOffOnceFree()
    {
        if (tacklePress is { Phase: Phases.Waits } && seController.time < tacklePress.EndsAt)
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
    private bool SlidesAtOnce()
    {
        if (tacklePress is not { Phase: Phases.Due } press)
            return false;
        press.Phase = Phases.AtTheBall;
        float now = seController.time, tackle = cPlayer.LastInputTackleTime;
        if (tackle > now && tackle < now + TacklePress.Shortest)
            return false;
        // As at the press, for it must not matter how far the next frame is.
        StashRunTimelines();
        loadStateFromHistory(now);
        ApplyRunTimelineStash();
        if (cPlayer.currentQevDefensive is not { } defender || !CanSetOff(defender))
            return false;
        tacklePress = null;
        defender.SlideInVainMidState();
        return true;
    }

    /// <summary>
    /// Whoever was sent to slide goes down at his last chance, though it is none: the ball is kicked away before him, or the
    /// press runs out by the next touch.
    /// </summary>
    internal bool SlidesTooLate(cPlayer onBall, bool isKicked, float nextTouch)
    {
        bool isLastChance = RealtimeInputSlideTackle && (isKicked || nextTouch >= RealtimeInputTackleEnd);
        if (!isLastChance || cPlayer.currentQevDefensive is not { } defender || defender.team == onBall.team
            || !defender.IsAbleToTackle(0) || !IsNearBall(defender, isKicked ? time : nextTouch))
            return false;
        // He gets the kicked ball, or throws himself before it already.
        if (isKicked && defender.moved)
            return false;
        defender.SlideInVain();
        UseTacklePressUp();
        return true;
    }

    internal void UseTacklePressUp() => tacklePress?.UseUp(time);

    private bool IsNearBall(cPlayer defender, float at) =>
        v3d.distXY(defender.GetPositionAbs(at), ball.getPositionAbs(at)) < farthestSlide;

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

    /// <summary>No finger is on it: it lasts until its tackle is made.</summary>
    public void RollbackDueToSuperTackle(bool isSlide)
    {
        if (RollbackDueToTacklePress(isSlide) >= 0)
            tacklePress!.IsHeld = false;
    }

    public void RollbackDueToTackleRelease()
    {
        if (tacklePress is not { IsHeld: true } press)
            return;
        press.LetGo(seController.time);
        PlayAnew();
    }

    /// <summary>The user's man was sent and is not there yet. Abilities send him for good.</summary>
    public bool IsTackleOnItsWay =>
        tacklePress is { Phase: Phases.OnHisWay } press && seController.time < press.EndsAt
        && !ModularMatchSections.isSuperSlide && !ModularMatchSections.isSuperTackle;

    /// <summary>The user wants him back.</summary>
    public void GiveUpTackle()
    {
        CancelRealtimeTackle();
        PlayAnew();
    }

    public void RollbackDueToSwitchingToPlayerNeededInFuture() => PlayAnew();

    public void TackleRollbackDueToLiveInput(float time)
    {
        if (cPlayer.currentQevDefensive == null || time < seController.time)
            return;
        tacklePress = new TacklePress(isSlide: false, time);
        Rollbacks.AddRollback(time, MatchRollback.Reason.INPUT, TeamID.UNDEFINED);
    }

    public void CancelRealtimeTackle()
    {
        DoWeNeedToFakeRealtimeTackle |= RealtimeInputSlideTackle;
        tacklePress = null;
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
