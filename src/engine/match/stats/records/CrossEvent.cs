namespace ME;

/// <summary>A pass from a wide channel into the box of the same end third.</summary>
public class CrossEvent : MatchEvent
{
    private readonly uint passerPosition;

    public int Passed { get; }
    public Vector3 PasserPosition => unpack(passerPosition);

    public CrossEvent(cState state, v3d from) : base(MatchEventType.Cross)
    {
        Time = state.time;
        PlayerOnBall = state.playerOnBall;
        Passed = state.prevPlayerOnBall;
        Team = state.teamInPlay;
        passerPosition = pack(from.toVector3(true));
        SetBallPosition(GetBallPos(state.nextStateTime));
        AddPlayerToNotRender(Team, PlayerOnBall);
        AddPlayerToNotRender(Team, Passed);
        countThird(Team);
    }

    /// <summary>The record of a pass that reached a team-mate: a cross if it was one.</summary>
    public static MatchEvent InitEvent(cState state) =>
        IsCrossEvent(state, out v3d from) ? new CrossEvent(state, from) : new PassEvent(state, state.prevPlayerOnBall);

    private static bool IsCrossEvent(cState state, out v3d from)
    {
        from = v3d.zero;
        cNewRun? receiver = runOf(state, state.teamInPlay, state.playerOnBall);
        cNewRun? passer = runOf(state, state.teamInPlay, state.prevPlayerOnBall);
        if (receiver == null || passer == null)
            return false;
        ESI info = state.engineStateInfo;
        from = info.ContainsKey("PassStart") ? info.GetVec("PassStart") : passer.positionAbs(state.prevStateTime);
        return from.vx != v3d.NULL
            && leadsIntoBox(from.toVector3(true), receiver.positionAbs(state.time).toVector3(true),
                match.teams[state.teamInPlay].goalDirection);
    }

    public static bool leadsIntoBox(Vector3 from, Vector3 to, int goalDirection) =>
        ArePositionsInSameEndThird(from, to) && ArePositionsInCorrectSegments(from, to)
            && PitchAreaCalculator.IsPointInPenaltyAreaOrGoalArea(to, goalDirection);

    private static bool ArePositionsInSameEndThird(Vector3 pos1, Vector3 pos2) =>
        PitchAreaCalculator.GetPitchThird(pos1) is 1 or 3
            && PitchAreaCalculator.GetPitchThird(pos1) == PitchAreaCalculator.GetPitchThird(pos2);

    private static bool ArePositionsInCorrectSegments(Vector3 pos1, Vector3 pos2) =>
        PitchAreaCalculator.GetPitchSegment(pos1) != 2 && PitchAreaCalculator.GetPitchSegment(pos2) == 2;

    public static bool CanCrossBeChecked(int playerOnBall, int playerPassing, TeamID team) =>
        match.teams[team].players.ContainsKey(playerOnBall) && match.teams[team].players.ContainsKey(playerPassing);

    public static bool IsEventCrossEvent(int playerOnBall, int playerPassing, TeamID team, float time)
    {
        PlayerDictionary players = match.teams[team].players;
        if (CanCrossBeChecked(playerOnBall, playerPassing, team))
            return leadsIntoBox(players[playerPassing].GetPositionAbs(time).toVector3(true),
                players[playerOnBall].GetPositionAbs(time).toVector3(true), match.teams[team].goalDirection);
        string missing = (players.ContainsKey(playerPassing) ? "" : "PLAYER PASSING WAS NULL")
            + (players.ContainsKey(playerOnBall) ? "" : "PLAYER PASSED TO WAS NULL");
        Debug.LogError(FormattableString.Invariant($"No cross can be told at {time}: {SeController.instance?.time} {missing}"));
        return false;
    }

    /// <summary>Decides a record that is not counted yet by where the two players stood.</summary>
    public void CheckIfCross()
    {
        if (!CanCrossBeChecked(PlayerOnBall, Passed, Team))
            return;
        if (IsEventCrossEvent(PlayerOnBall, Passed, Team, Time))
            MatchEventManager.Instance.AddEventStats(this);
        else
            MatchEventManager.Instance.RemoveEvent(this);
    }
}
