namespace ME;

/// <summary>
/// Turns what a player means to do with the ball into a flight. None of these kicks the ball, but whoever holds it lets go,
/// even if the kick is only weighed.
/// </summary>
public partial class cPlayer
{
    private const float Gravity = meConst.BALL_GRAVITY;
    private const float HighBall = 1.4f;
    private const float LongestFlight = 3.5f;
    private const float StrongestCurl = 120;
    private const float TouchAngle = 0.4363323f;

    internal static readonly bool[] BothSidesMayHead = [true, true];

    /// <summary>A kick that arrives at <paramref name="target"/>, at its height unless it stays flat.</summary>
    public p3d calcKick(v3d target, cRange speedRange, v3d curl, v3d startPos, float launchAngle,
        float friction, float airFriction, bool stayFlat, float interval)
    {
        cBall ball = match.ball;
        if (interval == 0 && ball.getPlayer(0) is { } holder)
        {
            ball.move(holder.getBallPos(0));
            ball.player = null;
        }
        if (MathF.Abs(target.vx - startPos.vx) < 0.001f && MathF.Abs(target.vy - startPos.vy) < 0.001f)
            target = new v3d(target.vx + 0.01f, target.vy + 0.01f, target.vz);

        float weakening = startPos.vz > HighBall ? 0.7f : 1;
        v3d way = new(target.vx - startPos.vx, target.vy - startPos.vy, 0);
        float length = v3d.length(way);
        v3d velocity = way * (LaunchSpeed(speedRange, length) * weakening / length);
        if (launchAngle > 0)
            velocity = velocity * Maths.Cos(launchAngle) + new v3d(0, 0, v3d.length(velocity) * Maths.Sin(launchAngle));

        var flight = new p3d(startPos, velocity, -1);
        if (friction > 0)
            flight.friction = friction;
        if (airFriction > 0)
            flight.airFriction = airFriction;

        float drag = flight.mass / flight.airFriction;
        float left = 1 - length / (drag * v3d.getLengthXY(velocity));
        if (left > 0.01f)
        {
            float time = -drag * Maths.Log(left);
            bool rises = !stayFlat || target.vz > 0.12f;
            if (rises && time > LongestFlight)
            {
                // So weak a kick would have to go up to the clouds to stay in the air for so long; he strikes it harder.
                time = LongestFlight;
                float speed = length / (drag * (1 - Maths.Exp(-time / drag)));
                flight.kickVelocity = way * (speed / length);
            }
            if (rises)
                flight.kickVelocity.vz = (target.vz - startPos.vz - 0.5f * flight.kickForce.vz * time * time) / time;
            Curl(flight, curl, -2 / (drag * (1 - Maths.Exp(-time / drag))));
        }
        flight.preCalcSections(false, false);
        return flight;
    }

    /// <summary>A lofted kick that lands at <paramref name="end"/>.</summary>
    public p3d calcKickFromAngle(float angle, v3d start, v3d end, v3d curl, float gravity, float interval,
        cRange? speedRange = null)
    {
        v3d way = v3d.flattenZ(end - start);
        float length = v3d.length(way);
        float rise = MathF.Sqrt(length * (Gravity / 2) / (Maths.Sin(angle) * Maths.Cos(angle))) * Maths.Sin(angle);
        float time = 2 * rise / Gravity;
        // A ball that is already there gets no horizontal push.
        float speed = time > 0 ? length / (4 * (1 - Maths.Exp(-0.25f * time))) : 0;
        if (speedRange != null)
            speed = LaunchSpeed(speedRange, length);

        v3d velocity = v3d.normScale(way, speed);
        velocity.vz = rise;
        return calcFreeBall(velocity, curl, start, Gravity);
    }

    /// <summary>A lofted ball that comes down at <paramref name="end"/>, also when it starts from the hands.</summary>
    public p3d calcKickToLand(float angle, v3d start, v3d end, v3d curl)
    {
        const float drag = meConst.BALL_MASS / meConst.BALL_AIR_FRICTION, shortestFlight = 0.5f;
        v3d way = v3d.flattenZ(end - start);
        float time = MathF.Max(MathF.Sqrt(2 * v3d.length(way) * Maths.Tan(angle) / Gravity), shortestFlight);
        v3d velocity = way / (drag * (1 - Maths.Exp(-time / drag)));
        velocity.vz = Gravity * time / 2 - start.vz / time;
        return calcFreeBall(velocity, curl, start, Gravity);
    }

    /// <summary>A ball that leaves with the given velocity.</summary>
    public p3d calcFreeBall(v3d velocity, v3d curl, v3d startPos, float gravity, float interval = 0)
    {
        var flight = new p3d(startPos, velocity, -1);
        float height = MathF.Max(startPos.vz, 0);
        float time = height != 0
            ? velocity.vz / gravity + MathF.Sqrt(velocity.vz * velocity.vz + 2 * gravity * height) / gravity
            : MathF.Abs(2 * velocity.vz / gravity);
        // A ball that only rolls has no flight to bend.
        if (time > 0)
            Curl(flight, curl, -2 / time);
        flight.preCalcSections(false, false);
        match.ball.player = null;
        return flight;
    }

    public float getMaxPassSpeed() => KickSpeeds.place.max;

    /// <summary>A ball that high is not played from beside the body.</summary>
    public static void offsetHeightFix(cFootTurnRes footTurn, v3d point)
    {
        if (point.vz > 1.5f)
            footTurn.offsetFromBall = v3d.zero;
    }

    /// <summary>Above 0 the arriving ball must be controlled before it can be kicked.</summary>
    public float getKickControlTotal(cControlInfo? info, float interval)
    {
        if (info == null || info.height == ControlHeight.HEAD)
            return -1;

        float speed = info.relSpeed;
        if (info.height == ControlHeight.FOOT && info.myGoalDist < 18)
            speed *= 0.25f;
        float need = (1.5f - info.ballTime) * (speed / 20) * (1 + 0.5f * info.skillControlAdj) - 0.2f;
        return info.height switch
        {
            ControlHeight.FOOT => need,
            ControlHeight.KNEE => MathF.Max(0, need),
            _ => Math.Clamp(need, 0, 0.3f),
        };
    }

    /// <summary>The touch that sets an arriving ball up for a kick towards <paramref name="targetPos"/>.</summary>
    public cActionControl handleKickControl(cAction.Type kickType, v3d targetPos, cControlInfo? info,
        float controlTotal, float interval, Foot foot, cPlayer? targetPlayer)
    {
        v3d from = getPosition(interval);
        float heading = cRot.vectorToAngle(from, targetPos) + (foot == Foot.LEFT ? -TouchAngle : TouchAngle);
        v3d touch = match.clampToPitch(from + cRot.angleToVector(heading), 0.5f);

        interceptCachedData.RefreshCache(this, match.time, interval, match.ball.getPosition(interval).vz, this, true);
        float time = MathF.Max(CalculateInterceptRunTime(this, touch, 5, interval, true), 0.7f);
        v3d ballOffset = v3d.normScale(targetPos - touch, 0.75f);
        v3d way = touch + ballOffset - from;
        return new cActionControl
        {
            velocity = v3d.normScale(way, v3d.getLengthXY(way) / time),
            endPosition = touch,
            targetPos = targetPos,
            targetPlayer = targetPlayer,
            time = time,
            ballOffset = ballOffset,
            height = info?.height ?? ControlHeight.FOOT,
            ballPosY = match.ball.getPosition(interval).vz,
            foot = foot,
        };
    }

    /// <summary>When the player meets the ball he touched, or -1 when an opponent is there too.</summary>
    public float getControlInterceptTime(cActionControl actionControl, float timestep, float interval)
    {
        p3d touched = calcFreeBall(actionControl.velocity, v3d.zero, match.ball.getPosition(0), Gravity);
        var config = new cInterceptPointGenConfig(touched, AgainstOpposition(this), timestep, 0,
            BothSidesMayHead, TeamID.UNDEFINED, false, interval, 0);
        cInterceptPointGenResult? result = interceptPointGen(config);
        if (result != null && result.player0 == this && result.player1 == null)
            return result.index1 * timestep;
        cDebugMatch.breaky();
        return -1;
    }

    /// <summary>The first point of the path at which the ball has slowed down enough to be received.</summary>
    public v3d getBestInterceptPoint(v3d[] ballPoints, int firstIdx, int lastIdx, float timeStep, out float bestTime)
    {
        int last = Math.Max(firstIdx, lastIdx - 3);
        bestTime = firstIdx * timeStep;
        while (firstIdx < last && v3d.dist(ballPoints[firstIdx], ballPoints[firstIdx + 1]) > 6 * timeStep)
        {
            firstIdx++;
            bestTime += timeStep;
        }
        return ballPoints[firstIdx];
    }

    /// <summary>Grows with the distance and, beyond 60 m, past the range.</summary>
    private static float LaunchSpeed(cRange range, float distance) => range.min + distance / 60 * (range.max - range.min);

    /// <summary>Starts the ball to one side and lets a force bring it back by the time it arrives.</summary>
    private static void Curl(p3d flight, v3d curl, float forceFactor)
    {
        if (curl == v3d.zero || curl.vx == v3d.NULL)
            return;
        v3d velocity = flight.kickVelocity;
        v3d aside = v3d.rotateXY(new v3d(-curl.vx, 0, curl.vz), -Maths.Atan2(velocity.vx, velocity.vy));
        v3d force = aside * forceFactor;
        float strength = v3d.length(force);
        if (strength > StrongestCurl)
        {
            aside *= StrongestCurl / strength;
            force *= StrongestCurl / strength;
        }
        flight.kickVelocity += aside;
        flight.addForce(force);
    }
}
