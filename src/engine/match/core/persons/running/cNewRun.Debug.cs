namespace ME;

public partial class cNewRun
{
    /// <summary>Tells of every section that is added.</summary>
    [OutlivesMatch] public static bool RunDebug;

    public static readonly RunSectionComparer s_TimeComparer = new();

    /// <summary>Reports where another run differs.</summary>
    public void equals(cNewRun run)
    {
        cMatch.compare(m_Stop, run.m_Stop);
        cMatch.compare(sectionCount, run.sectionCount);
        for (int i = 0; i < Math.Min(sectionCount, run.sectionCount); i++)
            m_Sections[i].equals(run.m_Sections[i]);
    }

    /// <summary>Cuts the run at the visible time and lets it go on as it was for as long again.</summary>
    public void SyncToVisibleTime(float visibleTime)
    {
        v3d place = EvaluatePositionUnclamped(visibleTime);
        v3d speed = EvaluateVelocityUnclamped(visibleTime);
        int index = getSectionIndex(visibleTime);
        v3d acceleration = index < 0 ? v3d.zero : m_Sections[index].LastSectionAcc;
        chopEnd(visibleTime);
        m_Stop = visibleTime;
        addSection(visibleTime, place, speed, acceleration);
    }

    private static void TellSection(float startTime, v3d pos, v3d vel, v3d acc)
    {
        if (RunDebug)
            Log.Info($"Slide Tackle: adding section {startTime} pos {pos} vel {vel} acc {acc}");
    }
}
