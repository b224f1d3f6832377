namespace ME;

/// <summary>Keeping the ball: shielding it, or dribbling past a man who closes in.</summary>
public partial class cPlayer
{
    public bool standOff;

    public bool StandOff { get => standOff; set => standOff = value; }

    public cPlayResult holdBall(cActionHoldBall action)
    {
        cBall ball = match.ball;
        match.lastHoldPos = action.pos;

        moveAndRotate(action.pos, cSoccerEngine.runTypes.SPEED, 0);
        float time = MathF.Max(action.time, 0.1f);
        v3d from = ball.getPosition(0);
        float speed = MathF.Max(0.1f, v3d.dist(from, action.pos) * 1.25f / (1 - Maths.Exp(-1.25f * time)));
        p3d push = calcKick(action.pos, new cRange(speed, speed), v3d.zero, from, 0, 0.5f, 0.5f, true, 0);
        ball.kick(push);
        if (v3d.length(ball.getVelocity(time)) < 1)
            time += soccerEngine.rand.Float() + 0.5f;
        if (!SeController.instance.debugFormationsFromOppositionPositions && action.block?.player is { } blocker)
        {
            blocker.move(action.pos, cSoccerEngine.runTypes.SPEED, blocker.maxSpeed(false));
            time = MathF.Max(0.1f, MathF.Min(time, blocker.getRunStateInterval() - 0.2f));
        }

        push.genPoints(ball, time, 1f / 15, false);
        return p3d.collidePoints(ball.posList, ball, ball.posListLength, true, 1f / 15, 0) is { } crossing
            ? DeadBall(crossing, actions.HOLD_BALL)
            : KeepsBall(time, actions.HOLD_BALL);
    }

    /// <summary>Towards the goal, but to one side of the man in the way.</summary>
    public cPlayResult? standoff(cActionStandoff action)
    {
        v3d ahead = v3d.normalize(AttackedGoal - getPosition(0));
        v3d aside = new v3d(-ahead.vy, ahead.vx, 0) * soccerEngine.rand.Toss(0.5f);
        cPlayResult? result = dribble(new cActionDribble(v3d.normalize(aside + ahead * 1.75f)) { standoff = true });
        if (action.standoff)
            team.holdUpCount++;
        return result;
    }
}
