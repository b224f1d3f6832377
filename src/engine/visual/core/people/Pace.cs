namespace VisualEngine;

/// <summary>
/// Between two clips a man must make good what they moved him from his simulated place, and a press may plan his way anew. Where
/// that would have him run faster than anybody can, or stop dead, he trails a little behind the plan, but is where it wants him
/// when he has a ball to meet.
/// </summary>
internal sealed class Pace(AnimationPlayerNode node)
{
    // Metres per second, and per second again for what changes a speed.
    private const float Fastest = 9.8f, FastestLunge = 14, CatchesUpBy = 2, HeadStart = 0.6f, MakesGoodBy = 2.5f;
    private const float HardestStop = 260, QuickestChange = 35;

    /// <summary>More time than this between two frames means another moment of the match.</summary>
    private const float LongestFrame = 0.3f;

    private float shownTime = float.NegativeInfinity, passed;
    private Vector3 planned, behind, velocity;
    private Vector2 stride;

    /// <summary>How fast his distance from the planned place changes.</summary>
    public Vector3 Change { get; private set; }

    /// <summary>Gives the place at which he is drawn.</summary>
    public Vector3 Follow(Vector3 plan, float time)
    {
        passed = time - shownTime;
        Vector3 before = planned + behind, planStep = plan - planned;
        (shownTime, planned) = (time, plan);
        if (MathF.Abs(passed) > LongestFrame)
            behind = velocity = Change = Vector3.Zero;
        if (passed is <= 0 or > LongestFrame)
            return plan + behind;

        // Who is put elsewhere at a restart, or has an ability that makes him faster than others, is followed at once.
        RunTimeline run = node.RunTimeline;
        float simulated = Vector3.Distance(run.GetPositionAtTime(time), run.GetPositionAtTime(time - passed)) / passed;
        float fastest = MathF.Min(MathF.Max(Fastest, simulated + HeadStart), planStep.Length() / passed + CatchesUpBy);
        Vector3 step = Ways.Shorten(plan - before, fastest * passed);
        Vector3 stop = step / passed - velocity;
        if (step.Length() < velocity.Length() * passed && stop.Length() > HardestStop * passed
            && node.OverrideRunTimeline.HasRunAtTime(time))
            step = (velocity + Ways.Shorten(stop, HardestStop * passed)) * passed;
        Vector3 allowed = Ways.Shorten(before + step - plan, MakesGoodBy * SecondsToContact(time));
        // A press may leave him no time at all. Better that he misses the ball by a step than that he leaps to it.
        step = Ways.Shorten(plan + allowed - before, MathF.Max(FastestLunge, simulated) * passed);
        velocity = step / passed;
        Change = (before + step - plan - behind) / passed;
        behind = before + step - plan;
        return plan + behind;
    }

    /// <summary>
    /// The speed sideways and forwards that his limbs answer. A press may stop or turn him at once, but they need some steps.
    /// </summary>
    public (float Strafe, float Forwards) Stride(Vector2 speed)
    {
        Vector2 change = speed - stride;
        float most = passed is >= 0 and <= LongestFrame ? QuickestChange * passed : float.PositiveInfinity;
        stride = change.Length() <= most ? speed : stride + change * (most / change.Length());
        return (stride.X, stride.Y);
    }

    private float SecondsToContact(float time)
    {
        float seconds = float.PositiveInfinity;
        foreach (OverrideRunTimeline.Run run in node.OverrideRunTimeline.Runs)
        {
            if (run.EventTime >= time)
                seconds = MathF.Min(seconds, run.EventTime - time);
        }
        return seconds;
    }
}
