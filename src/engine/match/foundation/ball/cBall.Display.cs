/*
 * Decides once a frame whether the path and target marker are to be drawn, hidden or left alone.
 * DisplaySectionAtTime finds the flight and the section in force and acts only when that section
 * differs from lastDrawnSection. FindEnd then measures the stretch, and ShowPath works out the
 * dots from the flight's formula and an offset taken from the shown ball. VESample has to be
 * refreshed before ShowPath reads it, which DisplaySectionAtTime sees to.
 */
namespace ME;

/// <summary>The dotted path of a lofted ball and the marker on its target.</summary>
public partial class cBall
{
    /// <summary>The shown ball's place in the scene at a match time; filled by the visual engine.</summary>
    public static Func<float, Vector3>? ShownPosition;

    public bool EnableBallPath = true;
    public bool EnableBallTarget = true;
    [WhenShown] public cCurveSection? lastDrawnSection;
    [WhenShown] public VisualTimelineSample? VESample;

    private readonly List<Vector3> dots = [];

    /// <summary>Called once a frame with the shown time.</summary>
    public void DisplaySectionAtTime(float time)
    {
        if ((!EnableBallPath && !EnableBallTarget) || ShownPosition == null)
        {
            HidePath();
            // Without this, switching the display on again during the same section would count as
            // already drawn.
            lastDrawnSection = null;
            return;
        }
        float now = match.time;
        CheckForNeedingNewSample(now, now + 5, 200);
        int index = TravelIndexAtTime(now + time);
        p3d flight = sections[index];
        // Sections count from the kick: at match time 100 with an offset of 0.5, a flight begun at
        // 98 is asked for 2.5.
        int sectionIndex = flight.GetSectionIndexAtTime(now + time - flight.t);
        cCurveSection section = flight.sections[sectionIndex];
        if (section == lastDrawnSection)
            return;

        // Noted before the checks, so that a section not worth showing is hidden once and not
        // judged again each frame.
        lastDrawnSection = section;
        if (!IsWorthShowing(section) || !FindEnd(index, sectionIndex, out int count, out float span))
        {
            HidePath();
            return;
        }
        ShowPath(flight, section, count, span, now);
    }

    private static bool IsWorthShowing(cCurveSection section) =>
        section.DrawTrajectory && (section.vel.vz > 1 || section.pos.vz > 0.31f)
            && !MatchdayData.instance.IsInFastModeHandler.Execute();

    /// <summary>Two dots a metre up to where the section ends.</summary>
    private bool FindEnd(int index, int sectionIndex, out int count, out float span)
    {
        p3d flight = sections[index];
        cCurveSection section = flight.sections[sectionIndex];
        (count, span) = (0, 0);
        if (sectionIndex + 1 < flight.sections.Count)
        {
            cCurveSection next = flight.sections[sectionIndex + 1];
            // A stretch of 10.2 metres gives 20.4, rounded up to 21 dots.
            count = (int)MathF.Ceiling(2 * v3d.dist(section.pos, next.pos));
            span = next.t - section.t;
            return true;
        }
        // The last section of the last flight has no successor to mark its end, so no path is
        // drawn.
        if (index + 1 >= sections.Count)
            return false;
        p3d following = sections[index + 1];
        count = (int)MathF.Ceiling(2 * v3d.dist(section.pos, following.kickPosition));
        span = following.t - section.t;
        return true;
    }

    private void ShowPath(p3d flight, cCurveSection section, int count, float span, float now)
    {
        // The offset between the shown ball and the calculated one is blended in along the path:
        // of four dots, the first takes none of it and the others 0.25, 0.5 and 0.75.
        Vector3 shift = VESample!.GetPosition(now) - flight.position(section, 0).ToScreen(true);
        dots.Clear();
        for (int i = 0; i < count; i++)
            dots.Add(flight.position(section, span / count * i).ToScreen(true) + shift * Math.Clamp((float)i / count, 0, 1));

        if (EnableBallPath)
            BallTravelPath.Show(dots);
        if (EnableBallTarget)
            BallTargetPoint.Show(flight.TrajectoryDestination.ToScreen(false));
    }

    private static void HidePath()
    {
        BallTravelPath.Hide();
        BallTargetPoint.Hide();
    }

    /// <summary>Keeps the samples while they cover the shown stretch.</summary>
    public void CheckForNeedingNewSample(float startTime, float endTime, int samplesWanted)
    {
        if (VESample != null && VESample.StartTime <= startTime && VESample.StartTime <= endTime
            && startTime <= VESample.EndTime && endTime <= VESample.EndTime)
            return;
        // The old sample's list is cleared and filled again, so a reference kept to the old sample
        // would see the new places.
        VESample = new VisualTimelineSample(
            startTime, endTime, samplesWanted, ShownPosition ?? (static _ => Vector3.Zero), VESample?.positions);
    }
}
