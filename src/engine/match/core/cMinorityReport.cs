/*
 * Keeps highlight reports in the order they were created and finds them by start time.
 * CreateNewReport appends an empty report that the caller fills in; the lookups fall back to the
 * last entry, which works because ChopEnd leaves the placeholder at index 0 in place.
 */
namespace ME;

/// <summary>The book of highlights. It begins with a placeholder that counts as shown.</summary>
public class cMinorityReport
{
    public class Report
    {
        public bool shownReport;
        public float startTime, endTime;
        public MatchEventType minorityReportType;
    }

    public float lastReportEndTime;
    public readonly List<Report> reports = [new Report { shownReport = true }];

    public Report CreateNewReport()
    {
        var report = new Report();
        reports.Add(report);
        return report;
    }

    /// <summary>
    /// Gives the first unshown report that began before the time. Failing that, the last entry
    /// comes back even if it is shown or starts later, so the caller must check it.
    /// </summary>
    public Report GetReport(float time)
    {
        for (int i = 1; i < reports.Count; i++)
            if (!reports[i].shownReport && reports[i].startTime < time)
                return reports[i];
        return reports[^1];
    }

    /// <summary>
    /// Searches from the newest back and ignores shownReport, unlike GetReport.
    /// </summary>
    public Report GetLiveReport(float time)
    {
        for (int i = reports.Count - 1; i >= 0; i--)
            if (reports[i].startTime < time)
                return reports[i];
        return reports[^1];
    }

    public void ChopEnd(float time)
    {
        // Going backwards keeps the remaining indexes right after a removal, and stopping above 0
        // spares the placeholder.
        for (int i = reports.Count - 1; i > 0; i--)
            if (reports[i].startTime > time)
                reports.RemoveAt(i);
    }
}
