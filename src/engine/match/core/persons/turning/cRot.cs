namespace ME;

/// <summary>
/// Where a person faces. Angle 0 faces -y and a quarter turn faces +x. Times count from the moment the rotation was
/// built; a stop time of 0 means that it goes on.
/// </summary>
public partial class cRot
{
    public const float maxSpeed = 3f;
    public const float maxAcc = 30f;

    /// <summary>Turns are planned in every state for everybody; this one is filled again for each.</summary>
    [OutlivesMatch] private static readonly cRot planned = new();

    public readonly List<cRotSection> sections = [];
    public float m_Stop;

    /// <summary>1 once a turn was planned: the per-state update of the player's rotation then leaves it alone.</summary>
    public int flag;

    public cRot() { }

    public cRot(float ang, float vel, float acc, float stopTime)
    {
        if (!float.IsNegativeInfinity(ang))
            addSection(ang, vel, acc, 0f, stopTime);
    }

    public float stop { get => m_Stop; set => m_Stop = value; }
    public int numSections => sections.Count;

    /// <summary>Adds a section at a start time; a stop time of 0 leaves the present one.</summary>
    public void addSection(float ang, float vel, float acc, float t, float stop)
    {
        if (sections.Count > 0 && sections[^1].StartTime == t)
            sections.RemoveAt(sections.Count - 1);
        sections.Add(new cRotSection(t, ang, vel, acc));
        if (stop != 0f)
            m_Stop = stop;
    }

    public float angle(float t)
    {
        if (sections.Count == 0)
            return 0f;
        t = Stopped(t);
        return t == 0f ? sections[0].ang : sections[IndexAt(t)].EvaluateAngle(t);
    }

    public float angvel(float t)
    {
        if (sections.Count == 0)
            return 0f;
        t = Stopped(t);
        return t == 0f ? sections[0].vel : sections[IndexAt(t)].EvaluateAngularVelocity(t);
    }

    public void chopEnd(float t)
    {
        while (sections.Count > 0 && sections[^1].StartTime > t)
            sections.RemoveAt(sections.Count - 1);
        m_Stop = MathF.Min(m_Stop, t);
    }

    /// <summary>Lets another rotation follow this one.</summary>
    public void combine(cRot rot)
    {
        foreach (cRotSection section in rot.sections)
            sections.Add(new cRotSection(section.StartTime + m_Stop, section.ang, section.vel, section.acc));
        m_Stop += rot.m_Stop;
    }

    public float averageAngvel() => clamp(angle(m_Stop) - angle(0f)) / m_Stop;

    private float Stopped(float t) => m_Stop > 0f && m_Stop < t ? m_Stop : t;

    private int IndexAt(float t)
    {
        return Math.Max(SearchHelpers.BinarySearch.FindBeforeOrAtTime(sections, sections.Count, t), 0);
    }
}
