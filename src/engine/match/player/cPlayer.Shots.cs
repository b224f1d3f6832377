/*
 * Judges whether a shot is worth taking and holds the rules for how the ball can be struck.
 * getShotScore picks type and foot, makes sure that there is time for a touch or a first-time
 * strike, lets CheckShoot rate the chance, and stores a plan whose score is offered to the plan
 * data. CheckShoot multiplies factors for distance, goal angle, range and the state of the match,
 * and combines them with what GoalVisibility finds. The remaining methods answer single questions
 * about height, foot, range and launch angle.
 */
using static ME.PitchData.Dimensions.Pitch;
using shotTypes = ME.cSoccerEngine.shotTypes;

namespace ME;

/// <summary>Whether a shot is worth it.</summary>
public partial class cPlayer
{
    /// <summary>A ball higher than this can't be struck far.</summary>
    internal const float TooHighToKickLong = 1.25f;

    private const string NoShotPossible = "Failed on pre-kick setup: ";

    /// <summary>By distance to the goal.</summary>
    private static readonly float[] shotScoreBooster = [0, 4, 5, 3, 12, 2.5f, 18, 1, 30, 1];

    /// <summary>
    /// Shared by all players to save allocations. Its content holds only from the Clear in
    /// GoalVisibility to the end of that call, so scoring must run for one player at a time.
    /// </summary>
    [OutlivesMatch] private static readonly List<v3d> shotBlockers = new(11);

    public void getShotScore(cDecisionResult decisionResult, int specialShotType, cPlanData planData,
        cControlInfo? controlInfo, float interceptTime, float interval)
    {
        // Leaves without recording a rejection, since the team's orders rule out a shot before it
        // is weighed.
        if (team.PlayersCanOnlyDribble || team.ForcePlayerToAttack)
            return;

        float controlTotal = getKickControlTotal(controlInfo, interval);
        shotTypes shotType = selectShotType(interval);
        Foot foot = shootChooseFoot(getPosition(interval), AttackedGoal, interval);
        cActionControl? touch = null;
        float delay = 0;
        // Of these four, selectShotType returns only KICK; volleys and headers take the other
        // branch, which has no controlling touch.
        if (shotType is shotTypes.KICK or shotTypes.PLACED or shotTypes.DRIVE or shotTypes.CHIP)
        {
            // Without any control needed, touch stays null and delay 0, so the ball is struck as
            // it comes.
            if (controlTotal > 0)
            {
                touch = handleKickControl(cAction.Type.NONE, AttackedGoal, controlInfo, controlTotal, interval, foot, null);
                delay = getControlInterceptTime(touch, 1f / 30, interval);
            }
        }
        else if (!CanShootFirstTime(interval))
        {
            // A negative delay means no shot, the same sign that a touch gives when its intercept
            // time is below zero.
            delay = -1;
        }
        if (delay < 0)
        {
            decisionResult.Reject(NoShotPossible);
            return;
        }

        cDebugMatch.breakAt("Shoot");
        // Rated for the moment after the touch: with an interval of 0.5 and a delay of 0.3, the
        // ball is taken where it will be in 0.8 seconds.
        float score = CheckShoot(specialShotType, cDecisionData.Begin(decisionResult), shotType, delay + interval);
        var plan = new cPlan(subPlan.SHOOT);
        // The touch has to come before the shot in the list of actions.
        if (touch != null)
            plan.actions.Add(touch);
        plan.actions.Add(new cActionShoot { foot = foot, goalDirection = team.goalDirection });
        Complete(decisionResult, plan, score);
        // A score equal to the highest is not rejected. The offer below is made in either case.
        if (score < planData.highScore)
            decisionResult.Reject("Higher score already found");
        planData.Offer(score, cPlanData.eHighestScorer.SHOOT);
    }

    /// <summary>
    /// From the size of the goal as seen from the ball, the shooter's range, the score of the match and who stands in between.
    /// </summary>
    public float CheckShoot(int specialType, cDecisionData? decisionData, shotTypes shotType, float interval)
    {
        v3d ball = match.ball.getPosition(interval);
        v3d toGoal = AttackedGoal - ball;
        float distance = v3d.length(toGoal);
        decisionData?.shootData = new cShootDecisionData { shotType = (int)shotType, distToGoal = distance };
        // A ball that is too high even for a diving header is worth nothing from beyond 15 m. This
        // leaves before the aim is drawn, but after shootData is filled.
        if (ball.vz > cMatchSetup.aiDefines["maxHeightDivingHeader"] && distance > 15)
            return 0;

        int forward = team.goalDirection;
        v3d oneSide = new v3d(HalfLength * forward, p3d.postY * forward, 0) - ball;
        v3d otherSide = new v3d(HalfLength * forward, -p3d.postY * forward, 0) - ball;
        // The angle between the posts as seen from the ball. Both posts are mirrored with the
        // direction of play, which keeps the angle positive at either end while the ball is in
        // front of the goal line.
        float width = Maths.Atan2(otherSide.vx, otherSide.vy) - Maths.Atan2(oneSide.vx, oneSide.vy);
        // Behind the goal line the angle turns negative, and a negative base with this exponent
        // would give NaN, hence the floor of 0.
        float mouth = Maths.Pow(MathF.Max(0, width * Maths.Atan2(p3d.crossbarZ, distance) * 17), 1.35f);
        float longShots = 7 * Math.Clamp(attributes.longshots.value, 0, 1);
        // Full value up to 15 m plus the long-shot bonus, nothing 18 m beyond that. At a skill of
        // 0.5 it is 1 up to 18.5 m, about 0.44 at 27.5 m and 0 from 36.5 m.
        float range = Maths.Pow(1 - Math.Clamp((distance - 15 - longShots) / 18, 0, 1), 1.2f);
        float worth = cGameutil.scoreFromArray(distance, shotScoreBooster) * mouth * range
            * cMatchSetup.MODDED_SHOOT_WEIGHT.value * ShotHunger();
        float visible = GoalVisibility(ball, distance, interval);
        // The aim is not used here, but its draws belong to the decision.
        GetShotAim(forward, toGoal, distance, shotType, interval);
        return visible == 1 ? 10000 : worth * ((1 - visible) * 0.75f + 0.25f);
    }

    /// <summary>
    /// Tests the bands from the ground up, each limit included, so the three height limits must
    /// rise in this order. Whatever is higher than the last one is a HEADER.
    /// </summary>
    public shotTypes selectShotType(float interval)
    {
        float height = match.ball.getPosition(interval).vz;
        if (height <= cMatchSetup.aiDefines["maxHeightKick"])
            return shotTypes.KICK;
        if (height <= cMatchSetup.aiDefines["maxHeightVolley"])
            return shotTypes.VOLLEY;
        return height <= cMatchSetup.aiDefines["maxHeightDivingHeader"] ? shotTypes.DIVING_HEADER : shotTypes.HEADER;
    }

    public Foot shootChooseFoot(v3d ballPos, v3d kickTarget, float interval)
    {
        // 64 is 8 m squared. The distance is taken from the match ball at this interval, while
        // ballPos only goes on to chooseFoot.
        bool anyFoot = preferredFoot == Foot.BOTH || v3d.distSquaredXY(match.ball.getPosition(interval), kickTarget) < 64;
        return anyFoot ? chooseFoot(cAction.Type.SHOOT, ballPos, kickTarget, interval) : preferredFoot;
    }

    /// <summary>
    /// Between a ball at his feet and one that leaves him time to prepare, there is no time to strike it. With his back to
    /// the goal he can only head it there.
    /// </summary>
    public bool CanShootFirstTime(float interval)
    {
        const float headingHeight = 1.2f;
        // Exactly 0 is a ball at his feet and passes; anything above 0 up to 0.25 seconds fails,
        // whatever the height or the angle.
        if (interval <= 0.25f)
            return interval == 0;
        float turn = cRot.clamp(cRot.vectorToAngle(getPosition(interval), AttackedGoal) - rot.angle(interval));
        return match.ball.getPosition(interval).vz >= headingHeight || MathF.Abs(turn) < meConst.KickArc[0];
    }

    /// <param name="vPos">Where the ball or the player is.</param>
    /// <param name="vGoal">From there to the goal.</param>
    public bool inShootingRange(v3d vPos, v3d vGoal)
    {
        // Signs are dropped from the way to the goal, so the same limits serve both ends and both
        // wings.
        Dictionary<string, float> limits = cMatchSetup.aiDefines;
        float along = MathF.Abs(vGoal.vx);
        float across = MathF.Abs(vGoal.vy);
        if (along <= limits["narrowShotDist"] && across > limits["narrowShotAllowedWidth"])
            return false;
        // This close to the goal line the ball must be level with the goal mouth, as the angle
        // from outside the posts is too narrow.
        if (along <= limits["neverShootNarrowDist"] && across > p3d.postY)
            return false;
        // Only the height of vPos decides between header and kick limits, so a position on the
        // ground is measured as a kick.
        bool header = vPos.vz > limits["maxHeightVolley"];
        return v3d.length(vGoal) <= limits[header ? "maxHeaderDist" : "maxShotDist"]
            && across <= limits[header ? "maxHeaderWidth" : "maxShotWidth"];
    }

    /// <summary>From how far he thinks of a shot at all.</summary>
    internal float ShootingRange(float ballHeight)
    {
        // Between 33 m and 40 m by skill, and half of that, 16.5 m to 20 m, for a ball above the
        // height limit.
        float range = 33 + 7 * Math.Clamp(attributes.longshots.value, 0, 1);
        return ballHeight > TooHighToKickLong ? range / 2 : range;
    }

    public bool inControl() => match.prevAction is actions.DRIBBLE or actions.CONTROL;

    /// <summary>The launch angle in radians.</summary>
    public float getShotAngle(float distToGoal, v3d shotVec)
    {
        // Near the goal the angle follows the aim itself. From 15 m on it rises with distance up
        // to 30 degrees: at 30 m with a vz of 2 it is 15 / 40 of that, or 11.25 degrees.
        if (distToGoal < 15)
            return Math.Clamp(Maths.Atan2(shotVec.vz, v3d.getLengthXY(shotVec)), 0.01f, 0.55f);
        return MathF.Min((distToGoal - 15) / (45 - 2.5f * shotVec.vz) * (MathF.PI / 6), MathF.PI / 6);
    }

    /// <summary>A side that leads by much shoots less.</summary>
    private float ShotHunger() => team.getGoalDifference() switch { 2 => 0.9f, 3 => 0.7f, 4 => 0.5f, >= 5 => 0.3f, _ => 1 };

    private float GoalVisibility(v3d ball, float distance, float interval)
    {
        // The circle is centred halfway to the goal, but its radius is the whole distance plus the
        // goal's width, so it reaches past both the ball and the goal.
        shotBlockers.Clear();
        foreach (cPlayer opponent in team.otherTeam.GetPlayersInCircle(v3d.Lerp(ball, AttackedGoal, 0.5f),
            distance + 2 * p3d.postY, interval))
            shotBlockers.Add(opponent.getPosition(interval));
        // Narrows from 90 degrees at the goal to 22.5 degrees at 16.5 m and beyond; at 8.25 m it
        // is 56.25 degrees.
        float cone = (90 - Math.Clamp(distance / 16.5f, 0, 1) * 67.5f) * Degree;
        return cGameutil.GetDistinationVisibility(ball, AttackedGoal, shotBlockers, cone, interval);
    }
}
