namespace ME;

public partial class cMatch
{
    /// <summary>A tackle needs a touch of the ball to go for, so a mere tap of its button counts as held this long.</summary>
    private const float shortestTackle = 1f;

    private float tacklePressedAt;
    private bool isSlideWanted;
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
        CarriedValues kept = currentState!.carried!.Of(player);
        kept.Clear();
        CarriedMemory.KeepPlayer(kept, player, seController.time);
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

    /// <summary>Nothing releases it: it lasts until its tackle is made.</summary>
    public void RollbackDueToSuperTackle(bool isSlide)
    {
        RollbackDueToTacklePress(isSlide);
        RealtimeInputTackleEnd = -1f;
    }

    public void RollbackDueToTackleRelease()
    {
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
