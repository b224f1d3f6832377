namespace ME;

// Runs that bend into a goal's frame, though neither their start nor their end is in it.
public partial class cPerson
{
    private const int HalvingSteps = 4;

    /// <summary>
    /// Accelerates a person less where the run from a section on would else bend through a net, and lets him run on to the end
    /// position from there. A run that no lesser acceleration saves stays as planned. Answers whether the run has changed.
    /// </summary>
    public bool checkGoalArcs(int sectionStart, v3d endPos)
    {
        for (int i = sectionStart; i < newRun.sectionCount; i++)
        {
            cRunSection section = newRun.sections[i];
            float end = section.TotalSubSections > 1 ? section.SubSections![1].StartTime
                : i + 1 < newRun.sectionCount ? newRun.sections[i + 1].StartTime
                : newRun.stop;
            float duration = end - section.StartTime;
            if (checkGoalArcs1(section.pos, section.vel, section.acc, duration) is not { } factor || factor == 1f)
                continue;
            newRun.chopEnd(section.StartTime);
            newRun.addSection(duration, section.pos, section.vel, section.acc * factor);
            moveTo(endPos, MathF.Max(v3d.length(newRun.endVelocity()), RouteSpeed), maxiAccel);
            return true;
        }
        return false;
    }

    /// <summary>The share of an acceleration that keeps a section off all nets, if one does.</summary>
    private float? checkGoalArcs1(v3d pos, v3d vel, v3d acc, float duration)
    {
        if (!MeetsNet(1f))
            return 1f;
        float? best = null;
        float factor = 1f, step = 0.5f;
        for (int i = 0; i < HalvingSteps; i++)
        {
            bool meets = MeetsNet(factor);
            if (!meets)
                best = factor;
            factor += meets ? -step : step;
            step /= 2f;
        }
        return best;

        bool MeetsNet(float share) => match.goals.Any(goal =>
            goal.goalBoxes.Any(box => getGoalArcTimes(pos, vel, acc * share, duration, box).Count > 0));
    }

    /// <summary>When a section of constant acceleration crosses the edges of a box, in seconds from its start.</summary>
    public static List<float> getGoalArcTimes(v3d pos, v3d vel, v3d acc, float duration, v3d[] box)
    {
        List<float> times = [];
        foreach (v3d corner in box)
        {
            AddCrossings(pos.vx - corner.vx, vel.vx, acc.vx, t => IsBetween(At(t).vy, box[1].vy, box[0].vy));
            AddCrossings(pos.vy - corner.vy, vel.vy, acc.vy, t => IsBetween(At(t).vx, box[1].vx, box[0].vx));
        }
        times.Sort();
        return times;

        v3d At(float t) => cRunSection.EvaluatePositionCurve(t, pos, vel, acc);

        void AddCrossings(float distance, float speed, float acceleration, Func<float, bool> isOnEdge)
        {
            foreach (float t in Zeros(distance, speed, acceleration / 2f))
            {
                if (t >= 0f && t <= duration && isOnEdge(t))
                    times.Add(t);
            }
        }
    }

    private static bool IsBetween(float value, float low, float high) => low <= value && value <= high;

    /// <summary>Of c + b t + a t².</summary>
    private static float[] Zeros(float c, float b, float a)
    {
        const float Straight = 0.00001f;
        if (MathF.Abs(a) < Straight)
            return MathF.Abs(b) < Straight ? [] : [-c / b];
        float root = b * b - 4f * a * c;
        if (root < 0f)
            return [];
        root = MathF.Sqrt(root);
        return [(-b - root) / (2f * a), (-b + root) / (2f * a)];
    }
}
