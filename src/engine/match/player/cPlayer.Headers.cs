using static ME.FormationData;

namespace ME;

/// <summary>Heading a high ball on, in place of bringing it down.</summary>
public partial class cPlayer
{
    private const float HeadingRange = 18;
    private const float HardestHeader = 25;

    /// <summary>At goal from near by, else to a team-mate or up the pitch. None when he lets the ball drop.</summary>
    public cPlan? makeControlHeaderPlan(float relSpeed, float interval)
    {
        bool isAskedTo = match.Inputs.GetAnyPlayerInputAtTime(MatchInput.State.ReadyToAction, match.time, this, false) != null;
        if (!isAskedTo && (!team.isBot || soccerEngine.rand.Float() >= 0.5f))
            return null;

        v3d ball = match.ball.getPosition(interval);
        cPlan plan = v3d.distXY(ball, AttackedGoal) < HeadingRange
            ? new cPlan(subPlan.SHOOT) { actions = { new cActionShoot { height = ControlHeight.HEAD } } }
            : new cPlan(subPlan.DEFLECTION) { actions = { HeaderTo(HeaderTarget(ball, relSpeed, interval), ball, interval) } };
        cDecisionResult result = onBallPlayerDecisions.results[(int)eOnBallDecisions.CONTROL];
        result.SetAsConsidered();
        Complete(result, plan, 1);
        return plan;
    }

    private v3d HeaderTarget(v3d ball, float relSpeed, float interval)
    {
        float offside = team.otherTeam.findOffsideLine(interval, 0);
        v3d best = ball + new v3d(10 * team.goalDirection, 0, 0);
        float bestScore = 0;
        foreach (cPlayer mate in team.GetPlayersInCircle(ball, Math.Clamp(relSpeed / 2, 12, 20), interval))
        {
            v3d point = mate.receiveBallPos(ball, KickSpeeds.place.min, KickSpeeds.place.max, interval);
            if (mate == this || v3d.dist(point, OwnGoal) < HeadingRange
                || mate.getPosition(interval).vx * team.goalDirection > offside)
                continue;

            float score = MathF.Min(NearestOpponentTo(mate), 10);
            if (mate.GetPlayerRole(false) is PlayerRoles.TARGET_MAN or PlayerRoles.BALL_PLAYING_DEF
                or PlayerRoles.DEEP_LYING_PLAYMAKER or PlayerRoles.PLAYMAKER or PlayerRoles.ADV_PLAYMAKER)
                score += 20;
            if (IsMidfielderHeldBack())
                score *= 0.8f;
            if (score > bestScore)
                (best, bestScore) = (point, score);
        }
        return v3d.flattenZ(best);
    }

    private bool IsMidfielderHeldBack() => type == formPlayerTypes.midfield
        && (Instructions.attmidfielders == 3 || (Instructions.attforwards == 1 && soccerEngine.rand.Float() > 0.5f));

    private cActionDeflection HeaderTo(v3d target, v3d ball, float interval)
    {
        DeterministicRandom rand = soccerEngine.rand;
        target += rand.randXY(Math.Clamp(v3d.distXY(ball, target) / 4, 2, 8));
        float elevation = v3d.degToRad(rand.minMax(5, 20));

        // The speed at which a throw from that height comes down at the target.
        float distance = v3d.distXY(ball, target);
        float rise = distance * Maths.Tan(elevation);
        float seconds = MathF.Sqrt(2 * (ball.vz + rise) / Gravity);
        v3d velocity = new v3d(target.vx - ball.vx, target.vy - ball.vy, rise) / seconds
            + getVelocity(interval) * (rand.Float() * (1 - attributes.aerialAbility.value));
        return new cActionDeflection
        {
            velocity = v3d.normScale(velocity, MathF.Min(v3d.length(velocity), HardestHeader)),
            delay = 0.495f,
            height = ControlHeight.HEAD,
            ballPosY = ball.vz,
        };
    }
}
