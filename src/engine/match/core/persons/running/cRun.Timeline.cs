namespace ME;

/// <summary>A run that belongs to nobody: single pieces in absolute time. A stop time of 0 means that it goes on.</summary>
public partial class cRun(v3d initPosition, v3d initVelocity, float stopTime, v3d initAcceleration)
{
    public readonly List<cRunSection> sections = [new cRunSection(0f, initPosition, initVelocity, initAcceleration)];
    public float stop = stopTime;

    public int numSections => sections.Count;

    public void addSection(float t, v3d pos, v3d vel, v3d acc) => sections.Add(new cRunSection(t, pos, vel, acc));

    public v3d position(float t) => SectionAt(Stopped(t)).EvaluatePosition(Stopped(t));

    public v3d velocity(float t) => SectionAt(Stopped(t)).EvaluateVelocity(Stopped(t));

    /// <summary>Brakes so as to end at the same point, half the braking time later.</summary>
    public bool stopAtEnd(float accel)
    {
        cRunSection last = sections[^1];
        float speed = v3d.length(last.vel);
        float halfBraking = speed / (2f * accel);
        if (sections.Count < 3 || speed <= 0f || stop - halfBraking <= last.StartTime)
            return false;

        addSection(stop - halfBraking, position(stop - halfBraking), last.vel, last.vel * (-accel / speed));
        stop += halfBraking;
        StandAtStop();
        return true;
    }

    /// <summary>Where there is no room to brake, the run ends dead.</summary>
    public bool alwaysStopAtEnd(float accel)
    {
        if (stopAtEnd(accel))
            return true;
        StandAtStop();
        return false;
    }

    public void chopEnd(float time)
    {
        if (time < 0f)
            cDebugMatch.breaky();
        while (sections.Count > 1 && time < sections[^1].StartTime)
            sections.RemoveAt(sections.Count - 1);
        stop = MathF.Min(stop, time);
    }

    private void StandAtStop() => addSection(stop, position(stop), v3d.zero, v3d.zero);

    private float Stopped(float t) => stop > 0f && stop < t ? stop : t;

    private cRunSection SectionAt(float t) =>
        sections[Math.Max(SearchHelpers.BinarySearch.FindBeforeOrAtTime(sections, sections.Count, t), 0)];
}
