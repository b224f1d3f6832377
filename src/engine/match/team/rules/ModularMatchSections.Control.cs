using static ME.PitchData.Dimensions.Pitch;

namespace ME;

/// <summary>Where to take the ball, and where the first touch sends it.</summary>
public static partial class ModularMatchSections
{
    private const float LaneRadius = 10;
    private const float NearTouchline = 24;
    private const float FastestTouch = 25;

    /// <summary>What a body leaves of a shot's speed when it throws the ball back, and how much more when it turns it.</summary>
    private const float LeftByBlock = 0.3f, LeftByGraze = 0.4f;

    /// <summary>Works in the attacking frame: the attacked goal is at x = 45.</summary>
    public static v3d findBestDribble_Qev(cPlayer player, ref float dribbleScore, bool creativity, float interval)
    {
        int direction = player.team.goalDirection;
        v3d position = v3d.pitchPos(direction, player.getPosition(interval));
        v3d forward = position.vx > 17 ? v3d.normalize(v3d.flattenZ(new v3d(HalfLength, 0, 0) - position)) : new v3d(1, 0, 0);
        if (position.vx < -9.5f)
        {
            dribbleScore = 0;
            return v3d.pitchPos(direction, forward);
        }

        Lane lane = LookAhead(player, position, interval);
        dribbleScore = 1;
        if (lane.Ahead == 0)
            return v3d.pitchPos(direction, forward);

        float turn = MathF.Abs(position.vy) > NearTouchline
            ? TurnAtTouchline(player, position, lane, ref dribbleScore)
            : TurnInfield(player, lane, ref dribbleScore);
        return v3d.pitchPos(direction, turn == 0 ? forward : v3d.rotateXY(forward, turn));
    }

    /// <summary>The opponents around a player, seen towards the goal; offsets grow to his +y side.</summary>
    private struct Lane
    {
        public int Near;
        public int Ahead;
        public int Close;
        public float MeanOffset;
        public bool IsOpen;

        /// <summary>What a blocked way leaves of the score.</summary>
        public readonly float Room => 1 - Near / 6f;
    }

    private static Lane LookAhead(cPlayer player, v3d position, float interval)
    {
        var lane = new Lane();
        float nearestPositive = 1000, nearestNegative = -1000, offsets = 0;
        foreach ((_, cPlayer opponent) in player.team.otherTeam.teamPos)
        {
            v3d there = v3d.pitchPos(player.team.goalDirection, opponent.getPosition(interval));
            if (v3d.distXY(there, position) >= LaneRadius || (opponent.isIndependent(0) && opponent.isOnGround(0)))
                continue;
            lane.Near++;
            float ahead = there.vx - position.vx;
            float offset = there.vy - position.vy;
            if (ahead <= 0)
                continue;

            lane.Ahead++;
            offsets += offset;
            if (ahead < 4)
                lane.Close++;
            if (offset >= 0)
                nearestPositive = MathF.Min(nearestPositive, offset);
            if (offset <= 0)
                nearestNegative = MathF.Max(nearestNegative, offset);
        }

        lane.MeanOffset = lane.Ahead == 0 ? 0 : offsets / lane.Ahead;
        lane.IsOpen = nearestPositive > 2 && nearestNegative < -2;
        return lane;
    }

    private static float TurnAtTouchline(cPlayer player, v3d position, Lane lane, ref float score)
    {
        score = lane.Room;
        if (lane.IsOpen)
        {
            float facing = cRot.clamp(player.rot.angle(0)) * player.team.goalDirection;
            if (facing > MathF.PI / 4 && facing < 3 * MathF.PI / 4)
                score *= 2;
            return 0;
        }

        if (MathF.Abs(lane.MeanOffset) < 0.25f)
            return TurnToFoot(player);

        float side = MathF.Sign(position.vy);
        if (lane.MeanOffset * side >= 0)
            return 0;

        float draw = soccerEngine.rand.Float();
        if (draw < 0.4f)
            return -side * v3d.halfPi;
        if (draw < 0.8f)
        {
            score /= 4;
            return MathF.PI;
        }

        score /= 2;
        return side * v3d.halfPi;
    }

    private static float TurnInfield(cPlayer player, Lane lane, ref float score)
    {
        if (lane.IsOpen)
            return 0;

        score = lane.Room;
        if (MathF.Abs(lane.MeanOffset) < 0.5f)
            return TurnToFoot(player);
        float turn = lane.Close > 0 ? v3d.halfPi : MathF.PI / 3;
        return lane.MeanOffset < 0 ? turn : -turn;
    }

    private static float TurnToFoot(cPlayer player) => player.preferredFoot == Foot.LEFT ? v3d.halfPi : -v3d.halfPi;

    public static cPlan? checkBallControl_Qev(cPlayer player, cDecisionResult decisionResult,
        cPlayer.cControlInfo? info, float interval)
    {
        if (info == null)
            return null;

        cDebugMatch.breakAt("Control");
        cMatch match = soccerEngine.match;
        v3d ballNow = match.ball.getPosition(0);
        v3d ballThen = match.ball.getPosition(interval);
        v3d touch = match.Inputs.GetPlayerInputAtTime<MatchInputDribble>(MatchInput.State.ReadyToAction,
            match.time, player, true, false) is { } input
            ? v3d.normalize(input.direction) * (1.5f * input.power)
            : v3d.normalize(player.findBestControl(interval).direction) * 4;

        if (info.myGoalDist < 25 && PointsAtOwnGoal(player.team.goalDirection, ballThen, touch))
            touch.vx = -touch.vx;
        touch = Shorten(Shorten(touch, FastestTouch), 1.2f * info.ballSpeed);

        bool keepsBall = match.teamVal == player.team.homeAway;
        if (!keepsBall)
            touch = MissTouch(player, touch, match.ball.getVelocity(interval), v3d.dist(ballNow, ballThen),
                interval, out keepsBall);
        if (match.nextEngineStateInfo?.GetBool("shotBlocked") == true)
            touch = TakePace(touch, match.ball.getVelocity(interval));

        var plan = new cPlan(subPlan.DEFLECTION);
        plan.actions.Add(new cActionDeflection
        {
            velocity = touch,
            delay = meConst.CONTROL_MIN_FOOT,
            height = info.height,
            ballPosY = ballThen.vz,
            forceKeepBall = keepsBall,
        });
        return plan;
    }

    private static bool PointsAtOwnGoal(int goalDirection, v3d ball, v3d touch)
    {
        v3d one = new v3d(-HalfLength * goalDirection, -4.5f * goalDirection, 0) - ball;
        v3d other = new v3d(-HalfLength * goalDirection, 4.5f * goalDirection, 0) - ball;
        return touch.vx * one.vy - one.vx * touch.vy > 0 && touch.vx * other.vy - other.vx * touch.vy < 0;
    }

    private static v3d Shorten(v3d vector, float length) =>
        v3d.length(vector) > length ? v3d.normalize(vector) * length : vector;

    private static v3d TakePace(v3d touch, v3d shot)
    {
        float goesOn = MathF.Max(v3d.dot(v3d.normalize(touch), v3d.normalize(shot)), 0);
        return Shorten(touch, (LeftByBlock + LeftByGraze * goesOn) * v3d.length(shot));
    }

    /// <summary>A fast ball that comes suddenly keeps some of its own way, the more the worse the player's control.</summary>
    private static v3d MissTouch(cPlayer player, v3d touch, v3d ballVelocity, float travelled, float interval, out bool keepsBall)
    {
        DeterministicRandom rand = soccerEngine.rand;
        float control = Math.Clamp(player.attributes.control.value, 0, 1);
        v3d incoming = v3d.flattenZ(ballVelocity);
        float speed = v3d.length(incoming);

        float timeEase = Math.Clamp((interval - 0.2f) / (0.6f - 0.2f * control), 0, 1);
        float speedEase = Math.Clamp((speed - 30) / (3 * control - 10), 0, 1);
        float travelEase = Math.Clamp((travelled - 2) / (8 - 3 * control), 0, 1);
        float planned = Math.Clamp(MathF.Max(speedEase * travelEase, timeEase), 0, 1);
        keepsBall = planned >= 1;

        float amount = rand.Float();
        int side = rand.Toss(0.5f);
        float lift = rand.Float();

        float turn = planned * v3d.SignedAngle(incoming, v3d.flattenZ(touch), new v3d(0, 0, 1));
        float error = (60 - 45 * planned) * meConst.DEG_TO_RAD * amount * side;
        v3d result = v3d.rotateXY(incoming, turn + error);
        float ownHeight = speed * (1.5f * lift - 0.5f);
        result.vz = ownHeight + planned * (touch.vz - ownHeight);
        return v3d.normalize(result) * (speed + (v3d.length(touch) - speed) * speedEase);
    }

    /// <summary>The second rule set chooses as the first does.</summary>
    public static v3d GetBestDribble_Quon(cPlayer player, ref float dribbleScore, bool creativity, float interval) =>
        findBestDribble_Qev(player, ref dribbleScore, creativity, interval);
}
