/*
 * Copies the contacts and contact blends of a time window, and later rebuilds them in a live
 * timeline around a given ball.
 */
namespace VisualEngine.StandalonePlayer;

/// <summary>What bends the ball from its flight to a contact.</summary>
public sealed class VESP_ContactBallTimeline
{
    public VESP_ContactBlendSegment[] ContactBlends = [];
    public VESP_ContactTimelinePoint[] Points = [];

    /// <summary>
    /// Both ends must lie in the window, bounds included: for 10 to 14, a blend from 9.9 to 11 is
    /// left out.
    /// </summary>
    public static VESP_ContactBallTimeline Of(ContactBallTimeline contacts, float start, float end) => new()
    {
        ContactBlends =
        [
            .. contacts.m_segments.Where(blend => blend.m_startTime >= start && blend.m_endTime <= end)
                .Select(VESP_ContactBlendSegment.Of),
        ],
        Points =
        [
            .. contacts.Contacts.Where(point => point.Time >= start && point.EndTme <= end).Select(VESP_ContactTimelinePoint.Of),
        ],
    };

    /// <summary>
    /// Replaces what target held, so calling it twice does not double the entries.
    /// </summary>
    public void PopulateOriginal(ContactBallTimeline target, BallTimeline ball)
    {
        target.Contacts.Clear();
        foreach (VESP_ContactTimelinePoint point in Points)
            target.Contacts.Add(point.ConvertToOriginal(ball));
        target.m_segments.Clear();
        foreach (VESP_ContactBlendSegment blend in ContactBlends)
            target.m_segments.Add(blend.ConvertToOriginal(ball));
    }
}
