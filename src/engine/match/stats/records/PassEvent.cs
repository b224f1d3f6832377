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
        PassType = classify(PositionPassedFrom, BallPosition);
        countThird(Team);
    }

    private PassType classify(Vector3 from, Vector3 to)
    {
        float length = Vector3.Distance(from, to);
        if (length < ShortPassMaxDist)
            return PassType.Short;
        if (isThrough(from, to))
            return PassType.Through;
        return length >= LongPassMinDist ? PassType.Long : PassType.Normal;
    }

    /// <summary>A ball forward between two defenders.</summary>
    private bool isThrough(Vector3 from, Vector3 to)
    {
        (int left, int right) = (0, 0);
        foreach ((_, cPlayer defender) in match.teams[other(Team)].players)
        {
            if (defender.type != formPlayerTypes.defender)
                continue;
            Vector3 position = defender.GetPositionAbs(Time).toVector3(true);
            if (Vector3.Dot(to - from, position - from) <= 0f || Vector3.Dot(from - to, position - to) <= 0f)
                continue;
            float side = (to.X - from.X) * (position.Z - from.Z) - (to.Z - from.Z) * (position.X - from.X);
            if (side > 0f)
                left++;
            else if (side < 0f)
                right++;
        }
        int direction = match.teams[Team].goalDirection;
        return left > 0 && right > 0
            && PitchAreaCalculator.GetDistanceToOppositionGoal(to,
                direction) < PitchAreaCalculator.GetDistanceToOppositionGoal(from, direction);
    }
}
