namespace ME;

public partial class cMatch
{
    /// <summary>Books a highlight by offsets from the present state. Only a kick-off can be one.</summary>
    public void setMinorityReport(float start, float end, MatchEventType eventType)
    {
        if (eventType != MatchEventType.KickOff)
            return;
        cMinorityReport.Report report = minorityReport.CreateNewReport();
        (report.startTime, report.endTime, report.minorityReportType) = (time + start, time + end, eventType);
    }

    /// <summary>
    /// The time to show: the start of a highlight that a fast pace has run past, unless the last one still covered it.
    /// </summary>
    public float checkHighlightTime(float time, bool markAsShown)
    {
        cMinorityReport.Report report = minorityReport.GetReport(time);
        if (report.shownReport || report.startTime >= time)
            return time;

        float shownUntil = minorityReport.lastReportEndTime;
        if (markAsShown)
            (report.shownReport, minorityReport.lastReportEndTime) = (true, report.endTime);
        return report.startTime > shownUntil ? report.startTime + shortestState : time;
    }
}
