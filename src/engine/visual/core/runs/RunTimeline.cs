/*
 * Keeps a run as sections in order of start time and evaluates the one in force, after holding the
 * asked time between Start and Stop. To write a path anew, call Clear, fill lists from
 * SpareSubSections, pass them to AddSection and set Stop, which Clear puts to 0 and AddSection
 * leaves alone. ChopStart and ChopEnd trim the ends, and the events tell listeners from which time
 * things changed.
 */
namespace VisualEngine;

/// <summary>Where the simulation says that one person is.</summary>
public sealed class RunTimeline
{
    private const int UsualSections = 16, UsualPieces = 5;

    public bool isReferee;

    private readonly List<List<RunEntry>> spareLists = [];
    /// <summary>
    /// The first this many spare lists are in use; those after them are free.
    /// </summary>
    private int spareListsLent;
    private List<RunAccelerationChange> m_Sections = new(UsualSections);
    /// <summary>
    /// Remembers the section of the last position query. Edits need not reset it, since Covers
    /// checks it against the current list before use.
    /// </summary>
    private int m_LastPositionQueryTimeSectionIndex = -1;

    public event Action<float>? OnChopStart;
    public event Action<float>? OnTimelineChanged;

    public float Start => m_Sections.Count == 0 ? 0 : m_Sections[0].StartTime;

    /// <summary>Beyond it he stands where he was then.</summary>
    public float Stop { get; set; }

    public List<RunAccelerationChange> GetSections() => m_Sections;

    public bool IsPositionValidAtTime(float time) => !(time > Stop);

    public Vector3 GetPositionAtTime(float time)
    {
        float held = HoldInside(time);
        if (!Covers(m_LastPositionQueryTimeSectionIndex, held))
            m_LastPositionQueryTimeSectionIndex = m_Sections.IndexAt(held);
        int index = m_LastPositionQueryTimeSectionIndex;
        return index < 0 ? Vector3.Zero : EarlierAtBoundary(index, time).EvaluatePosition(held);
    }

    public Vector3 GetVelocityAtTime(float time)
    {
        // A referee's velocity drops to zero beyond Stop; others keep the one they had at Stop.
        if (isReferee && time > Stop)
            return Vector3.Zero;
        float held = HoldInside(time);
        int index = m_Sections.IndexAt(held);
        return index < 0 ? Vector3.Zero : EarlierAtBoundary(index, time).EvaluateVelocity(held);
    }

    public void AddSection(PlayerMovementLogicSourceType source, List<RunEntry>? subSections, RunEntry entry)
    {
        var section = new RunAccelerationChange(source, source, subSections, entry);
        m_Sections.Put(section, RunAccelerationChangeComparer.Shared);
        OnTimelineChanged?.Invoke(section.StartTime);
    }

    /// <summary>An empty list, lent until the next <see cref="Clear"/>: every path is written anew in every frame.</summary>
    public List<RunEntry> SpareSubSections()
    {
        if (spareListsLent == spareLists.Count)
            spareLists.Add(new List<RunEntry>(UsualPieces));
        // After Clear the same lists are handed out and emptied again, so sections made before it
        // must no longer be read.
        List<RunEntry> list = spareLists[spareListsLent++];
        list.Clear();
        return list;
    }

    /// <summary>The section in force at the time stays, or he who has stood still for long would have no place at all.</summary>
    public void ChopStart(float time)
    {
        if (time >= Stop || m_Sections.Count < 2)
            return;
        // With starts 0, 1 and 2, a cut at 1.5 removes the first. A time before all sections gives
        // a negative index, which Max turns into removing nothing.
        m_Sections.RemoveRange(0, Math.Max(m_Sections.IndexAt(time), 0));
        OnChopStart?.Invoke(time);
    }

    public void ChopEnd(float time)
    {
        int last = Math.Max(m_Sections.IndexAt(time), 0);
        // Of several sections with the same start, the first is kept: starts 0, 1, 1 and 2 cut at
        // 1.5 leave 0 and 1.
        while (last > 0 && m_Sections[last - 1].StartTime == m_Sections[last].StartTime)
            last--;
        if (m_Sections.Count > 0)
            m_Sections.RemoveRange(last + 1, m_Sections.Count - last - 1);
        Stop = MathF.Min(Stop, time);
        OnTimelineChanged?.Invoke(time);
    }

    public void Clear()
    {
        m_Sections.Clear();
        spareListsLent = 0;
        Stop = 0;
    }

    /// <summary>Takes the list itself, not a copy.</summary>
    public void OverrideRunTimeline(List<RunAccelerationChange> sections)
    {
        m_Sections = sections;
        if (sections.Count > 0)
            Stop = sections[^1].StartTime;
    }

    private float HoldInside(float time) => time < Start ? Start : MathF.Min(time, Stop);

    /// <summary>
    /// Both ends count as covered. On a shared boundary either index will do, because
    /// EarlierAtBoundary steps back from the later section.
    /// </summary>
    private bool Covers(int index, float time) =>
        index >= 0 && index < m_Sections.Count && m_Sections[index].StartTime <= time
        && time <= (index + 1 < m_Sections.Count ? m_Sections[index + 1].StartTime : Stop);

    /// <summary>
    /// Exactly at a section's start the one before it still answers: with starts 0 and 2, time 2
    /// evaluates the first at its end.
    /// </summary>
    private RunAccelerationChange EarlierAtBoundary(int index, float time) =>
        m_Sections[index > 0 && m_Sections[index].StartTime == time ? index - 1 : index];
}
