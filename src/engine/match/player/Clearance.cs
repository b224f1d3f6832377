using static ME.cPlayer;

namespace ME;

/// <summary>A kick that gets the ball away: in haste out towards a corner flag, or calmly up the pitch.</summary>
internal sealed class Clearance(cPlayer kicker, float interval)
{
    private const float Degree = meConst.DEG_TO_RAD, NearOwnSpot = 20;

    private static readonly float[] launchAngles = [65 * Degree, 15 * Degree];

    private readonly cTeam team = kicker.team;
    private readonly DeterministicRandom rand = kicker.soccerEngine.rand;

    /// <summary>Which way the kick to a flag went.</summary>
    public cPlanData.eHighestScorer Side { get; private set; }

    /// <summary>Towards a flag of his own half, if he faces that way.</summary>
    public cActionLongball? ToFlag()
    {
        v3d right = v3d.pitchPos(team.goalDirection, new v3d(-40, -40, 0));
        v3d left = v3d.pitchPos(team.goalDirection, new v3d(-40, 40, 0));
        bool mayGoRight = Faces(right, 60 * Degree), mayGoLeft = Faces(left, 60 * Degree);
        bool facesRight = MathF.Abs(cRot.pitchAngle(kicker.rot.angle(0), team.goalDirection)) <= 90 * Degree;
        bool goesRight = mayGoRight && (!mayGoLeft || facesRight);
        Side = goesRight ? cPlanData.eHighestScorer.CLEARANCE_1 : cPlanData.eHighestScorer.CLEARANCE_2;
        if (!mayGoRight && !mayGoLeft)
            return null;
        v3d target = goesRight ? right : left;
        float along = 10 * rand.Float();
        float across = 10 * rand.Float();
        return KickTo(target + new v3d(along * team.goalDirection, across * -MathF.Sign(target.vy), 0));
    }

    /// <summary>With the next touch, whichever way he faces.</summary>
    public cActionLongball Forward() => KickTo(Ahead(cRot.getKickArc(15 * Degree, team.goalDirection), 10, 7));

    public cPlan? Upfield(cControlInfo? controlInfo, float interceptTime)
    {
        float[] arc = cRot.turnDistArc(kicker.rot.angle(interval), kicker.rot.angvel(interval),
            MathF.Max(0, interceptTime - 0.1f), TurnRate, TurnAcceleration);
        if (!cRot.arcIntersection(arc, cRot.getKickArc(45 * Degree, team.goalDirection)))
            return null;
        // Straighter still, if his turn allows it.
        cRot.arcIntersection(arc, cRot.getKickArc(15 * Degree, team.goalDirection));
        v3d target = Ahead(arc, 30, 15);
        v3d ownSpot = new(-34 * team.goalDirection, 0, 0);
        float fromSpot = v3d.dist(target, ownSpot);
        if (fromSpot < NearOwnSpot || fromSpot < v3d.dist(kicker.getPosition(interval), ownSpot)
            || SetUp(target, controlInfo) is not { } setup)
            return null;
        cPlan plan = setup.Plan(subPlan.LONG_BALL);
        plan.debugSelectedAction = "Normal Clearance";
        cActionLongball kick = KickTo(target);
        kick.pruneUp = TeamID.BOTH;
        kick.playerKickPos = KickPosition(setup.turn);
        kick.foot = setup.Foot;
        plan.actions.Add(kick);
        return plan;
    }

    public cActionLongball KickTo(v3d target) => new(target, GetErrorRadius(kicker.attributes.longPassing.value, 1))
    {
        curl = kicker.getCrossCurl(target, 0),
        clearance = true,
    };

    private bool Faces(v3d target, float arc) =>
        MathF.Abs(cRot.clamp(cRot.vectorToAngle(kicker.match.ball.getPosition(0), target) - kicker.rot.angle(0))) <= arc;

    /// <summary>A point that he can turn to, most likely in the middle of the arc.</summary>
    private v3d Ahead(float[] arc, float distance, float spread)
    {
        float heading = arc[0] + (rand.bellCurve(4) + 0.5f) * cRot.clamp(arc[1] - arc[0]);
        return kicker.match.ball.getPosition(interval) + cRot.angleToVector(heading) * (distance + spread * rand.Float());
    }

    /// <summary>None when the ball or his feet don't allow it.</summary>
    private KickSetup? SetUp(v3d target, cControlInfo? controlInfo)
    {
        var setup = new KickSetup();
        float controlTotal = kicker.getKickControlTotal(controlInfo, interval);
        if (controlTotal > 0)
        {
            setup.control = kicker.handleKickControl(
                cAction.Type.LONG_BALL, target, controlInfo, controlTotal, interval, Foot.BOTH, null);
            return kicker.getControlInterceptTime(setup.control, 1f / 30, interval) < 0 ? null : setup;
        }
        setup.turn = kicker.chooseFootAndTurn(
            cAction.Type.LONG_BALL, kicker.match.ball.getPosition(interval), target, launchAngles, interval);
        return setup.turn.turn is { success: true } ? setup : null;
    }
}
