using static ME.PitchData.Dimensions.Pitch;

namespace ME;

/// <summary>What a single player decides or notes at a dead ball.</summary>
public partial class cPlayer
{
    /// <summary>The computer's free kick.</summary>
    public cPlayResult? AIPerformsFreeKick(cTeam.freeKickTypes type, ESI? options)
    {
        v3d ball = match.ball.getPosition(0);
        bool nearGoal = MathF.Abs(ball.vy) <= 20 && ball.vx * team.goalDirection >= 22.5f;
        if (nearGoal && type == cTeam.freeKickTypes.WIDE)
            return CrossFreeKick(ball);
        if (nearGoal && type == cTeam.freeKickTypes.DIRECT)
        {
            return shoot(new cActionShoot
            {
                goalDirection = team.goalDirection,
                ignorePlayers = options?.Get<List<int>>("ignorePlayers") ?? [],
                specialType = cSoccerEngine.specialShotTypes.FREE_KICK,
                foot = spotKickFoot,
                IsSetPiece = true,
            });
        }

        cPlan plan = selectFreekickAction((int)cSoccerEngine.specialShotTypes.FREE_KICK);
        if (plan.intent == subPlan.LONG_BALL && plan.findLastActionOfType(cAction.Type.LONG_BALL) is cActionLongball longKick)
            return FreeLongBall(longKick, ball);
        cActionPass shortKick = plan.intent == subPlan.PASS && plan.findLastActionOfType(cAction.Type.PASS) is cActionPass planned
            ? planned
            : PassToNearest();
        shortKick.freeKick = true;
        shortKick.IsSetPiece = true;
        return pass(shortKick, true);
    }

    public cPlan selectFreekickAction(int specialShotType)
    {
        match.prevActionTemp = match.prevAction;
        match.prevEngineStateTemp = match.prevEngineState;
        match.engineStateInfoTemp = match.engineStateInfo;

        playerDecisions = onBallPlayerDecisions;
        playerDecisions.Reset();
        prevDecisionSet = eDecisionSet.ON_BALL;
        playerDecisions.decisionTime = match.time;

        var planData = new cPlanData();
        cDecisionResult passing = playerDecisions.results[(int)eOnBallDecisions.PASS_FORWARDS];
        if (match.ball.getPosition(0).vx * team.goalDirection < 5 || soccerEngine.rand.Float() < 0.2f)
            getBestPassScore(passing, planData, null, true, specialShotType, 100, 0);
        else
            passing.Reject("No passes allowed beyond 5m into the opposition half, further than this, it failed a 20% dice roll");
        getCrossScore(playerDecisions.results[(int)eOnBallDecisions.CROSS], specialShotType, planData, null, 100, 0);
        getLongBallScore(playerDecisions.results[(int)eOnBallDecisions.LONG_BALL], specialShotType, planData, null, 100, 0);

        cDecisionResult best = playerDecisions.GetHighestScoringResult(3 - 3 * attributes.concentration.value);
        if (best is { type: >= 0, plan: not null, scoreData.score: > 0 })
        {
            playerDecisions.bestDecisionIndex = best.type;
            return best.plan;
        }
        float worth = 1;
        return new cPlan(subPlan.DRIBBLE) { actions = { new cActionDribble(findBestDribble(ref worth, false, 0)) } };
    }

    public cShotAimRes selectFreekickAim(v3d ballPos, int goalDirection)
    {
        DeterministicRandom rand = soccerEngine.rand;
        float boost = team.isBot ? match.m_botAI.CurrentProfile.ShotTargetBoost : 0;
        float widest = 3 - boost;
        float closest = 1.4f - boost;
        int side = rand.Toss(0.5f);
        var aim = new v3d(HalfLength * goalDirection, side * 3.51f, 1.5f + 0.94f * rand.Float());
        float power = rand.bellCurve(4) + 0.5f;
        float radius = (closest + (widest - closest) * (1 - attributes.freekicks.value)) * rand.Float();
        v3d error = rand.randXY(radius);
        cRange drive = KickSpeeds.drive;
        return new cShotAimRes
        {
            shotType = cSoccerEngine.shotTypes.DRIVE,
            aimPos = aim,
            pos = aim + new v3d(0, error.vx, error.vy),
            errorH = error.vx,
            errorV = error.vy,
            speed = drive.min + power * (drive.max - drive.min),
        };
    }

    /// <summary>The nearest team-mate whom a throw reaches, or none.</summary>
    public cPlayerPos? getBestThrowScore()
    {
        v3d from = getPosition(0);
        cRange range = KickSpeeds.place;
        cPlayerPos? best = null;
        float shortest = 1000;
        foreach (cPlayer receiver in team.GetPlayersInCircle(from, 25, 0))
        {
            if (receiver == this || !soccerEngine.isOnPitch(receiver.getPosition(0), 0))
                continue;
            v3d meeting = receiver.receiveBallPos(from, range.min, range.max, 0);
            float distance = v3d.dist(meeting, from);
            if (distance < 3 || distance >= shortest)
                continue;
            p3d flight = calcKickFromAngle(LoftFor(distance), from, meeting, v3d.zero, Gravity, 0);
            if (receiver.interceptPointGenSingle(flight, 1f / 30, 0, false, 0, 0) is not { hit: true } thrown)
                continue;
            if (team.otherTeam.checkInterception(thrown.ballPoints, thrown.idxList, 1f / 30,
                thrown.idxList.Count - 1, 0.05f, 0, null).index >= 0)
                continue;
            shortest = distance;
            best = new cPlayerPos(receiver, meeting);
        }
        // He let go of it for each throw that was weighed.
        match.ball.player = this;
        return best;
    }

    /// <summary>The state that follows when the ball's flight ends at a boundary or a post, with its record inside.</summary>
    public ESI createDeadBallEngineStateInfo(cCollisionInfo collInfo) => new FlightEnd(this, collInfo).Describe();

    public void lineUpForKick(v3d playerPos, float interval)
    {
        if (playerPos.vx != v3d.NULL)
            moveToTime(playerPos, interval);
    }

    public FormationData.TacticalPos GetTacticalPos()
    {
        if (teamPos is < 1 or > 11)
            return FormationData.TacticalPos.UNKNOWN;
        int formation = team.currentStateTactics?.inst.formationid ?? team.formationID;
        int[] place = MatchdayData.instance.FormationPosHandler.Execute(new DelegateStructs.FormationPos(formation, teamPos - 1));
        return FormationData.GetTacticalPosFromPosition(place);
    }

    public float ratePlayerForRole(string role)
    {
        if (role != "aerial")
            return 0.5f;
        return (2 * attributes.aerialAbility.value + attributes.strength.value
            + 4 * cGameutil.limitRange(attributes.height, 1.5f, 2, 0, 1)) / 7;
    }

    /// <summary>15 degrees for a near target, 30 for a far one.</summary>
    private static float LoftFor(float distance) =>
        Math.Clamp((distance - 15) / 40 * (MathF.PI / 6), MathF.PI / 12, MathF.PI / 6);

    private cPlayResult CrossFreeKick(v3d ball)
    {
        v3d target = match.GetButtonCrossPosition(this, 0.2f + 0.5f * soccerEngine.rand.Float(), 0);
        if (crossBall(target, null, 0)?.findLastActionOfType(cAction.Type.LONG_BALL) is cActionLongball cross)
            return FreeLongBall(cross, ball);
        cActionPass instead = PassToNearest();
        instead.IsSetPiece = true;
        return pass(instead, true);
    }

    private cPlayResult FreeLongBall(cActionLongball kick, v3d ball)
    {
        kick.foot = chooseFoot(cAction.Type.LONG_BALL, ball, kick.passPos, 0);
        return longBall(kick);
    }

    private cActionPass PassToNearest()
    {
        cPlayer? nearest = team.getClosePlayer2(getPosition(0), 0, [playerNum]).player;
        return new cActionPass(nearest, v3d.vNull, KickSpeeds.place, Foot.RIGHT);
    }
}
