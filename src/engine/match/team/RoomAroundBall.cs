namespace ME;

/// <summary>The circle round a dead ball that opponents keep out of, also on their way past it.</summary>
internal static class RoomAroundBall
{
    private const float HalfLength = PitchData.Dimensions.Pitch.HalfLength, HalfWidth = PitchData.Dimensions.Pitch.HalfWidth;
    private const float Tolerance = 0.1f, Berth = 1, Stretch = MathF.PI / 4, Step = MathF.PI / 8;

    /// <summary>His goal, or where he turns on the way to it: out of the circle, or along a tangent.</summary>
    public static v3d NextStop(v3d ball, v3d from, v3d goal, float room)
    {
        v3d offset = v3d.flattenZ(from - ball), way = v3d.flattenZ(goal - from);
        float distance = v3d.length(offset), least = room - Tolerance;
        if (distance < least)
            return v3d.dot(offset, way) > 0 && v3d.distXY(goal, ball) >= least ? goal : WayOut();
        float nearest = Math.Clamp(-v3d.dot(offset, way) / MathF.Max(v3d.lengthSquared(way), Tolerance), 0, 1);
        if (v3d.length(offset + way * nearest) >= least)
            return goal;
        float clear = room + Berth, radius = clear / Maths.Cos(Stretch);
        float turn = Maths.Acos(MathF.Min(clear / distance, 1)) + Stretch;
        if (v3d.xyDirectionTo(offset, goal - ball) < 0)
            turn = -turn;
        return OnPitch(turn, radius) ?? OnPitch(-turn, radius) ?? from;

        v3d WayOut()
        {
            for (float angle = 0; angle < MathF.PI; angle += Step)
            {
                if ((OnPitch(angle, room) ?? OnPitch(-angle, room)) is { } stop)
                    return stop;
            }
            return from;
        }

        v3d? OnPitch(float angle, float away)
        {
            v3d direction = distance < Tolerance ? new v3d(1, 0, 0) : offset / distance;
            v3d stop = v3d.flattenZ(ball) + v3d.rotateXY(direction, angle) * away;
            return MathF.Abs(stop.vx) <= HalfLength && MathF.Abs(stop.vy) <= HalfWidth ? stop : null;
        }
    }
}
