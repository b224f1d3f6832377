/*
 * Reads a lean from stored sections: the last one begun by the given time leads linearly from its
 * start lean to its target. Before the first section, and after Cleanup has dropped the list, the
 * lean is 0.
 */
namespace VisualEngine;

/// <summary>A person's lean over time. A match writes no sections, so nobody leans in one.</summary>
public sealed class TurnLeanTimeline(
    RunTimeline runTimeline, OverrideRunTimeline overrideRunTimeline, List<OverrideSegmentInfo> overrideSegments)
{
    internal List<LeanSection>? m_LeanSections = [];
    internal readonly List<OverrideSegmentInfo> m_OverrideSegments = overrideSegments;
    internal readonly RunTimeline m_OriginalRunTimeline = runTimeline;
    internal readonly OverrideRunTimeline m_OverrideRunTimeline = overrideRunTimeline;

    public float GetLeanAtTime(float time)
    {
        if (m_LeanSections == null)
            return 0;
        // The binary search needs the sections in order of time.
        int index = SearchHelpers.BinarySearch.FindBeforeOrAtTime(m_LeanSections, m_LeanSections.Count, time);
        if (index < 0)
            return 0;
        LeanSection section = m_LeanSections[index];
        // A section without length is at its target at once.
        float share = section.Duration > 0 ? Math.Clamp((time - section.StartTime) / section.Duration, 0, 1) : 1;
        return section.StartLean + (section.TargetLean - section.StartLean) * share;
    }

    public void Cleanup()
    {
        m_LeanSections?.Clear();
        m_LeanSections = null;
    }
}
