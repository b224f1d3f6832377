/*
 * Draws the match editor's aids on a marker: hover and selection plates, run lines, formation
 * lines and the destination of a run. InitMatchEditorSettings makes the aids' objects active;
 * after that the Enabled flags and the point lists decide what is seen. The line methods go
 * through SetPoints, which replaces a line's points, so hiding a line means emptying it.
 */
namespace Assets.Character;

public partial class PlayerDetailsCircleController
{
    public void InitMatchEditorSettings()
    {
        // Made on the first call only, so that a repeated call doesn't add a second collider.
        hitboxCollider ??= hitbox.Add(new CapsuleCollider { Centre = new Vector3(0, -0.5f, 0), Radius = 0.7f, Height = 2 });
        hitbox.SetActive(true);
        foreach (Model aid in (Model[])[editSelected, editHovered, runVisual, currentRunVisual, formationLine, formationLineTemp])
            aid.Object.SetActive(true);
    }

    public void SetHovered(bool visible) => editHovered.Enabled = visible;

    public void SetSelected(bool visible) => editSelected.Enabled = visible;

    public void DrawRun(Gradient gradient, ReadOnlySpan<Vector3> runPoints, ReadOnlySpan<Vector3> currentRunPoints)
    {
        SetPoints(currentRunVisual, currentRunPoints);
        runVisual.Gradient = gradient;
        SetPoints(runVisual, runPoints);
    }

    public void HideRun()
    {
        runVisual.Points.Clear();
        currentRunVisual.Points.Clear();
    }

    public void DrawFormationLine(Vector3 position, bool independent) => DrawLineTo(formationLine, position, independent);

    public void DrawFormationLineTemp(Vector3 position, bool independent) => DrawLineTo(formationLineTemp, position, independent);

    public void HideFormationLine() => formationLine.Points.Clear();

    public void HideFormationLineTemp() => formationLineTemp.Points.Clear();

    public void HideFormationZone() => formationZone.Object.SetActive(false);

    public void HideActionText() => runTypeText?.Object.SetActive(false);

    public void SetRunDestination(bool showLine, Vector3 start, Vector3 destination)
    {
        // A request to hide is dropped when the text is already inactive; one to show goes on, so
        // that the end points are renewed.
        if (runTypeText == null || runTypeLine == null || !showLine && !runTypeText.Object.ActiveSelf)
            return;
        runTypeText.Object.SetActive(showLine);
        SetPoints(runTypeLine, showLine ? [start, destination] : []);
    }

    private void DrawLineTo(LineModel line, Vector3 position, bool independent)
    {
        // The line runs from the given position to the marker's own, with both ends lifted by
        // floorOffset.
        SetPoints(line, [position + floorOffset, Object.Position + floorOffset]);
        // The palette needs at least two gradients: 1 is for independent, 0 for the rest.
        line.Gradient = line.Get<GradientPalette>()!.gradients[independent ? 1 : 0];
    }

    private static void SetPoints(LineModel line, ReadOnlySpan<Vector3> points)
    {
        line.Points.Clear();
        line.Points.AddRange(points);
    }
}
