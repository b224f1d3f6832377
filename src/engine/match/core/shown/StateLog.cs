/*
 * Turns one shown state into entries for MatchEventManager. Write runs three passes in turn:
 * incidents, then play, then challenges; one state may add several entries or none. Each pass
 * tests the current state, its info and what was saved of the state before. Most entries go
 * through the private Write; goals and crosses go through WriteWithFigures, which adds the event's
 * statistics in a call of its own.
 */
namespace ME;

/// <summary>What a shown state adds to the match's log of events, from which the statistics screens draw.</summary>
internal sealed class StateLog(cMatch match, cState state) : ShownState(match, state)
{
    private readonly MatchEventManager events = MatchEventManager.Instance;

    public void Write()
    {
        WriteIncidents();
        WritePlay();
        WriteChallenges();
    }

    private static bool IsPenalty(int code) =>
        code is engineStates.PENALTY or engineStates.PENALTY_PREPARE or engineStates.PRE_PENALTIES;

    private void Write(MatchEvent happened) => events.AddNewEvent(happened, true);

    private void WriteIncidents()
    {
        string type = Info.GetText("type");
        if (type is "card" or "foul" && Code == engineStates.CARD_DECISION)
            Write(new IncidentEvent(State));
        if (type == "inj" && Code == engineStates.INJURY_ASSESS)
            Write(new InjuryEvent(State));
        if (State.scoop && SmotherEvent.IsStateASmother(State))
            Write(new SmotherEvent(State));
        // Written on leaving the penalty states, so one penalty gives one entry: PENALTY_PREPARE
        // to PENALTY adds nothing, PENALTY to GOAL adds it.
        if (IsPenalty(State.prevEngineState) && !IsPenalty(Code) && PenaltyEvent.HasPenaltyData(State))
            Write(new PenaltyEvent(State));
    }

    private void WritePlay()
    {
        // A goal for which CreditGoal returns null falls through to the pass test.
        if (Code == engineStates.GOAL && CreditGoal() is { } goal)
            WriteGoal(goal);
        else if (State.EndsPass && IsSide(State.teamInPlay))
            WriteWithFigures(CrossEvent.InitEvent(State));
        // The record of a goal is that of its shot too.
        if (State.EndsShot)
        {
            bool blocked = Info.GetBool("shotBlocked");
            Write(new ShotEvent(State, !blocked && Info.GetBool("shotOnTarget"), blocked));
        }
        events.Dribbles.Follow(State);
        if (State.prevAction == actions.INTERCEPT && !State.FollowsRebound && IsSide(State.teamInPlay))
            Write(new InterceptedPassEvent(State));
        if (State.clearance && IsSide(State.teamInPlay))
            Write(new ClearanceEvent(State));
    }

    private void WriteGoal(CreditedGoal goal)
    {
        // EndsShot is false in a goal state, so no ShotEvent follows here. A shot already counted
        // must be forgotten before the ScoreEvent is added, or the goal would stand beside its own
        // shot. An own goal takes no shot away.
        if (IsShotCounted && goal.goalType != (int)goalTypes.OWN_GOAL)
            events.ForgetLastShot(goal.side);
        cPlayer scorer = Match.teams[goal.scorer.team].playerCache[goal.scorer.playerNum];
        WriteWithFigures(new ScoreEvent(scorer.GetPositionAbs(State.prevStateTime), BallPlace,
            goal.goalType == (int)goalTypes.OWN_GOAL, goal.scorer.team, goal.scorer.playerNum, State.time,
            goal.assister.playerNum, goal.assister.team));
    }

    private void WriteWithFigures(MatchEvent happened)
    {
        events.AddNewEvent(happened, false);
        events.AddEventStats(happened);
    }

    private void WriteChallenges()
    {
        // A number of -1 means nobody, so one duel gives two entries, one or none.
        if (State.aerial is { } aerial)
        {
            if (aerial.winner != -1)
                Write(new ArialChallengeEvent(State, aerial.winner, aerial.winnerSide, true));
            if (aerial.loser != -1)
                Write(new ArialChallengeEvent(State, aerial.loser, aerial.loserSide, false));
        }
        // All three keys must be present before either outcome is logged, though only TackleFail
        // is read here.
        if (!Info.ContainsKey("TackleFail") || !Info.ContainsKey("TackleLoserNum") || !Info.ContainsKey("TackleLoserTeam"))
            return;
        if (Info.GetBool("TackleFail"))
            Write(new FailedTackle(State));
        else if (IsSide(State.teamInPlay))
            Write(new TackleEvent(State, State.playerOnBall, State.teamInPlay));
    }
}
