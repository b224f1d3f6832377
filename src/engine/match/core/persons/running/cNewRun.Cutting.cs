using System.Runtime.InteropServices;

namespace ME;

public partial class cNewRun
{
    public void ClearSections()
    {
        m_Sections.Clear();
        ClearPositionCache();
    }

    public void Clear()
    {
        ClearSections();
        m_Stop = 0f;
    }

    /// <summary>The section in force at an absolute time and all after it.</summary>
    public void AddSectionsFrom(float time, List<cRunSection> list)
    {
        int first = Math.Max(getSectionIndex(time), 0);
        while (first > 0 && m_Sections[first - 1].StartTime == m_Sections[first].StartTime)
            first--;
        list.AddRange(CollectionsMarshal.AsSpan(m_Sections)[first..]);
    }

    /// <summary>Makes the run go on as it was planned when those sections were read.</summary>
    public void PutBack(List<cRunSection> ahead, float stop)
    {
        while (ahead.Count > 0 && m_Sections.Count > 0 && m_Sections[^1].StartTime >= ahead[0].StartTime)
            m_Sections.RemoveAt(m_Sections.Count - 1);
        foreach (cRunSection section in ahead)
            m_Sections.Add(section with { TimelineID = Match.TimelineID });
        m_Stop = stop;
        ClearPositionCache();
    }

    /// <summary>Forgets what starts after an absolute time, but never the first section.</summary>
    public void chopEnd(float time)
    {
        while (m_Sections.Count > 1 && m_Sections[^1].StartTime > time)
        {
            m_Sections.RemoveAt(m_Sections.Count - 1);
            ClearPositionCache();
        }
        if (m_Sections.Count > 0 && m_Sections[^1].LastSectionStartTime > time)
        {
            m_Sections[^1] = m_Sections[^1].Until(time);
            ClearPositionCache();
        }
        m_Stop = MathF.Min(m_Stop, time);
    }

    public void ChopEndRelativeToSimTime(float t) => chopEnd(Match.SimTime + t);

    /// <summary>
    /// Makes an absolute time the end of the run. A person whose run was over by then has come to rest meanwhile.
    /// </summary>
    public void FinishAtTime(float time, bool zeroVelocity = false, bool isSubsequent = false)
    {
        chopEnd(time);
        if (m_Stop < time)
            ComeToRest(time);
        m_Stop = time;
    }

    /// <summary>Drops history. The remaining first section still answers for the times before it.</summary>
    public bool chopStart(float time)
    {
        if (time >= m_Stop)
            return false;
        int dropped = 0;
        for (; m_Sections.Count - dropped > 1 && time > m_Sections[dropped + 1].StartTime; dropped++)
        {
            if (m_Sections[dropped].IndependentSection)
                Log.Info("Removing independent section!");
        }
        if (dropped == 0)
            return false;
        m_Sections.RemoveRange(0, dropped);
        droppedSections += dropped;
        ClearPositionCache();
        return true;
    }

    /// <summary>
    /// Cuts the run at the live time, or lets the person stand where he was seen to stop. Answers whether he had stopped.
    /// </summary>
    public bool syncToLiveTime(float liveTime)
    {
        chopEnd(liveTime);
        if (liveTime <= m_Stop)
            return false;
        if (m_Sections.Count > 0)
            addSection(false, liveTime - m_Stop, endPosition(), v3d.zero, v3d.zero);
        m_Stop = liveTime;
        return true;
    }

    public void MarkSectionsAsIndependent(float startTime, float endTime)
    {
        for (int i = 0; i < m_Sections.Count; i++)
        {
            cRunSection section = m_Sections[i];
            if (section.StartTime < startTime || section.StartTime > endTime)
                continue;
            section.IndependentSection = true;
            m_Sections[i] = section;
        }
    }

    /// <summary>Splits the run at an absolute time; the motion stays as planned.</summary>
    public void ScaleFromTime(float scale, float lastUnscaledStopTime)
    {
        int index = getSectionIndex(lastUnscaledStopTime);
        if (index < 0)
            return;
        m_Sections.Insert(index + 1, m_Sections[index].From(lastUnscaledStopTime));
        if (RunDebug)
            Log.Info("Slide Tackle: scaling run");
        ClearPositionCache();
    }

    /// <summary>Runs stay as planned: a person who arrives early waits.</summary>
    public void Scale(float scale, int startingIndex) { }

    /// <summary>
    /// Momentum carries a person on who stopped only just before. Further back the run may have been seen already, so
    /// there he stood.
    /// </summary>
    private void ComeToRest(float time)
    {
        const float Braking = 9f;
        const float LongestGap = 1f;
        if (time - m_Stop < LongestGap && !IsZero(endVelocity()))
        {
            runToStandstill(Braking);
            chopEnd(time);
        }
        if (m_Stop < time && m_Sections.Count > 0)
            addSection(true, time - m_Stop, endPosition(), v3d.zero, v3d.zero);
    }

    private static bool IsZero(v3d v) => v.vx == 0f && v.vy == 0f && v.vz == 0f;
}
