/*
 * Turns a planned flight into evenly timed points and answers questions about them. genPoints
 * fills the ball's buffer and its length; prunePoints, stayInBox and collidePoints then work on
 * such an array with a step count, which must not exceed the points filled. collidePoints goes
 * through the segments in order and lets the frame and line tests compete in one collideData,
 * where the smallest ratio wins. The first segment with a contact short of its end decides the
 * result.
 */
namespace ME;

public partial class p3d
{
    private const float LineX = PitchData.Dimensions.Pitch.HalfLengthWithBallRadius;
    private const float LineY = PitchData.Dimensions.Pitch.HalfWidthWithBallRadius;
    /// <summary>
    /// How near the ball's centre may come to the axis of a post or the bar. The bounds in
    /// CollideFrame are postY and crossbarZ plus or minus this value, so they and the square below
    /// must change with it.
    /// </summary>
    private const float FrameReach = 0.15825f;
    private const float FrameReachSquared = 0.025043063f;

    /// <summary>Samples the flight into the ball's buffer, up to the first point off the pitch.</summary>
    public void genPoints(cBall ball, float interval, float timeStep, bool ignoreSideline)
    {
        v3d[] points = ball.posList;
        points[0] = kickPosition;
        int count = 1;
        // Runs one step past the interval: interval 1 with step 0.25 gives samples up to 1.25, six
        // points with the kick. The buffer length also ends the loop.
        for (float s = timeStep; s <= interval + timeStep && count < points.Length; s += timeStep)
        {
            v3d point = position(null, s);
            points[count++] = point;
            // Checked after storing, so the point beyond the line stays in the buffer and
            // collidePoints has a segment that crosses it.
            if (!ignoreSideline && IsOff(point))
                break;
        }
        ball.posListLength = count;
    }

    /// <summary>The samples low enough for a player to reach; [0] when there are none.</summary>
    public static List<int> prunePoints(v3d[] ballPoints, int steps, bool ignoreSideline)
    {
        List<int> reachable = [];
        for (int k = 1; k < steps; k++)
        {
            if (!ignoreSideline && IsOff(ballPoints[k]))
                break;
            if (ballPoints[k].vz < 2)
                reachable.Add(k);
        }
        // Callers thus get at least one index, the kick itself.
        if (reachable.Count == 0)
            reachable.Add(0);
        return reachable;
    }

    private static bool IsOff(v3d point) => MathF.Abs(point.vx) > LineX || MathF.Abs(point.vy) > LineY;

    /// <summary>Whether the first samples all lie in a box, given with its minimum corner first.</summary>
    public static bool stayInBox(v3d[] ballPoints, int steps, v3d[] box)
    {
        for (int k = 0; k < steps; k++)
        {
            v3d point = ballPoints[k];
            // Height is ignored, and the negated form makes a NaN coordinate count as outside.
            if (!(point.vx >= box[0].vx && point.vx <= box[1].vx && point.vy >= box[0].vy && point.vy <= box[1].vy))
                return false;
        }
        return true;
    }

    /// <summary>The first contact of the sampled path with the goal frame or a line of the pitch.</summary>
    public static cCollisionInfo? collidePoints(v3d[] ballPoints, cBall ball, int steps, bool checkPosts,
        float timeStep, float baseTime)
    {
        collideData contact = new();
        for (int k = 1; k < steps; k++)
        {
            v3d s0 = ballPoints[k - 1];
            v3d s1 = ballPoints[k];
            if (checkPosts)
            {
                CollideFrame(contact, s0, s1, goalLineX);
                CollideFrame(contact, s0, s1, -goalLineX);
            }
            int axis = 0;
            int side = 0;
            // Lines come after the frame and need a strictly smaller ratio, so on a tie the post
            // or bar wins.
            CollideLine(contact, s0.vx, s1.vx, LineX, 0, ref axis, ref side);
            CollideLine(contact, s0.vy, s1.vy, LineY, 1, ref axis, ref side);
            if (contact.ratio >= 1)
                continue;

            // Segment k starts at sample k - 1: with k = 3, ratio 0.5, step 0.02 and base 1 the
            // contact is at 1.05.
            float time = (contact.ratio + k - 1) * (timeStep > 0 ? timeStep : 0.01f) + baseTime;
            v3d velocity = ball.getVelocity(time);
            return contact.postIndex < 0
                ? LineContact(s0, s1, contact.ratio, axis, side, time, velocity)
                : new cCollisionInfo
                {
                    t = time,
                    pos = contact.pos,
                    pPos = contact.pos,
                    vel = velocity,
                    pVel = v3d.bounce(velocity, contact.normal) * 0.5f,
                    postIndex = contact.postIndex,
                };
        }
        return null;
    }

    private static cCollisionInfo LineContact(v3d s0, v3d s1, float ratio, int axis, int side, float time, v3d velocity)
    {
        v3d point = s0 + (s1 - s0) * ratio;
        // Tells a goal from a ball wide or over: kind 2 replaces the axis, which is 0 for the goal
        // line and 1 for the sideline.
        bool inGoal = MathF.Abs(point.vy) < postY && point.vz < crossbarZ;
        return new cCollisionInfo
        {
            t = time,
            pPos = point,
            pVel = velocity,
            boundaryInfo = [inGoal ? 2 : axis, side],
            hitBoundary = true,
            p1 = s0,
            p2 = s1,
        };
    }

    private static void CollideLine(collideData contact, float from, float to, float line, int lineAxis,
        ref int axis, ref int side)
    {
        bool positive = to > line && to > from;
        bool negative = to < -line && to < from;
        if (!positive && !negative)
            return;
        // From 49 to 51 with the line at 50 gives 0.5. A segment that starts beyond the line and
        // heads on outward would give a negative share, so it counts as contact at its start.
        float ratio = MathF.Max(((positive ? line : -line) - from) / (to - from), 0);
        if (ratio >= contact.ratio)
            return;
        contact.ratio = ratio;
        contact.postIndex = -1;
        axis = lineAxis;
        side = positive ? 1 : 0;
    }

    private static void CollideFrame(collideData contact, v3d s0, v3d s1, float lineX)
    {
        // Skips segments with both ends beyond the same side of the frame, before the costlier
        // swept tests.
        if ((s0.vx > lineX + FrameReach && s1.vx > lineX + FrameReach)
            || (s0.vx < lineX - FrameReach && s1.vx < lineX - FrameReach)
            || (s0.vy > 3.8182502f && s1.vy > 3.8182502f)
            || (s0.vy < -3.8182502f && s1.vy < -3.8182502f)
            || (s0.vz >= 2.5982502f && s1.vz >= 2.5982502f))
            return;

        if (s0.vz > 2.28175f || s1.vz > 2.28175f)
            sweptSphereVAxis(1, contact, 2, s0, s1, new v3d(lineX, postY, crossbarZ), FrameReachSquared);
        if (s0.vy > 3.50175f || s1.vy > 3.50175f)
            CollidePost(contact, 1, s0, s1, new v3d(lineX, postY, crossbarZ));
        if (s0.vy < -3.50175f || s1.vy < -3.50175f)
            CollidePost(contact, 0, s0, s1, new v3d(lineX, -postY, crossbarZ));
    }

    private static void CollidePost(collideData contact, int postIndex, v3d s0, v3d s1, v3d top)
    {
        sweptSphereVAxis(2, contact, postIndex, s0, s1, top, FrameReachSquared);
        // Covers the corner where post and bar meet, since the post's cylinder stops at the height
        // of top; contact there is reported as the bar, index 2.
        sweptSphereVSphere(contact, 2, s0, s1, top, FrameReachSquared);
    }

    /// <summary>Against a cylinder along one axis, as long as the centre is far from the origin on either side.</summary>
    public static void sweptSphereVAxis(int axisIdx, collideData collide, int postIndex, v3d s0, v3d s1, v3d centre, float rad2)
    {
        v3d way = s1 - s0;
        v3d toCentre = centre - s0;
        // Dropping the component along the axis turns the cylinder into a circle; the resulting
        // ratio still holds for the full segment.
        way[axisIdx] = 0;
        toCentre[axisIdx] = 0;
        float ratio = SweptRatio(way, toCentre, rad2);
        if (!(ratio < collide.ratio))
            return;
        v3d contact = s0 + (s1 - s0) * ratio;
        // Works only with a positive centre component on this axis, which marks both ends of the
        // cylinder.
        if (contact[axisIdx] > centre[axisIdx] || contact[axisIdx] < -centre[axisIdx])
            return;
        v3d normal = contact - centre;
        normal[axisIdx] = 0;
        Take(collide, ratio, contact, normal, postIndex);
    }

    public static void sweptSphereVSphere(collideData collide, int postIndex, v3d s0, v3d s1, v3d centre, float rad2)
    {
        float ratio = SweptRatio(s1 - s0, centre - s0, rad2);
        if (!(ratio < collide.ratio))
            return;
        v3d contact = s0 + (s1 - s0) * ratio;
        Take(collide, ratio, contact, contact - centre, postIndex);
    }

    /// <summary>The part of the way that is free before the distance falls to the radius; infinite when it never does.</summary>
    private static float SweptRatio(v3d way, v3d toCentre, float rad2)
    {
        float length = v3d.length(way);
        if (length == 0)
            return float.PositiveInfinity;
        v3d unit = way / length;
        float along = v3d.dot(unit, toCentre);
        // A ball moving away is not caught, even while it still overlaps the post.
        if (along <= 0)
            return float.PositiveInfinity;
        float aside = v3d.lengthSquared(toCentre - unit * along);
        if (aside >= rad2)
            return float.PositiveInfinity;
        // Steps back from the closest approach to where the distance equals the radius. With
        // length 2, along 1, aside 0 and rad2 0.25 the ratio is (1 - 0.5) / 2 = 0.25; a start
        // already inside the radius gives 0.
        float ratio = MathF.Max(along - MathF.Sqrt(rad2 - aside), 0) / length;
        return ratio > 1 ? float.PositiveInfinity : ratio;
    }

    private static void Take(collideData collide, float ratio, v3d contact, v3d normal, int postIndex)
    {
        collide.ratio = ratio;
        collide.pos = contact;
        collide.normal = v3d.normalize(normal);
        collide.postIndex = postIndex;
    }
}
