/*
 * Plans a whole kick as a chain of curve sections, each starting at its own time. preCalcSections
 * writes the start section, then loops: it works out how long the ball falls or rolls, lets
 * FindRebound or StopAtWall cut that short, and stores position and velocity as they are after the
 * contact. The chain ends in a roll, which StopRollAtSurface may cut off, or in DropDeadFrom when
 * rebounds use up the loop. Forces, friction, mass and maxBounces must be set before the call,
 * because the sections are computed from them.
 */
using static ME.PitchData.Dimensions.Pitch;

namespace ME;

public partial class p3d
{
    private const float AirStep = 0.033f;

    /// <summary>Over longer steps a slowing ball is so far from an even motion that it jumps at a board.</summary>
    private const float RollStep = 0.25f;

    /// <summary>
    /// Each normal must face the pitch: intersectSidePlane reports a crossing only from the side
    /// the normal points to, so a flipped one would let the ball through.
    /// </summary>
    private static readonly (v3d point, v3d normal)[] StadiumWalls =
    [
        (new(68.7f, 0, 0), new(-1, 0, 0)),
        (new(-68.7f, 0, 0), new(1, 0, 0)),
        (new(0, -60.3f, 0), new(0, 1, 0)),
        (new(0, 55.7f, 0), new(0, -1, 0)),
    ];

    /// <summary>Works out the whole flight: air, bounces, rebounds and the roll to a stop.</summary>
    public void preCalcSections(bool checkGoal, bool checkSides)
    {
        // A kick from beyond these limits that still heads outward gets the wall check even if the
        // caller declined it.
        if (IsLeaving(kickPosition.vx, kickVelocity.vx, 44.75f) || IsLeaving(kickPosition.vy, kickVelocity.vy, 31.75f))
            checkSides = true;

        v3d pos = kickPosition;
        v3d vel = kickVelocity;
        v3d force = kickForce;
        BeginSections();
        // FallTime needs a downward force to find a landing, so without one the plan keeps just
        // its start section.
        if (kickForce.vz >= 0)
            return;

        bool rolls = IsOnGround(kickPosition, kickVelocity, kickForce);
        float groundDrag = friction / mass;
        float drag = rolls ? groundDrag : airFriction / mass;
        float elapsed = 0;
        v3d? lastSurface = null;

        for (int bounce = 0; bounce <= maxBounces; bounce++)
        {
            bool last = rolls || bounce == maxBounces;
            if (rolls)
                vel.vz = 0;
            float duration = rolls ? RollTime(vel, groundDrag) : FallTime(pos, vel, force);
            cHitRes hit = new();
            if (rolls || duration > 0)
                FindRebound(pos, vel, force, rolls ? RollStep : AirStep, duration, ref lastSurface, hit, ref duration);
            if (duration > 0 && checkSides && !hit.hasHit)
                StopAtWall(pos, vel, force, rolls, hit, ref drag, ref duration);
            if (!(duration > 0) && !hit.hasHit)
                return;

            v3d endVelocity = VelocityIn(pos, vel, force, duration);
            v3d endPosition = hit.hasHit ? hit.minHitPos : PlannedPosition(pos, vel, force, duration);
            if (hit.hasHit)
            {
                // A rebound keeps the loop going even for a rolling ball. On the final pass the
                // loop then runs out and DropDeadFrom takes over.
                last = false;
                if (rolls)
                    endVelocity += RollingSwerve(force, groundDrag, duration);
                endVelocity = Rebounded(endVelocity, hit);
            }
            else if (!last)
            {
                endVelocity = Bounced(endVelocity);
            }

            pos = endPosition;
            vel = endVelocity;
            // Side force acts in the first section alone; later sections keep the vertical part.
            force = new v3d(0, 0, force.vz);
            elapsed += duration;
            sections.Add(new cCurveSection(elapsed, pos, vel, force) { collision = hit.hasHit });
            if (!last)
                continue;
            StopRollAtSurface(pos, vel, force, elapsed, checkSides);
            return;
        }
        DropDeadFrom(pos, vel, force, elapsed);
    }

    private void BeginSections()
    {
        bool grounded = kickPosition.vz <= 0.1f && kickVelocity.vz <= 0.01f && kickForce.vz <= 0;
        if (grounded)
            kickVelocity.vz = 0;
        sections = new List<cCurveSection>(maxBounces + 2)
        {
            new(0, kickPosition, kickVelocity, kickForce) { grounded = grounded, DrawTrajectory = drawTrajectory },
        };
    }

    private static v3d Rebounded(v3d velocity, cHitRes hit)
    {
        // Restitution is negative, and below -1 it turns the ball back. At a wall with normal (-1,
        // 0, 0) and -1.4, vx = 10 gives a dot product of -10, a push of -14 and so vx = -4, which
        // dampening 0.9 cuts to -3.6.
        velocity += hit.minNorm * (v3d.dot(hit.minNorm, velocity) * hit.restitution);
        velocity.vx *= hit.dampening;
        velocity.vy *= hit.dampening;
        return velocity;
    }

    private void StopAtWall(v3d pos, v3d vel, v3d force, bool rolls, cHitRes hit, ref float drag, ref float duration)
    {
        v3d end = PlannedPosition(pos, vel, force, duration);
        bool leaves = MathF.Abs(end.vx) > HalfLength || MathF.Abs(end.vy) > HalfWidth;
        if (!leaves || !FindWall(pos, end, hit))
            return;
        if (vel.vz == 0 && pos.vz == 0)
            drag = friction / mass;
        // Under drag the distance covered is speed / drag * (1 - left), where left is the share of
        // speed remaining. With drag 0.5, speed 20 and a wall 10 away, left is 0.75 and the time
        // -ln(0.75) / 0.5, about 0.58 s.
        float left = 1 - drag * v3d.distXY(pos, hit.minHitPos) / v3d.getLengthXY(vel);
        // Drag may stop the ball short of the wall.
        hit.hasHit = left > 0.00001f;
        if (!hit.hasHit)
            return;
        duration = -Maths.Log(left) / drag;
        // The crossing lies on the straight line to where the flight would end, the ball on its arc above it.
        if (!rolls)
            hit.minHitPos.vz = PlannedPosition(pos, vel, force, duration).vz;
    }

    /// <summary>After its last bounce the ball rolls on, but no further than to a net, a board or a wall.</summary>
    private void StopRollAtSurface(v3d pos, v3d vel, v3d force, float elapsed, bool checkSides)
    {
        cHitRes hit = new();
        v3d? lastSurface = null;
        float drag = friction / mass, duration = RollTime(vel, drag);
        FindRebound(pos, v3d.flattenZ(vel), force, RollStep, duration, ref lastSurface, hit, ref duration);
        // Velocity over drag is the farthest a rolling ball can ever get, so a wall beyond that
        // point is out of reach.
        if (!hit.hasHit && checkSides && FindWall(pos, pos + v3d.flattenZ(vel) / drag, hit))
        {
            float left = 1 - drag * v3d.distXY(pos, hit.minHitPos) / v3d.getLengthXY(vel);
            (hit.hasHit, duration) = (left > 0, -Maths.Log(left) / drag);
        }
        if (hit.hasHit)
            sections.Add(new cCurveSection(elapsed + duration, v3d.flattenZ(hit.minHitPos), v3d.zero, force)
            {
                grounded = true, collision = true
            });
    }

    /// <summary>A ball that uses up its rebounds, as in a net, falls to the ground there and lies still.</summary>
    private void DropDeadFrom(v3d pos, v3d vel, v3d force, float elapsed)
    {
        vel = new v3d(0, 0, MathF.Min(vel.vz, 0));
        // Overwrites the section of the final rebound, which has the same start time, so the ball
        // drops straight down instead of flying off.
        sections[^1] = new cCurveSection(elapsed, pos, vel, force) { collision = true };
        sections.Add(new cCurveSection(elapsed + FallTime(pos, vel, force), v3d.flattenZ(pos), v3d.zero, force)
        {
            grounded = true
        });
    }

    /// <summary>What curl adds to a rolling ball's velocity; without it a bent ball would rebound into the board.</summary>
    private static v3d RollingSwerve(v3d force, float drag, float time)
    {
        float left = Maths.Exp(-drag * time);
        return v3d.flattenZ(force) * (left * (1 - left) / drag);
    }

    private static bool IsLeaving(float place, float speed, float limit) => MathF.Abs(place) > limit && place * speed > 0;

    /// <summary>Until the speed has fallen to a centimetre a second.</summary>
    private static float RollTime(v3d vel, float drag)
    {
        // Solves speed * exp(-drag * time) = 0.01: from 10 with drag 0.5 that takes about 13.8 s.
        // A ball already slower, or at rest, gives a negative result and so 0.
        float time = -Maths.Log(0.01f / v3d.getLengthXY(vel)) / drag;
        return time > 0 ? time : 0;
    }

    private static float FallTime(v3d pos, v3d vel, v3d force)
    {
        float g = force.vz;
        // The later root of height + vz * t + g * t * t / 2 = 0, with g negative. For g = -10, a
        // height of 5 and no vertical speed it gives 1 s; from the ground at vz = 10 it gives 2 s.
        float time = -vel.vz / g - MathF.Sqrt(vel.vz * vel.vz - 2 * g * MathF.Max(pos.vz, 0)) / g;
        return float.IsNaN(time) ? 0 : time;
    }

    private static bool FindWall(v3d from, v3d to, cHitRes hit)
    {
        foreach ((v3d point, v3d normal) in StadiumWalls)
        {
            cVecFloat? crossing = intersectSidePlane(from, to, point, normal);
            // Near a corner the path can cross two walls; the smaller share of the way wins.
            if (crossing == null || (hit.hasHit && crossing.t >= hit.minTime))
                continue;
            hit.hasHit = true;
            hit.minTime = crossing.t;
            hit.minNorm = normal;
            hit.minHitPos = crossing.pos;
            hit.restitution = -1.4f;
            hit.dampening = 0.9f;
        }
        return hit.hasHit;
    }

    public static cVecFloat? intersectSidePlane(v3d p0, v3d p1, v3d planePos, v3d planeNorm)
    {
        // Signed distances of both ends from the plane, positive on the side of the normal. With a
        // = 3 and b = -1 the crossing lies at 3 / 4 of the way; a start exactly on the plane
        // counts as no crossing.
        float a = v3d.dot(p0, planeNorm) - v3d.dot(planePos, planeNorm);
        float b = v3d.dot(p1, planeNorm) - v3d.dot(planePos, planeNorm);
        return a > 0 && b < 0 ? CrossingAt(p0, p1, a / (a - b)) : null;
    }

    /// <summary>The same from either side.</summary>
    public static cVecFloat? intersectGoalPlane(v3d p0, v3d p1, v3d planePos, v3d planeNorm)
    {
        float a = v3d.dot(p0, planeNorm) - v3d.dot(planePos, planeNorm);
        float b = v3d.dot(p1, planeNorm) - v3d.dot(planePos, planeNorm);
        return a * b < 0 ? CrossingAt(p0, p1, a / (a - b)) : null;
    }

    private static cVecFloat CrossingAt(v3d p0, v3d p1, float share) => new(share, p0 + (p1 - p0) * share);
}
