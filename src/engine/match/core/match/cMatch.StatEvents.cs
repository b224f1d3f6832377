namespace ME;

public partial class cMatch
{
    private bool statErrorLogged;

    /// <summary>Writes what a shown state held into the match's event log. The match goes on whatever happens here.</summary>
    public void ProcessStatChanges(cState state)
    {
        try
        {
            logIncidents(state);
            logPlay(state);
            logChallenges(state);
            MatchEventManager.Instance.Composition.PerformTeamCompositionChangeCheck(state);
            if (finished == 0)
                MatchEventManager.Instance.EventWaitingRoom();
            else
                MatchEventManager.Instance.EmptyWaitingRoom();
        }
        catch (Exception error)
        {
            if (!statErrorLogged)
                Log.Exception(error);
            statErrorLogged = true;
        }
    }

    private static void log(ME.MatchEvent happened) => MatchEventManager.Instance.AddNewEvent(happened, true);

    private static bool isPenaltyState(int code) =>
        code is engineStates.PENALTY or engineStates.PENALTY_PREPARE or engineStates.PRE_PENALTIES;

    private static void logIncidents(cState state)
    {
        string type = state.engineStateInfo.GetText("type");
        if (type is "card" or "foul" && state.engineStateVal == engineStates.CARD_DECISION)
            log(new IncidentEvent(state));
        if (type == "inj" && state.engineStateVal == engineStates.INJURY_ASSESS)
            log(new InjuryEvent(state));
        if (state.scoop && SmotherEvent.IsStateASmother(state))
            log(new SmotherEvent(state));
        if (isPenaltyState(state.prevEngineState) && !isPenaltyState(state.engineStateVal) && PenaltyEvent.HasPenaltyData(state))
            log(new PenaltyEvent(state));
    }

    private void logPlay(cState state)
    {
        MatchEventManager events = MatchEventManager.Instance;
        if (state.engineStateVal == engineStates.GOAL && creditGoal(state) is { } goal)
            logGoal(state, goal);
        else if (state.EndsPass && isSide(state.teamInPlay))
        {
            ME.MatchEvent pass = CrossEvent.InitEvent(state);
            events.AddNewEvent(pass, false);
            events.AddEventStats(pass);
        }
        // The record of a goal is that of its shot too.
        if (state.EndsShot)
        {
            bool blocked = state.engineStateInfo.GetBool("shotBlocked");
            log(new ShotEvent(state, !blocked && state.engineStateInfo.GetBool("shotOnTarget"), blocked));
        }
        events.Dribbles.Follow(state);
        if (state.prevAction == actions.INTERCEPT && !state.FollowsRebound && isSide(state.teamInPlay))
            log(new InterceptedPassEvent(state));
        if (state.clearance && isSide(state.teamInPlay))
            log(new ClearanceEvent(state));
    }

    private void logGoal(cState state, CreditedGoal goal)
    {
        if (isShotCounted() && goal.goalType != (int)goalTypes.OWN_GOAL)
            MatchEventManager.Instance.ForgetLastShot(goal.side);
        cPlayer scorer = teams[goal.scorer.team].playerCache[goal.scorer.playerNum];
        var scored = new ScoreEvent(scorer.GetPositionAbs(state.prevStateTime), ball.getPositionAbs(state.time),
            goal.goalType == (int)goalTypes.OWN_GOAL, goal.scorer.team, goal.scorer.playerNum, state.time,
            goal.assister.playerNum, goal.assister.team);
        MatchEventManager.Instance.AddNewEvent(scored, false);
        MatchEventManager.Instance.AddEventStats(scored);
    }

    private static void logChallenges(cState state)
    {
        if (state.aerial is { } aerial)
        {
            if (aerial.winner != -1)
                log(new ArialChallengeEvent(state, aerial.winner, aerial.winnerSide, true));
            if (aerial.loser != -1)
                log(new ArialChallengeEvent(state, aerial.loser, aerial.loserSide, false));
        }
        ESI info = state.engineStateInfo;
        if (!info.ContainsKey("TackleFail") || !info.ContainsKey("TackleLoserNum") || !info.ContainsKey("TackleLoserTeam"))
            return;
        if (info.GetBool("TackleFail"))
            log(new FailedTackle(state));
        else if (isSide(state.teamInPlay))
            log(new TackleEvent(state, state.playerOnBall, state.teamInPlay));
    }
}
