/*
 * Draws a start zone, a ring-shaped sector and lines between points, and tells whether a point
 * lies in that sector. Setup comes first: it clears the old drawing, activates the object and
 * destroys the copies made since the last call. DrawConeZone then fills the Widget outline and
 * hands the same points to the mesh. IsPointValid tests against that outline, so its answer
 * depends on what was drawn since the last Reset.
 */
namespace ME;

/// <summary>For developers: shows on the pitch how the aiming help sees a kick.</summary>
public sealed class SwipeKickAreaController : Component
{
    public required LineModel Widget, KickToTarget, BestPlayerLine;
    public required SceneObject swipeZone, TargetPositionMarker;
    public required SwipeKickAreaMesh Cone;

    /// <summary>Each makes one more.</summary>
    public required Func<LineModel> PlayerLine;
    public required Func<SceneObject> TargetOption;

    public Vector3 StartPoint, verticalOffset = new(0, 0.01f, 0);
    public float StartPointRadius;

    private readonly List<SceneObject> copies = [];

    public static SwipeKickAreaController? Instance { get; internal set; }

    /// <summary>
    /// The heading is 0 along +Z and 90 along +X, which is why DrawConeZone takes the sine for X
    /// and the cosine for Z.
    /// </summary>
    public static float GetAngleToPoint(Vector3 a, Vector3 b) => v3d.radToDeg(Maths.Atan2(b.X - a.X, b.Z - a.Z));

    public void Setup(Vector3 start, Vector3 target)
    {
        Reset();
        SetStartPoint(start + verticalOffset, SwipeKickConstants.SWIPE_AREA_START_RADIUS);
        Object.SetActive(true);
        TargetPositionMarker.Position = target + verticalOffset;
        Join(KickToTarget, start, target);
        BestPlayerLine.Points.Clear();
        copies.ForEach(static copy => copy.Destroy());
        copies.Clear();
    }

    public void Reset()
    {
        Widget.Points.Clear();
        Cone.Object.SetActive(false);
        swipeZone.SetActive(false);
    }

    public void SetStartPoint(Vector3 point, float radius)
    {
        (StartPoint, StartPointRadius, swipeZone.LocalScale, swipeZone.Position) = (point, radius, new Vector3(radius), point);
        swipeZone.SetActive(true);
    }

    /// <param name="visionAngle">Degrees to each side.</param>
    /// <param name="exclusion">The inner radius.</param>
    public void DrawConeZone(Vector3 start, Vector3 target, float visionAngle, float length, float exclusion)
    {
        float heading = GetAngleToPoint(start, target);
        List<Vector3> points = [];
        // The outline runs from the middle of the outer arc to its positive edge, back along the
        // whole inner arc, then from the negative edge to the middle. Order and count must stay,
        // as the mesh refers to points by index. With a visionAngle of 72.5, i = 5 gives a share
        // of 0.5, thus 36.25 degrees off the heading.
        for (int i = 0; i <= 10; i++)
            Add(i * 0.1f, length);
        for (int i = 5; i >= -5; i--)
            Add(i * 0.2f, exclusion);
        for (int i = -10; i <= -1; i++)
            Add(i * 0.1f, length);
        // These add to the outline, so a second cone needs a Reset before it.
        points.ForEach(AddShapePoint);
        Cone.Object.SetActive(true);
        Cone.GenerateMesh(points);

        void Add(float share, float radius)
        {
            float radians = v3d.degToRad(heading + share * visionAngle);
            points.Add(start + verticalOffset + radius * new Vector3(Maths.Sin(radians), 0, Maths.Cos(radians)));
        }
    }

    public void AddShapePoint(Vector3 point)
    {
        Widget.Points.Add(point);
        Widget.StartWidth = Widget.EndWidth = SwipeKickConstants.SWIPE_AREA_LINE_WIDTH;
    }

    public void SetBestPlayer(Vector3 target, Vector3 best) => Join(BestPlayerLine, target, best);

    public void AddPlayer(Vector3 target, Vector3 player) => copies.Add(Join(PlayerLine(), target, player).Object);

    public void AddTargetOption(Vector3 point)
    {
        copies.Add(TargetOption());
        copies[^1].Position = point + verticalOffset;
    }

    public void HideSwipeArea() => Widget.Enabled = false;

    public bool IsPointValid(Vector3 point)
    {
        // An odd number of crossings along X means inside; height plays no part, and an empty
        // outline gives false. Edges whose ends lie on the same side in Z are ruled out first, so
        // the division never meets zero.
        bool isInside = false;
        for (int i = 0, j = Widget.Points.Count - 1; i < Widget.Points.Count; j = i++)
        {
            (Vector3 a, Vector3 b) = (Widget.Points[i], Widget.Points[j]);
            isInside ^= a.Z < point.Z != b.Z < point.Z && a.X + (b.X - a.X) * (point.Z - a.Z) / (b.Z - a.Z) < point.X;
        }
        return isInside;
    }

    public bool IsCloseToStartPoint(Vector3 point) => Vector3.Distance(point, StartPoint) <= StartPointRadius;

    protected override void OnCreated()
    {
        // The first one created stays the Instance; a later one destroys itself.
        if (Instance.Exists())
            Object.Destroy();
        else
            Instance = this;
        Object.SetActive(false);
    }

    private LineModel Join(LineModel line, Vector3 from, Vector3 to)
    {
        line.Points.Clear();
        line.Points.AddRange(from + verticalOffset, to + verticalOffset);
        return line;
    }
}
