namespace ME;

public class PassEvent : MatchEvent
{
    private const float ShortPassMaxDist = 12f, LongPassMinDist = 40f;

    protected uint passedFromPosition;

    public int PassedBall { get; protected set; } = -1;
    public PassType PassType { get; }
    public Vector3 PositionPassedFrom => unpack(passedFromPosition);

    protected PassEvent(MatchEventType type) : base(type) { }

    public PassEvent(cState state, int playerPassing) : base(MatchEventType.Pass)
    {
        PassedBall = playerPassing;
        PlayerOnBall = state.playerOnBall;
        Team = state.teamInPlay;
        Time = state.time;
        passedFromPosition = pack(GetBallPos(state.prevStateTime));
        SetBallPosition(GetBallPos(state.nextStateTime));
        AddPlayerToNotRender(Team, playerPassing);
        AddPlayerToNotRender(Team, PlayerOnBall);
        PassType = CalculatePassType(PositionPassedFrom, BallPosition);
        countThird(Team);
    }

    private PassType CalculatePassType(Vector3 from, Vector3 to)
    {
        float length = Vector3.Distance(from, to);
        if (length < ShortPassMaxDist)
            return PassType.Short;
        if (IsPassAThroughPass(from, to))
            return PassType.Through;
        return length >= LongPassMinDist ? PassType.Long : PassType.Normal;
    }

    /// <summary>A ball forward between two defenders.</summary>
    private bool IsPassAThroughPass(Vector3 from, Vector3 to)
    {
        float[] sides =
        [
            .. GrabAllDefenderPositions().Where(position => IsPositionInRangeOfPass(from, to, position))
                .Select(position => getSideOfLine(from, to, position)),
        ];
        int direction = match.teams[Team].goalDirection;
        return sides.Any(static side => side > 0f) && sides.Any(static side => side < 0f)
            && PitchAreaCalculator.GetDistanceToOppositionGoal(to, direction)
            < PitchAreaCalculator.GetDistanceToOppositionGoal(from, direction);
    }

    private IEnumerable<Vector3> GrabAllDefenderPositions() =>
        from entry in match.teams[other(Team)].players
        where entry.Value.type == formPlayerTypes.defender
        select entry.Value.GetPositionAbs(Time).toVector3(true);

    public static bool IsPositionInRangeOfPass(Vector3 startOfLine, Vector3 endOfLine, Vector3 pointToCheck) =>
        Vector3.Dot(endOfLine - startOfLine, pointToCheck - startOfLine) > 0f
            && Vector3.Dot(startOfLine - endOfLine, pointToCheck - endOfLine) > 0f;

    /// <summary>Above 0 on one side, below 0 on the other.</summary>
    public static float getSideOfLine(Vector3 startOfLine, Vector3 endOfLine, Vector3 point) =>
        (endOfLine.X - startOfLine.X) * (point.Z - startOfLine.Z) - (endOfLine.Z - startOfLine.Z) * (point.X - startOfLine.X);
}
