namespace ME;

/// <summary>
/// A heading kept like a run: each section begins where the timeline stops, in absolute time, and nothing is clamped.
/// Queries take offsets from <see cref="Match.SimTime"/>.
/// </summary>
public class cNewRot
{
    public const float maxSpeed = 6f;
    public const float maxAcc = 60f;

    public readonly List<cRotSection> sections = [new cRotSection(0f, 0f, 0f, 0f)];
    public float stop;

    public int numSections => sections.Count;

    /// <summary>Unlike that of <see cref="cRot"/>, this arc is at most half a turn wide.</summary>
    public static bool insideArc(float ang, float ang0, float ang1) =>
        cRot.clamp(ang - ang0) >= 0f && cRot.clamp(ang - ang1) <= 0f;

    public float angle(float t) => SectionAt(Match.SimTime + t).EvaluateAngle(Match.SimTime + t);

    public float angvel(float t) => SectionAt(Match.SimTime + t).EvaluateAngularVelocity(Match.SimTime + t);

    public void addSection(float duration, float ang, float vel, float acc)
    {
        sections.Add(new cRotSection(stop, ang, vel, acc));
        stop += duration;
    }

    /// <summary>Forgets what starts after an absolute time, but never the first section.</summary>
    public void chopEnd(float time)
    {
        while (sections.Count > 1 && sections[^1].StartTime > time)
            sections.RemoveAt(sections.Count - 1);
        stop = MathF.Min(stop, time);
    }

    /// <summary>
    /// Cuts the timeline at the live time, or lets it turn on evenly until then. Answers whether it had stopped.
    /// </summary>
    public bool syncToLiveTime(float liveTime)
    {
        chopEnd(liveTime);
        if (liveTime <= stop)
            return false;

        cRotSection last = sections[^1];
        if (last.acc != 0f)
            addSection(liveTime - stop, last.EvaluateAngle(stop), last.EvaluateAngularVelocity(stop), 0f);
        stop = liveTime;
        return true;
    }

    private cRotSection SectionAt(float time) =>
        sections[Math.Max(SearchHelpers.BinarySearch.FindBeforeOrAtTime(sections, sections.Count, time), 0)];
}
