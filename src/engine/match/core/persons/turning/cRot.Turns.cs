namespace ME;

public partial class cRot
{
    private const float NoRest = 0.0001f;
    private const float LongTurn = 2.3f;

    /// <summary>The turn by an angle, changed to the other way round when that is quicker.</summary>
    public static float fastest(float ang, float v0, float acc)
    {
        if (ang * v0 >= 0f)
            return ang;
        int sign = SignOf(ang);
        float braking = sign * (-v0 / acc);
        return ang > braking * v0 + sign * (braking * (0.5f * acc * braking)) + MathF.PI ? ang - sign * MathF.Tau : ang;
    }

    /// <summary>The shortest time to turn from one angle to another. Direction 0 chooses the quicker way.</summary>
    public static float turnTime(float ang, float ang1, float v0, float vMax, float acc, int dir)
    {
        float turn = clamp(ang1 - ang);
        if (turn == 0f)
            return 0f;
        if (dir == 0)
        {
            turn = fastest(turn, v0, acc);
            dir = SignOf(turn);
        }

        float a = dir * acc;
        if (turn < 0f && a > 0f)
            turn += MathF.Tau;
        else if (a < 0f && turn > 0f)
            turn -= MathF.Tau;

        float speedingUp = MathF.Max((dir * vMax - v0) / a, 0f);
        float covered = speedingUp * v0 + speedingUp * (speedingUp * a / 2f);
        if (dir * covered < dir * turn)
            return speedingUp + (turn - covered) / (dir * vMax);
        return (dir * cGameutil.safeSqrt(v0 * v0 + 2f * a * turn) - v0) / a;
    }

    /// <summary>The time to face somewhere on an arc, and where.</summary>
    public static float turnTimeArc(float ang, float ang0, float ang1, float v0, out float target, float vMax, float acc)
    {
        ang0 = clamp(ang0);
        ang1 = clamp(ang1);
        target = ang;
        if (insideArc(ang, ang0, ang1))
            return 0f;
        float time0 = turnTime(ang, ang0, v0, vMax, acc, 0);
        float time1 = turnTime(ang, ang1, v0, vMax, acc, 0);
        target = time0 <= time1 ? ang0 : ang1;
        float time = MathF.Min(time0, time1);
        if (time > 0f)
            return time;
        target = ang0;
        return 0f;
    }

    /// <summary>The angle reached by turning one way for a time.</summary>
    public static float turnDist(float ang, float v0, float t, int dir, float vMax, float acc)
    {
        float a = dir * acc;
        float top = dir * vMax;
        float turn;
        if (MathF.Abs(a * t + v0) <= MathF.Abs(top))
            turn = v0 * t + 0.5f * a * t * t;
        else
        {
            float speedingUp = (top - v0) / a;
            turn = top * (t - speedingUp) + speedingUp * v0 + 0.5f * a * speedingUp * speedingUp;
        }
        if (MathF.Abs(turn) > MathF.Tau)
            turn = dir * -0.00001f;
        return clamp(ang + turn);
    }

    public static float[] turnDistArc(float ang, float v0, float t, float vMax, float acc)
    {
        return [turnDist(ang, v0, t, -1, vMax, acc), turnDist(ang, v0, t, 1, vMax, acc)];
    }

    public static cRot constRot(float ang, float vel, float stop) => new(ang, vel, 0f, stop);

    public static cRot slowToStop(float ang, float vel, float acc)
    {
        float time = MathF.Abs(vel / acc);
        var rot = new cRot(ang, vel, vel > 0f ? -acc : acc, time);
        rot.addSection(rot.angle(time), 0f, 0f, time, time);
        return rot;
    }

    /// <summary>Plans a further turn at the end of a rotation: at a speed with transition 1, else in a given time.</summary>
    public static cRot append(cRot rot, float destAng, float speed, float acc, int transition, float time, float maxAccel)
    {
        float ang = rot.angle(rot.m_Stop);
        float v0 = rot.angvel(rot.m_Stop);
        planned.sections.Clear();
        planned.m_Stop = 0;
        rot.combine(transition == 1
            ? moveTo(ang, destAng, v0, speed, 0, maxSpeed, maxAcc)
            : moveToTime(ang, destAng, v0, time, 0, acc, maxAccel, planned));
        rot.flag = 1;
        return rot;
    }

    /// <summary>The quickest turn from one angle to another, arriving at an angular velocity.</summary>
    public static cRot moveTo(float ang, float ang1, float v0, float v1, int dir, float vMax, float acc)
    {
        float turn = clamp(ang1 - ang);
        float limit = vMax - NoRest;
        v1 = Math.Clamp(v1, -limit, limit);
        v0 = Math.Clamp(v0, -limit, limit);
        if (dir == 0)
        {
            turn = fastest(turn, v0, acc);
            dir = SignOf(turn);
        }

        float top = dir * vMax;
        float a = dir * acc;
        float speedingUp = (top - v0) / a;
        float slowingDown = (v1 - top) / -a;
        float covered = top * slowingDown + v0 * speedingUp
            + speedingUp * (a / 2f * speedingUp) - slowingDown * (a / 2f * slowingDown);

        if (dir * covered < dir * turn)
        {
            float cruising = (turn - covered) / top;
            cRot far = TwoSections(ang, v0, a, speedingUp, top, 0f);
            float reached = far.sections[^1].EvaluateAngle(speedingUp + cruising);
            far.addSection(reached, top, -a, speedingUp + cruising, speedingUp + cruising + slowingDown);
            return far;
        }

        float cut = (top - dir * cGameutil.safeSqrt(top * top - a * (covered - turn))) / a;
        speedingUp = NoNegativeRest(speedingUp - cut);
        slowingDown = NoNegativeRest(slowingDown - cut);
        if (speedingUp == 0f && slowingDown == 0f)
            return new cRot(ang, v0, 0f, 0f);
        if (speedingUp >= 0f && slowingDown >= 0f)
        {
            cRot near = TwoSections(ang, v0, a, speedingUp, v0 + a * speedingUp, -a);
            near.m_Stop = speedingUp + slowingDown;
            return near;
        }
        return TurnPastAndBack(ang, turn, v0, v1, a);
    }

    /// <summary>
    /// A turn that takes a given time, as far as the acceleration allows. Extends a rotation when one is given.
    /// </summary>
    public static cRot moveToTime(float ang, float ang1, float v0, float t, int dir, float acc,
        float maxAccel, cRot? outRot = null)
    {
        t = MathF.Max(t, 0.01f);
        PlanTurn(ang, ang1, v0, t, dir, acc, maxAccel, out cRotSection first, out cRotSection? second);
        cRot rot = outRot ?? new cRot();
        if (!float.IsNegativeInfinity(ang))
            rot.addSection(first.ang, first.vel, first.acc, first.StartTime, t);
        if (second is { } then)
            rot.addSection(then.ang, then.vel, then.acc, then.StartTime, t);
        rot.flag = 1;
        return rot;
    }

    /// <summary>Faces along a run, turning with it every 0.4 s until it ends.</summary>
    public static cRot rotFromRun(cNewRun run, float ang, float timeLimit)
    {
        const float Step = 0.4f;
        const float Slowest = 0.00001f;
        var rot = new cRot { flag = 1 };
        float velocity = 0f;
        float heading = ang;
        float end = MathF.Min(MathF.Max(timeLimit, 10f), run.stop - Match.SimTime);
        float time = 0f;
        for (; time < end; time += Step)
        {
            v3d direction = run.velocity(time);
            if (MathF.Abs(direction.vx) > Slowest || MathF.Abs(direction.vy) > Slowest)
                heading = GetAngleFromDirection(direction);
            if (velocity == 0f && rot.sections.Count > 0 && rot.sections[^1].acc == 0f
                && MathF.Abs(clamp(heading - ang)) < NoRest)
                continue;

            PlanTurn(ang, heading, velocity, Step, 0, 30f, 60f, out cRotSection first, out cRotSection? second);
            cRotSection last = second ?? first;
            ang = last.EvaluateAngle(Step);
            velocity = last.EvaluateAngularVelocity(Step);
            first.StartTime += time;
            rot.sections.Add(first);
            if (second is { } then)
            {
                then.StartTime += time;
                rot.sections.Add(then);
            }
        }
        rot.addSection(ang, 0f, 0f, time, MathF.Max(time, Step));
        return rot;
    }

    /// <summary>One or two sections, from time 0 on, that bring the angle to the target in the given time.</summary>
    private static void PlanTurn(
        float ang, float ang1, float v0, float t, int dir, float acc, float maxAccel, out cRotSection first,
        out cRotSection? second)
    {
        float turn = clamp(ang1 - ang);
        if (dir == 0)
        {
            if (MathF.Abs(turn) > LongTurn)
                turn = fastest(turn, v0, acc);
            dir = SignOf(turn);
        }

        second = null;
        if (v0 * t * dir > turn * dir)
        {
            // Already turning fast enough to pass the target: brake so as to stop on it.
            float braking = 2f * turn / v0;
            first = new cRotSection(0f, ang, v0, braking > 0f ? Math.Clamp(-v0 / braking, -maxAccel, maxAccel) : 0f);
            if (braking < t)
                second = new cRotSection(braking, first.EvaluateAngle(braking), 0f, 0f);
            return;
        }

        float a = dir * acc;
        float rest = 2f * (turn - v0 * t);
        if (turn * dir >= dir * (a / 2f * t + v0) * t)
        {
            first = new cRotSection(0f, ang, v0, Math.Clamp(rest / (t * t), -maxAccel, maxAccel));
            return;
        }
        float speedingUp = t - cGameutil.safeSqrt(t * t - rest / a);
        first = new cRotSection(0f, ang, v0, Math.Clamp(a, -maxAccel, maxAccel));
        second = new cRotSection(speedingUp, first.EvaluateAngle(speedingUp), first.EvaluateAngularVelocity(speedingUp), 0f);
    }

    private static cRot TurnPastAndBack(float ang, float turn, float v0, float v1, float a)
    {
        // Solves for the moment to reverse: brake past the angle, then come back to it at the wanted velocity.
        float difference = v0 - v1;
        float toV1 = difference / a;
        float beyond = v0 * toV1 - 0.5f * a * toV1 * toV1 - turn;
        float back = (v1 * MathF.Sign(a) + cGameutil.safeSqrt(v1 * v1 + a * beyond)) / MathF.Abs(a);
        float reversing = MathF.Max(toV1 + back, 0f);
        cRot rot = TwoSections(ang, v0, -a, reversing, v0 - a * reversing, a);
        rot.m_Stop = reversing + MathF.Max(back, 0f);
        return rot;
    }

    private static cRot TwoSections(float ang, float v0, float a0, float secondStart, float v1, float a1)
    {
        var rot = new cRot(ang, v0, a0, 0f) { flag = 1 };
        float reached = rot.sections[0].EvaluateAngle(secondStart);
        rot.addSection(reached, v1, a1, secondStart, 0f);
        return rot;
    }

    private static int SignOf(float value) => value >= 0f ? 1 : -1;

    private static float NoNegativeRest(float time) => time is > -0.01f and < 0f ? 0f : time;
}
