using static ME.PitchData.Dimensions.Pitch;

namespace Zavo;

/// <summary>
/// Draws on the pitch what the engine weighed for one player: circles and lines that it tested against, places that it scored,
/// and where the ball or he would go. A drawing stays until it is hidden or drawn anew.
/// </summary>
public sealed partial class PitchDecisionObject : Component
{
    private const float AboveTurf = 0.01f, ArcHeight = 0.11f, LeastPointDistanceSquared = 0.08f;
    private const int ArcPieces = 10, CirclePoints = 32;

    private static readonly Colour validColour = new(0, 1, 0), plainColour = new(1, 1, 1, 0.8f),
        matSelected = Colour.Hex("2AD93D"), matHovered = Colour.Hex("E1DFAE"), matIdle = Colour.Hex("E5E5E5");

    public cPlayer? associatedPlayer;
    public cPlayerDecisions? playerDecisions;
    public Button? decisionSequenceButton;

    private readonly DecisionDrawings distanceBands = new("distanceBands"), distanceCircles = new("distanceCircles"),
        decisionLines = new("decisionLines"), spaceBallVisuals = new("spaceBallVisuals"),
        directionArrows = new("directionArrows"), lines = new("lines");

    private object? lastDrawnBands, lastDrawnCircles, lastDrawnLines, lastDrawnSpaceBallData, lastDrawnBallPoints;
    private bool isSelected, isHovered;

    public sealed record Line(v3d start, v3d end, Colour colour, float width = 0.4f);

    /// <summary>What the circles and lines say that are on show.</summary>
    public IEnumerable<string> Tooltips => distanceCircles.Tooltips.Concat(decisionLines.Tooltips);

    /// <summary>Towards the goal that his side attacks, lines count from the far end.</summary>
    private bool AttacksRight => associatedPlayer?.team.goalDirection > 0;

    public void SetInvisible()
    {
        hitbox.Enabled = false;
        infoBox.SetActive(false);
    }

    public void SetHovered(bool h)
    {
        isHovered = h;
        if (!isSelected)
            Tint(h ? matHovered : matIdle);
    }

    public void SetSelected(bool s)
    {
        if (s == isSelected)
            return;
        isSelected = s;
        Tint(s ? matSelected : matIdle);
    }

    public void SetTextLabel(string text) => textVisual.Text = text;

    public void SetDecisionData(cPlayerDecisions decisions) => playerDecisions = decisions;

    public void ShowLineDestination(Vector3 endPos, bool alongGround, bool showTarget, int lineNum, float radius) =>
        ShowLineDestination(Object.Position, endPos, alongGround, showTarget, lineNum, radius);

    public void ShowLineDestination(
        Vector3 startPos, Vector3 endPos, bool alongGround, bool showTarget, int lineNum, float radius)
    {
        SetPoints(lineRenderers[lineNum], alongGround ? [Lift(startPos), Lift(endPos)] : Arc(startPos, endPos));
        if (showTarget)
            ShowPlate(targetSprites[lineNum], Lift(endPos));
        if (radius <= 0)
            return;
        radiusSprite.Size = new Vector2(radius);
        ShowPlate(radiusSprite, Lift(endPos));
    }

    public void HideLine(int lineIndex)
    {
        lineRenderers[lineIndex].Object.SetActive(false);
        targetSprites[lineIndex].Object.SetActive(false);
        if (lineIndex >= 1)
            radiusSprite.Object.SetActive(false);
    }

    public void ShowConsiderationRadius(float radius)
    {
        considerationSprite.Size = new Vector2(radius);
        ShowPlate(considerationSprite, Lift(Object.Position));
    }

    public void HideConsiderationRadius() => considerationSprite.Object.SetActive(false);

    public void DrawDistanceBands(cScoreArrayData data)
    {
        if (ReferenceEquals(data.scoreArray, lastDrawnBands) || !distanceBands.Begin(Object))
            return;
        lastDrawnBands = data.scoreArray;
        for (int i = 0; i + 1 < data.scoreArray.Length; i += 2)
        {
            float radius = data.scoreArray[i] * (data.normalisedX ? HalfLength : 1) * 0.5f;
            DrawCircle(distanceBands, Object.Position, radius, $"{data.arrayDescription} : {data.scoreArray[i + 1].Words()}");
        }
    }

    public void HideDistanceBands() => Hide(distanceBands, ref lastDrawnBands);

    public void DrawDistanceCircles(List<cDistanceCircleData> circles)
    {
        if (circles == lastDrawnCircles || !distanceCircles.Begin(Object))
            return;
        lastDrawnCircles = circles;
        foreach (cDistanceCircleData circle in circles)
            DrawCircle(distanceCircles, OnPitch(circle.position), circle.radius, circle.description);
    }

    public void HideDistanceCircles() => Hide(distanceCircles, ref lastDrawnCircles);

    /// <summary>A line across or along the pitch, with a short one to the side on which the place had to be.</summary>
    public void DrawDecisionLines(List<cDecisionLine> tested)
    {
        if (tested == lastDrawnLines || !decisionLines.Begin(Object))
            return;
        lastDrawnLines = tested;
        foreach (cDecisionLine line in tested)
        {
            bool isAlong = line.axis == cDecisionAxis.Y;
            Vector3 at = isAlong ? new Vector3(0, AboveTurf, line.axisValue) : new Vector3(-line.axisValue, AboveTurf, 0);
            float sign = line.direction == cDecisionOperator.GREATER_THAN ? 1 : -1;
            Vector3 wanted = isAlong ? new Vector3(0, 0, sign) : new Vector3(-sign, 0, 0);
            Vector3 half = isAlong ? new Vector3(HalfLength, 0, 0) : new Vector3(0, 0, HalfWidth);
            LineModel drawn = decisionLines.AddLine(
                line.valid ? validColour : plainColour, $"{line.description}\n{line.axisValue.Words()}");
            SetPoints(drawn, [.. ((Vector3[])[at - half, at, at + wanted * 2, at, at + half]).Select(SeenByHisSide)]);
        }
    }

    public void HideDecisionLines() => Hide(decisionLines, ref lastDrawnLines);

    public void DrawSpaceBallRunOffsets(cPlayerSpecificDecisionData data)
    {
        if (data == lastDrawnSpaceBallData || data.runOffsetData is not { } run || !spaceBallVisuals.Begin(Object))
            return;
        lastDrawnSpaceBallData = data;
        AddSpaceBall(data, run);
    }

    /// <summary>All that one search found, in one drawing.</summary>
    public void DrawSpaceBallRunOffsets(List<cPlayerSpecificDecisionData> found)
    {
        if (found == lastDrawnSpaceBallData || !spaceBallVisuals.Begin(Object))
            return;
        lastDrawnSpaceBallData = found;
        foreach (cPlayerSpecificDecisionData data in found)
            AddSpaceBall(data, data.runOffsetData!);
    }

    public void HideSpaceBallRunOffsets() => Hide(spaceBallVisuals, ref lastDrawnSpaceBallData);

    public void DrawBallPoints(v3d[] points, int count)
    {
        if (points == lastDrawnBallPoints)
            return;
        lastDrawnBallPoints = points;
        List<v3d> taken = [];
        foreach (v3d point in points.Take(count))
        {
            if (taken.Count == 0 || v3d.lengthSquared(point - taken[^1]) > LeastPointDistanceSquared)
                taken.Add(point);
        }
        SetPoints(ballPointVisual, [.. taken.Select(static point => SeController.pitchToScreen(point, true))]);
    }

    public void HideBallPoints()
    {
        lastDrawnBallPoints = null;
        ballPointVisual.Object.SetActive(false);
    }

    public void DrawPassIntendedTarget(Vector3 startPos, Vector3 endPos) => SetPoints(dashedLine, [Lift(startPos), Lift(endPos)]);

    public void HidePassIntendedTarget() => dashedLine.Object.SetActive(false);

    public void DrawDirectionArrows(List<v3d> directions)
    {
        if (!directionArrows.Begin(Object))
            return;
        foreach (v3d direction in directions)
            DrawDirectionArrow(direction, directionArrows.AddLine(plainColour));
    }

    /// <summary>The head is the last piece, which runs to a point.</summary>
    public void DrawDirectionArrow(v3d direction, LineModel arrow)
    {
        Vector3 from = Lift(Object.Position), way = direction.ToScreen(), aside = new(-way.Z, 0, way.X);
        SetPoints(arrow,
        [
            from, from + way * 2.5f, from + way * 2.5f + aside * 0.3f, from + way * 3.2f, from + way * 2.5f - aside * 0.3f,
            from + way * 2.5f,
        ]);
    }

    public void HideDirectionArrows() => directionArrows.Hide();

    public void DrawLines(List<Line> drawn)
    {
        if (!lines.Begin(Object))
            return;
        foreach (Line line in drawn)
            DrawLine(line, lines.AddLine(line.colour));
    }

    public void DrawLine(Line line, LineModel model)
    {
        (model.StartColour, model.EndColour) = (line.colour, line.colour);
        model.StartWidth = model.EndWidth = line.width * DecisionDrawings.FullWidth;
        SetPoints(model, [Lift(OnPitch(line.start)), Lift(OnPitch(line.end))]);
    }

    public void HideLines() => lines.Hide();

    public void DrawPitchTargetRect(Rect rect, string hoverText)
    {
        // The place is that of a corner, and a plate hangs at its middle.
        Vector3 corner = new(-rect.X, AboveTurf, rect.Y);
        targetRect.Size = new Vector2(rect.Width, rect.Height);
        targetRect.Object.GetOrAdd<TooltipOnHover>().tooltipText = hoverText;
        ShowPlate(targetRect, SeenByHisSide(corner + new Vector3(-rect.Width / 2, 0, rect.Height / 2)));
    }

    public void HidePitchTargetRect() => targetRect.Object.SetActive(false);

    public void HideAll()
    {
        for (int i = lineRenderers.Length - 1; i >= 0; i--)
            HideLine(i);
        radiusSprite.Object.SetActive(false);
        HideConsiderationRadius();
        HideDistanceBands();
        HideDistanceCircles();
        HideDecisionLines();
        HideSpaceBallRunOffsets();
        HideBallPoints();
        HidePassIntendedTarget();
        HideDirectionArrows();
        HideLines();
        HidePitchTargetRect();
    }

    public static Vector3 GetPointOnCircle(float radius, float angle) =>
        new(MathF.Cos(angle) * radius, MathF.Sin(angle) * radius, 0);

    public static void DrawLineRendererCircle(LineModel line, Vector3 centre, float radius)
    {
        line.IsClosed = true;
        SetPoints(line, [.. Enumerable.Range(0, CirclePoints).Select(k =>
        {
            Vector3 point = GetPointOnCircle(radius, k * MathF.Tau / CirclePoints);
            return Lift(centre + new Vector3(point.X, 0, point.Y));
        })]);
    }

    private void AddSpaceBall(cPlayerSpecificDecisionData data, cSpaceBallRunOffsetData run)
    {
        Colour colour = !run.valid ? new Colour(1, 0, 0, 0.4f) : data.isBestScore ? new Colour(0, 1, 0, 0.4f) : plainColour;
        LineModel line = spaceBallVisuals.AddLine(colour);
        Vector3 end = OnPitch(run.endPos);
        SetPoints(line, Arc(OnPitch(data.kickerPosition), end));
        SceneObject canvas = line.Object.AddChild(new SceneObject("Canvas"));
        canvas.Add(new LabelModel(0.6f) { Text = run.score.ToString("F2", System.Globalization.CultureInfo.InvariantCulture) });
        canvas.Position = Lift(end) + new Vector3(0, 0.5f, 0);
        canvas.LocalEulerDegrees = new Vector3(90, 0, 0);
    }

    private static void DrawCircle(DecisionDrawings drawings, Vector3 centre, float radius, string tooltip)
    {
        LineModel line = drawings.AddLine(plainColour, tooltip);
        line.Object.Position = Lift(centre);
        line.Enabled = radius > 0;
        DrawLineRendererCircle(line, centre, radius);
    }

    private static void Hide(DecisionDrawings drawings, ref object? lastDrawn)
    {
        lastDrawn = null;
        drawings.Hide();
    }

    private static void SetPoints(LineModel line, Vector3[] points)
    {
        line.Points.Clear();
        line.Points.AddRange(points);
        line.Object.SetActive(true);
    }

    private static Vector3[] Arc(Vector3 start, Vector3 end)
    {
        float height = Vector3.Distance(start, end) * ArcHeight;
        return [.. Enumerable.Range(0, ArcPieces + 1).Select(i =>
        {
            float t = (float)i / ArcPieces;
            return Lift(Vector3.Lerp(start, end, t)) + new Vector3(0, height * MathF.Sin(t * MathF.PI), 0);
        })];
    }

    private static void ShowPlate(PlateModel plate, Vector3 at)
    {
        plate.Object.Position = at;
        plate.Object.SetActive(true);
    }

    private static Vector3 Lift(Vector3 place) => place with { Y = place.Y + AboveTurf };

    private static Vector3 OnPitch(v3d place) => SeController.pitchToScreen(place, false);

    private Vector3 SeenByHisSide(Vector3 place) => AttacksRight ? new Vector3(-place.X, place.Y, -place.Z) : place;

    private void Tint(Colour colour)
    {
        hitbox.Colour = colour.WithAlpha(0.5f);
        decisionSequenceButton?.Label.Colour = colour;
    }
}
