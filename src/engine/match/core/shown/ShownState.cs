namespace ME;

/// <summary>
/// A state that is being shown, and so can no longer be undone. Its facts are told to the result (<see cref="StateCount"/>),
/// to the log of events (<see cref="StateLog"/>) and to the interface (<see cref="StateNews"/>).
/// </summary>
internal abstract class ShownState(cMatch match, cState state)
{
    protected readonly cMatch Match = match;
    protected readonly cState State = state;
    protected readonly ESI Info = state.engineStateInfo;

    protected int Code => State.engineStateVal;

    /// <summary>The side that attacks the end in which the ball lies.</summary>
    protected TeamID Attackers => BallPlace.vx * State.teams[TeamID.HOME].goalDirection < 0f ? TeamID.AWAY : TeamID.HOME;

    protected v3d BallPlace => Match.ball.getPositionAbs(State.time);

    /// <summary>The shot of a goal that goes in off the keeper or a post was decided there.</summary>
    protected bool IsShotCounted
    {
        get
        {
            for (int i = Match.liveStateIndex - 1; i > 0 && IsRebound(Match.stateHistory[i].engineStateVal); i--)
                if (Match.stateHistory[i].EndsShot)
                    return true;
            return false;
        }
    }

    public static bool IsSide(TeamID side) => side is TeamID.HOME or TeamID.AWAY;

    /// <summary>Who scored for which side, decided once.</summary>
    protected CreditedGoal? CreditGoal()
    {
        if (State.goal != null || Info.Get<cPlayerID[]>("players") is not { } players)
            return State.goal;
        TeamID side = Attackers;
        (cPlayerID scorer, cPlayerID second) = (players[0], players[1]);
        var nobody = new cPlayerID(0, TeamID.UNDEFINED);
        int type = Info.GetInt("shotInfo");
        State.goal =
            scorer.team == side ? new CreditedGoal(side, scorer, second, type)
            : second.team == side ? new CreditedGoal(side, second, nobody, type)
            // Whoever left his keeper no choice has scored it.
            : Match.isKeeper(scorer.team, scorer.playerNum) && IsSide(second.team) && second.playerNum > 0
                ? new CreditedGoal(side, second, nobody, (int)goalTypes.OWN_GOAL)
            : new CreditedGoal(side, scorer, second, (int)goalTypes.OWN_GOAL);
        Info.Set("players", new[] { State.goal.scorer, State.goal.assister });
        Info.Set("goalType", State.goal.goalType);
        return State.goal;
    }

    private static bool IsRebound(int code) =>
        code is engineStates.KEEPER_MAKING_SAVE or engineStates.HITTING_POST or engineStates.FREE_BALL;
}
