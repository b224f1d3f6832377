/*
 * Gives a generated state its outward effects once it is shown: recordings, counts, commentary,
 * event log and interface news. doLiveUpdates runs these stages in order. liveMatchStateCount
 * keeps a state from being counted twice and uiEventsSent keeps its news from being told twice,
 * while the loop skips states whose liveUpdated is already set. CalculateAttackers stands apart
 * and settles which side attacks, once until teamIntentsCalculated is cleared.
 */
namespace ME;

public partial class cMatch
{
    public int liveMatchStateCount = -1;

    /// <summary>Whether the interface hears of cards.</summary>
    public bool SHOW_RED_CARDS = true, SHOW_YELLOW_CARDS = true;

    public readonly StateHash shownHash = new();

    private bool statErrorLogged;

    /// <summary>Counts a state now that it is shown. Until then a rollback may still undo it.</summary>
    public void doLiveUpdates(int index)
    {
        cState state = stateHistory[index];
        cState? next = index + 1 < stateHistory.Count ? stateHistory[index + 1] : null;
        liveStateIndex = index;
        float simTime = Match.SimTime;
        // The static clock is set to the state's own time for the stages below, and the finally
        // block puts it back even if one of them throws.
        Match.SimTime = state.time;
        try
        {
            // The count starts at -1, so a state numbered 0 is counted; one numbered no higher
            // than the last counted is passed over.
            if (liveMatchStateCount < state.stateCount)
                CountState(state, next);
            if (index > 0 && !MemoryOptions.GetMemoryOptionEnabled(MemoryOption.Type.DISABLE_STATS))
                ProcessStatChanges(state);
            GenerateUIEvents(state);
            state.liveUpdated = true;
        }
        finally
        {
            Match.SimTime = simTime;
        }
    }

    private void CountState(cState state, cState? next)
    {
        if (finished == 0)
            shownHash.Add(state, ball);
        TouchesMoniter.Instance.KickBall(state);
        BallPositionRecorder.Instance.AddBallPosition(state);
        PlayerPositionRecorder.Instance.AddPositionsFromCurrentState(state);
        new StateCount(this, state).Count();
        commentary.setSoundData(this, state, next);
        liveMatchStateCount = state.stateCount;
        if (state.engineStateVal == engineStates.PLAYER_IN_CONTROL)
            OpponentTeam.DoLateMatchSubs(oppositionTeam, state);
        seController.liveUpdate(state);
    }

    /// <summary>Writes what a shown state held into the match's event log. The match goes on whatever happens here.</summary>
    public void ProcessStatChanges(cState state)
    {
        try
        {
            new StateLog(this, state).Write();
            MatchEventManager.Instance.Composition.PerformTeamCompositionChangeCheck(state);
            MatchEventManager.Instance.EventWaitingRoom();
        }
        catch (Exception error)
        {
            // The flag is not cleared here, so a fault that returns with each state is logged
            // once.
            if (!statErrorLogged)
                Log.Exception(error);
            statErrorLogged = true;
        }
    }

    public void GenerateUIEvents(cState state)
    {
        if (state.uiEventsSent)
            return;
        // Set before Tell, so that an exception there does not lead to the same news being sent
        // again.
        state.uiEventsSent = true;
        new StateNews(this, state).Tell();
    }

    public void CalculateAttackers(TeamID teamInPlay)
    {
        if (teamIntentsCalculated)
            return;
        teamIntentsCalculated = true;
        TeamID side = ShownState.IsSide(teamInPlay) ? teamInPlay
            : ShownState.IsSide(teamVal) ? teamVal
            : ShownState.IsSide(nextTeamInPlay) ? nextTeamInPlay : TeamID.HOME;
        // In an even challenge the ball's course at the end of the state decides. With
        // goalDirection 1 and vx -4 the product is -4, so AWAY attacks; a ball without vx gives
        // HOME.
        if (fiftyFiftyState)
            side = ball.getPosition(nextStateTime - time).vx * HomeTeam.goalDirection < 0f ? TeamID.AWAY : TeamID.HOME;
        attackers = teams[side];
        defenders = attackers.otherTeam;
        attackersID = side;
    }
}
