/*
 * Turns an order to go somewhere into run sections of constant acceleration. PlanDash, PlanTimed
 * and PlanArrival read position and velocity at the end of the run, split the velocity into a part
 * along the straight line and a part across it, and lay the two corrections over each other.
 * AppendPiece adds each piece and moves a Course along, which notes whether the path strays.
 * moveTo, moveToTime and moveToX then have StopsInstead take a straying plan back and may plan
 * once more from where the person stands. Simple walks go through runFromTo, which makes no such
 * check.
 */
namespace ME;

/// <summary>
/// Whole manoeuvres, appended where the run ends. Each answers how long it lasts. What velocity the person has across
/// the direction of travel is taken out on the way, so that it still arrives at the point.
/// </summary>
public partial class cNewRun
{
    public const float ApproachSpeed = 6f;

    /// <summary>
    /// Compared with a squared speed this means about 0.0003 m/s; compared with a distance it is
    /// taken as metres.
    /// </summary>
    private const float Standing = 1e-7f;
    private const float HighestAcceleration = 60f;

    /// <summary>One phase of a manoeuvre: when it begins, how long it lasts and its acceleration.</summary>
    private readonly record struct cAccelTime(float time, float interval, v3d accel);

    /// <summary>To a point as fast as allowed, arriving at speed.</summary>
    public float moveTo(v3d vTo, float topSpeed, float maxAcceleration)
    {
        // Remembered before planning, because StopsInstead cuts the run back to this time. The
        // answer is measured from it too, so it includes any braking and detour.
        float startStop = m_Stop;
        if (PlanDash(vTo, topSpeed, maxAcceleration).Strays && StopsInstead(startStop, vTo))
            PlanDash(vTo, topSpeed, maxAcceleration);
        return m_Stop - startStop;
    }

    /// <summary>To the tunnel, and there for good.</summary>
    public float withdrawFromPos(v3d tunnelPos, float speed)
    {
        float time = moveTo(tunnelPos, speed, 9f);
        // These 10 s of standing are not part of the returned time.
        addSection(false, 10f, tunnelPos, v3d.zero, v3d.zero);
        return time;
    }

    /// <summary>To a point in a given time, or as near to it as the acceleration allows.</summary>
    public float moveToTime(v3d vTo, float t, float a)
    {
        float startStop = m_Stop;
        // PlanTimed divides by the time and its square, so it must not be zero.
        t = MathF.Max(t, 0.01f);
        if (!PlanTimed(vTo, t, a).Strays)
            return t;
        // Braking has used up part of the time. What is left counts, but never less than a sprint
        // at 12 m/s needs: with 6 m to go at least 0.51 s. The manoeuvre can therefore last longer
        // than asked.
        if (StopsInstead(startStop, vTo))
            PlanTimed(vTo,
                MathF.Max(startStop + t - m_Stop, 0.01f + v3d.distXY(endPosition(), vTo) / PlayerMovementModel.SprintSpeed), a);
        return m_Stop - startStop;
    }

    /// <summary>Plans the last part of the run again so that it ends at the target by an absolute time.</summary>
    public void FixRun(float currentTime, v3d targetPos)
    {
        if (m_Sections.Count == 0 || currentTime <= m_Sections[^1].StartTime)
            return;
        moveToTime(targetPos, currentTime, 89f);
        m_Stop = currentTime;
    }

    /// <summary>To a point, reaching it at the wanted speed.</summary>
    public float moveToX(v3d vTo, float arrivalSpeed, float maxSpeed, float acc)
    {
        float startStop = m_Stop;
        if (PlanArrival(vTo, arrivalSpeed, maxSpeed, acc).Strays && StopsInstead(startStop, vTo))
            PlanArrival(vTo, arrivalSpeed, maxSpeed, acc);
        return m_Stop - startStop;
    }

    /// <summary>Whoever arrives before the time is up waits there.</summary>
    public void runFromTo(v3d vFrom, v3d vTo, float speed, float t)
    {
        // 12 m at 6 m/s with 3 s given is 2 s of running and 1 s of waiting. With only 1 s given
        // he is halfway when the run ends, still at full speed.
        float running = MathF.Min(t, v3d.length(vTo - vFrom) / speed);
        if (running > 0)
            addSection(false, running, vFrom, v3d.normScale(vTo - vFrom, speed), v3d.zero);
        if (running < t)
            addSection(false, t - running, vTo, v3d.zero, v3d.zero);
    }

    public void leaveOrEnterPitch(v3d pos, v3d exit, int goalDirection, float speed, float t, bool enter)
    {
        runFromTo(enter ? exit : pos, enter ? pos : exit, speed, t);
    }

    public void subApproachPitch(bool enter, v3d entrance, v3d bench, v3d tunnel, float t)
    {
        if (enter)
        {
            runFromTo(bench, entrance, ApproachSpeed, t);
            return;
        }
        runFromTo(entrance, tunnel, 2f, t);
        // The walk may end in motion if the time was too short for it; this brief section leaves
        // the person with zero velocity where he got to.
        addSection(false, 0.01f, endPosition(), v3d.zero, v3d.zero);
    }

    public v3d GetBenchPosition(v3d[] benches, int goalDirection) => benches[goalDirection >= 1 ? 0 : 1];

    public v3d GetSubStartPosition(v3d[] entrances, int orderIndex) => entrances[orderIndex];

    private Course PlanDash(v3d vTo, float topSpeed, float maxAcceleration)
    {
        v3d pos = endPosition();
        v3d vel = endVelocity();
        v3d way = OnGround(vTo) - pos;
        // A standing person sets off at once with a speed of 1 towards the target.
        if (v3d.lengthSquared(vel) < Standing)
            vel = v3d.normalize(way);
        float distance = v3d.length(way);
        // Already at the target there is no way to take a direction from, so the present heading
        // serves.
        v3d direction = distance > Standing ? way / distance : v3d.normalize(vel);

        // Negative when he is moving away from the target. With 2 m/s along, a top speed of 6, an
        // acceleration of 4 and 12 m to go, he accelerates for 1 s over 4 m and holds 6 m/s for
        // the other 8 m: 2.33 s in total.
        float along = v3d.dot(vel, direction);
        float total = PlayerMovementModel.CalculateTimeOfAcceleratedMovementOverDistance(
            distance, along, topSpeed, maxAcceleration, out float accelerating, out float signedAcceleration);
        total = MathF.Max(total, 0.01f);
        accelerating = MathF.Min(accelerating, total);
        v3d forward = direction * signedAcceleration;
        v3d sideways = LateralCorrection(vel - direction * along, total, out float correcting);

        // Both accelerations act together until the shorter ends, then the longer acts alone, then
        // the speed is held. Correcting for 0.5 s and accelerating for 1 s out of 2.33 s gives
        // pieces of 0.5, 0.5 and 1.33 s.
        float first = MathF.Min(correcting, accelerating);
        float second = MathF.Max(correcting, accelerating) - first;
        var course = new Course(pos, vel, vTo);
        AppendPiece(ref course, first, forward + sideways);
        AppendPiece(ref course, second, correcting > accelerating ? sideways : forward);
        AppendPiece(ref course, total - first - second, v3d.zero);
        return course;
    }

    private Course PlanTimed(v3d vTo, float t, float a)
    {
        v3d pos = endPosition();
        v3d vel = endVelocity();
        v3d way = OnGround(vTo) - pos;
        float distance = v3d.length(way);
        v3d direction = distance > 0f ? way / distance : v3d.normalize(vel);
        float along = v3d.dot(vel, direction);

        a = MathF.Max(a, AccelerationToStayHuman(distance, along, t));
        float accelerating = t;
        // The one acceleration that, kept up for all of t, covers the distance exactly. It is
        // negative if the present speed would carry him too far, and may exceed a; where
        // HighestAcceleration caps it below, he ends short.
        float acceleration = 2f * (distance - along * t) / (t * t);
        bool cruises = along * t <= distance && distance < (along + 0.5f * a * t) * t;
        if (cruises)
        {
            // Accelerating with a all the time would go too far, so he stops accelerating early
            // and holds the speed. For 10 m in 2 s from 2 m/s with 4: 2 - sqrt(4 - 3) = 1 s of
            // accelerating over 4 m, then 1 s at 6 m/s.
            accelerating = t - cGameutil.safeSqrt(t * t - 2f * (distance - along * t) / a);
            acceleration = a;
        }
        v3d forward = direction * MathF.Min(acceleration, HighestAcceleration);
        // Over 0.4 t this takes away 1.25 times the sideways velocity v. He has drifted 0.15 v t
        // by then and goes back at a quarter of v for the remaining 0.6 t, which is again 0.15 v
        // t. Changing one of the two factors alone makes him miss the point.
        v3d sideways = (vel - direction * along) * (-3.125f / t);
        float correcting = 0.4f * t;

        float first = MathF.Min(accelerating, correcting);
        float second = MathF.Max(accelerating, correcting) - first;
        var course = new Course(pos, vel, vTo);
        AppendPiece(ref course, first, forward + sideways);
        AppendPiece(ref course, second, accelerating < correcting ? sideways : forward);
        // Otherwise the accelerating lasted for all of t and nothing is left.
        if (cruises)
            AppendPiece(ref course, t - first - second, v3d.zero);
        return course;
    }

    private Course PlanArrival(v3d vTo, float arrivalSpeed, float maxSpeed, float acc)
    {
        // Cruising time is a distance divided by this speed.
        maxSpeed = MathF.Max(maxSpeed, 0.1f);
        v3d pos = endPosition();
        v3d vel = endVelocity();
        v3d way = OnGround(vTo) - pos;
        if (v3d.length(vel) > maxSpeed)
            vel = v3d.normScale(vel, maxSpeed);
        else if (v3d.lengthSquared(vel) < Standing)
            vel = v3d.normalize(way);
        float distance = v3d.length(way);
        v3d direction = distance > Standing ? way / distance : v3d.normalize(vel);
        float along = v3d.dot(vel, direction);

        Span<cAccelTime> phases = stackalloc cAccelTime[3];
        int count = PlanPhases(phases, distance, along, arrivalSpeed, maxSpeed, acc, direction * acc);
        var course = new Course(pos, vel, vTo);
        // No phase is needed, yet a short piece at the present velocity still goes in, so the
        // manoeuvre has a section and a duration above zero.
        if (count == 0)
        {
            AppendPiece(ref course, 0.01f, v3d.zero);
            return course;
        }

        float total = phases[count - 1].time + phases[count - 1].interval;
        v3d sideways = LateralCorrection(vel - direction * along, total, out float correcting);
        foreach (cAccelTime phase in phases[..count])
        {
            // Splits a phase where the sideways correction ends. If that is at 1.5 s, a phase from
            // 0 to 1 s is corrected throughout, and one from 1 to 3 s for 0.5 s and not for the
            // other 1.5 s.
            float corrected = Math.Clamp(correcting - phase.time, 0f, phase.interval);
            AppendPiece(ref course, corrected, phase.accel + sideways);
            AppendPiece(ref course, phase.interval - corrected, phase.accel);
        }
        return course;
    }

    /// <summary>Speeding up all the way can end faster than anybody runs; he then gets going sooner and holds a sprint.</summary>
    private static float AccelerationToStayHuman(float distance, float startSpeed, float t)
    {
        const float Sprint = PlayerMovementModel.SprintSpeed;
        // Even acceleration ends at twice the average speed less the starting speed. From rest, 18
        // m in 2 s would end at 18 m/s. A sprint has 24 - 18 = 6 m to spare, so 144 / 12 = 12 m/s²
        // reaches 12 m/s after 1 s and 6 m, and the rest is held.
        if (2f * distance / t - startSpeed <= Sprint)
            return 0f;
        float spare = Sprint * t - distance;
        return spare > 0f
            ? MathF.Min((Sprint - startSpeed) * (Sprint - startSpeed) / (2f * spare), HighestAcceleration)
            : HighestAcceleration;
    }

    /// <summary>Speeding up, cruising and slowing down, whichever of them the distance leaves room for.</summary>
    private static int PlanPhases(Span<cAccelTime> phases, float distance, float startSpeed, float endSpeed,
        float maxSpeed, float acc, v3d forward)
    {
        // Kept just inside the top speed, so that speeding up and slowing down both take more than
        // no time.
        float limit = maxSpeed - 0.0001f;
        startSpeed = Math.Clamp(startSpeed, -limit, limit);
        endSpeed = Math.Clamp(endSpeed, -limit, limit);
        float speedingUp = (maxSpeed - startSpeed) / acc;
        float slowingDown = (maxSpeed - endSpeed) / acc;
        // Distance of speeding up to the top and slowing down again with no cruising between. From
        // rest to rest with top speed 6 and acc 3 both take 2 s and the sum is 12 m; over 18 m he
        // cruises for 1 s.
        float covered = slowingDown * maxSpeed + startSpeed * speedingUp
            + 0.5f * acc * speedingUp * speedingUp - 0.5f * acc * slowingDown * slowingDown;

        if (distance > covered)
        {
            float cruising = (distance - covered) / maxSpeed;
            phases[0] = new cAccelTime(0f, speedingUp, forward);
            phases[1] = new cAccelTime(speedingUp, cruising, v3d.zero);
            phases[2] = new cAccelTime(speedingUp + cruising, slowingDown, -forward);
            return 3;
        }

        // No room to reach top speed, so both phases lose the same time and the peak drops. In
        // that example over 3 m: (6 - sqrt(36 - 27)) / 3 = 1, which leaves 1 s up and 1 s down,
        // 1.5 m each.
        float cut = (maxSpeed - cGameutil.safeSqrt(maxSpeed * maxSpeed - (covered - distance) * acc)) / acc;
        float first = NoNegativeRest(speedingUp - cut);
        float second = NoNegativeRest(slowingDown - cut);
        if (first == 0f && second == 0f)
            return 0;
        if (first >= 0f && second >= 0f)
        {
            phases[0] = new cAccelTime(0f, first, forward);
            phases[1] = new cAccelTime(first, second, -forward);
            return 2;
        }

        // Too fast to arrive at the wanted speed: past the point and back.
        float toEndSpeed = (startSpeed - endSpeed) / acc;
        float twice = 2f * endSpeed;
        // Time spent on getting back to the end speed after passing it. Starting at 6, ending at
        // 0, with acc 3 and 3 m to go, it is 1 s: he slows for 2 + 1 s, is at 4.5 m moving back at
        // 3 m/s, and stops 1 s later at 3 m. A start too slow for the end speed works likewise,
        // with a run-up backwards.
        float overshoot = (twice + cGameutil.safeSqrt(twice * twice
            + 4f * acc * (startSpeed * toEndSpeed - 0.5f * acc * toEndSpeed * toEndSpeed - distance))) / (2f * acc);
        float turning = MathF.Max(toEndSpeed + overshoot, 0f);
        phases[0] = new cAccelTime(0f, turning, -forward);
        phases[1] = new cAccelTime(turning, MathF.Max(overshoot, 0.01f), forward);
        return 2;
    }

    /// <summary>
    /// Wipes out small negative rests from rounding. Larger ones must stay negative, as they tell
    /// PlanPhases that the plain two phases don't fit.
    /// </summary>
    private static float NoNegativeRest(float time) => time is > -0.01f and < 0f ? 0f : time;

    /// <summary>The acceleration that takes the sideways velocity out, and for how long it lasts.</summary>
    private static v3d LateralCorrection(v3d sideways, float total, out float duration)
    {
        // Share of the total time that stopping the sideways motion at 3 m/s² would take.
        float share = v3d.length(sideways) / 3f / total;
        if (share == 0f)
        {
            duration = 0f;
            return v3d.zero;
        }
        if (share is > 0.01f and < 0.375f)
        {
            // Lasts a little beyond the sideways stop, so the slow drift back cancels the drift
            // out by the end. With 1.08 m/s and 2 s the share is 0.18 and the duration 0.4 s:
            // 0.192 m out, then 1.6 s back at 0.12 m/s. At a share of 0.375 this would reach half
            // the total.
            duration = total * (1f - MathF.Sqrt(1f - 2f * share));
            return v3d.normScale(sideways, -3f);
        }
        // For very small or large shares the length is fixed and the strength varies. Half the
        // time takes away four thirds of the velocity v, after a drift of v * total / 6; the other
        // half at a third of v brings him back.
        duration = total / 2f;
        return sideways * (-2.6666667f / total);
    }

    private void AppendPiece(ref Course course, float duration, v3d acc)
    {
        // Callers pass on pieces that came out empty and rely on their being dropped here.
        if (duration <= 0f)
            return;
        // The section needs the state at its start, so it is added before Advance moves the course
        // to its end. The course is a struct and goes by reference, or the next piece would start
        // from the old place.
        addSection(course.IsBegun, duration, course.Pos, course.Vel, acc);
        course.Advance(duration, acc);
    }
}
