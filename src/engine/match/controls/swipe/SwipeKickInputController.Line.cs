/*
 * Builds the swipe line point by point, fades it out and measures its shape. AddWidgetPoint keeps
 * two lists in step, scene points in the widget for drawing and screen points for the curl, and
 * ResetWidgetFade clears both. HasLine rests on the widget's list and tells a swipe from a tap
 * when the touch ends. A finished swipe starts a fade, which FadeLine carries on frame by frame
 * until it resets the line.
 */
using static ME.SwipeKickConstants;

namespace ME;

/// <summary>The line that a swipe draws on the pitch, and the mark that a tap leaves.</summary>
public partial class SwipeKickInputController
{
    public const float LineUpdateDelay = 0.01f, LineWidth = 0.25f;

    private const float LineFadeSeconds = 2.5f, LineHeight = 0.5f, TaperMetres = 12, MarkHeight = 0.015f;

    private readonly List<Vector2> swipeScreenPoints = [];
    private double LastPointAddTime;
    private bool fading;
    private float lineFadeOutTime, lineFadeOutRemaining;

    private bool HasLine => Layer.Widget.Points.Count > 0;

    public void ResetWidgetFade()
    {
        Layer.Widget.Points.Clear();
        swipeScreenPoints.Clear();
        fading = false;
        Layer.Widget.StartColour = Layer.Widget.EndColour = Colour.White;
    }

    public void BeginWidgetFade(float fadeOutTime) =>
        (lineFadeOutTime, lineFadeOutRemaining, fading) = (fadeOutTime, fadeOutTime, true);

    public void ShowPitchTappedIndicator(Vector3 point, bool doubleTapped)
    {
        Layer.TappedIndicator.Object.SetActive(true);
        Layer.TappedIndicator.Object.Position = point with { Y = MarkHeight };
        Layer.TappedIndicator.Show(doubleTapped && CanDoubleTap());
    }

    public void ShowPitchDraggedToIndicator(Vector3 point) => ShowPitchTappedIndicator(point, doubleTapped: false);

    public void ShowPlayerTappedIndicator(cPlayer player) { }

    /// <summary>A line that doubles back on itself is not.</summary>
    public bool IsWidgetValid()
    {
        List<Vector3> points = Layer.Widget.Points;
        // Each heading is compared with that of the first stretch, leaving out the last one, so
        // fewer than four points pass. The remainder folds the turn into -180 to 180: a difference
        // of 340 becomes -20.
        for (int i = 2; i <= points.Count - 2; i++)
        {
            if (MathF.Abs(float.Ieee754Remainder(HeadingDegrees(i) - HeadingDegrees(1), 360)) >= 170)
                return false;
        }
        return true;

        float HeadingDegrees(int end) =>
            v3d.radToDeg(Maths.Atan2(points[end].Z - points[end - 1].Z, points[end].X - points[end - 1].X));
    }

    /// <summary>
    /// Measures how far the end lies below the line's greatest Z: 15 gives 0.5, 30 or more gives 1.
    /// </summary>
    public float GetWidgetDip() => Layer.Widget.Points is { Count: > 2 } points
        ? MathF.Min((points.Max(static point => point.Z) - points[^1].Z) / 30, 1)
        : 0;

    /// <summary>The curl of a swipe: how much it turns on average, and with its height how far it drops at its end.</summary>
    public static v3d CalcPolyLineCurvature(IReadOnlyList<Vector2> points, bool calcY)
    {
        float degrees = 0, highest = points.Count > 1 ? MathF.Max(0, points[0].Y) : 0;
        for (int i = 1; i <= points.Count - 2; i++)
        {
            // The turn is the signed angle from the chord since the start to the latest stretch.
            // For (0,0), (0,10), (-10,20) and a fourth point the angles are 0 and about 18.4
            // degrees; their average of 9.2, divided by 20, gives an X of about 0.46. The last
            // point counts in neither the turn nor the peak.
            Vector2 whole = points[i] - points[0], last = points[i] - points[i - 1];
            if (whole.Length() > 1e-5f && last.Length() > 1e-5f)
                degrees -= v3d.radToDeg(Maths.Atan2(whole.X * last.Y - whole.Y * last.X, Vector2.Dot(whole, last)));
            highest = MathF.Max(highest, points[i].Y);
        }
        float curl = points.Count > 2 ? Math.Clamp(degrees / (points.Count - 2) / SWIPE_CURVATURE_SCALE, -1, 1) : 0;
        // An end at 300 after a peak of 400 gives 1 - 0.6375 = 0.3625; the cap is 0.4.
        float lift = calcY && points.Count > 0 && highest > points[^1].Y
            ? MathF.Min(1 - 0.85f * points[^1].Y / highest, 0.4f)
            : 0;
        return new v3d(-curl, lift, 0);
    }

    private void AddWidgetPoint(Vector3 worldPoint, Vector2 screenPoint)
    {
        List<Vector3> points = Layer.Widget.Points;
        // The first point waits for a real move, which keeps a tap's jitter from becoming a line.
        if (points.Count == 0 && new Vector3(screenPoint - StartTouchPos, 1).Length() < SWIPE_PLAYER_MIN_TAP_DISTANCE)
            return;
        float length = 0;
        for (int i = 1; i < points.Count; i++)
            length += Vector3.Distance(points[i - 1], points[i]);
        // Under 2.4 m the line starts at 0.8 of its width; beyond that the start narrows, to half
        // at 6 m and to nothing from 12 m on.
        float taper = points.Count < 2 ? 1 : length / TaperMetres < 0.2f ? 0.8f : 1 - MathF.Min(length / TaperMetres, 1);
        (Layer.Widget.StartWidth, Layer.Widget.EndWidth) = (taper * LineWidth, LineWidth);
        points.Add(worldPoint);
        swipeScreenPoints.Add(screenPoint);
    }

    private void FadeLine()
    {
        if (!fading)
            return;
        lineFadeOutRemaining -= SeController.FrameDeltaTime;
        if (lineFadeOutRemaining < 0)
            ResetWidgetFade();
        else
            Layer.Widget.StartColour = Layer.Widget.EndColour = Colour.White.WithAlpha(lineFadeOutRemaining / lineFadeOutTime);
    }
}
