namespace ME;

/// <summary>Posts and nets as lines on the ground, which no run may cross.</summary>
public static class GoalNets
{
    /// <summary>The side nets reach this far out, so that nobody brushes a post.</summary>
    private const float Front = 44.8f;
    private const float Back = 46.95f;
    private const float Side = 3.66f;

    /// <summary>When a motion first crosses a net; infinity when it does not within the duration.</summary>
    public static float FirstContact(v3d pos, v3d vel, v3d acc, float duration)
    {
        float first = float.PositiveInfinity;
        if (MathF.Abs(pos.vx) + (MathF.Abs(vel.vx) + MathF.Abs(acc.vx) * duration / 2f) * duration < Front)
            return first;

        for (int sign = -1; sign <= 1; sign += 2)
        {
            (float sideEarly, float sideLate) = TimesAt(sign * Side, pos.vy, vel.vy, acc.vy);
            (float backEarly, float backLate) = TimesAt(sign * Back, pos.vx, vel.vx, acc.vx);
            foreach (float time in (ReadOnlySpan<float>)[sideEarly, sideLate])
                if (IsSooner(time) && MathF.Abs(At(time).vx) is >= Front and <= Back)
                    first = time;
            foreach (float time in (ReadOnlySpan<float>)[backEarly, backLate])
                if (IsSooner(time) && MathF.Abs(At(time).vy) <= Side)
                    first = time;
        }
        return first;

        bool IsSooner(float time) => time > 0f && time <= duration && time < first;
        v3d At(float time) => cRunSection.EvaluatePositionCurve(time, pos, vel, acc);
    }

    public static bool AreBetween(v3d from, v3d to) => FirstContact(from, to - from, v3d.zero, 1f) <= 1f;

    /// <summary>A place from which both sides of the nearest post can be reached.</summary>
    public static v3d BeforeNearestPost(v3d pos) => new(MathF.CopySign(Front - 0.3f, pos.vx), MathF.CopySign(Side, pos.vy), 0f);

    /// <summary>The two roots, in the form that also holds without acceleration. One that does not exist is not finite.</summary>
    private static (float, float) TimesAt(float line, float place, float speed, float acceleration)
    {
        float gap = place - line;
        float q = -(speed + MathF.CopySign(MathF.Sqrt(speed * speed - 2f * acceleration * gap), speed));
        return (2f * gap / q, q / acceleration);
    }
}
