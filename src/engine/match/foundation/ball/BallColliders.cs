namespace ME;

/// <summary>The surfaces around the pitch that the ball may hit, and the question what a moving ball meets first.</summary>
public static class BallColliders
{
    /// <summary>From the lines to the boards, in the picture too.</summary>
    public const float EndMargin = 5, SideMargin = 4.5f;

    private const float BoardEndX = 45 + EndMargin;
    private const float BoardSideY = 32 + SideMargin;

    private const float TouchDistance = 0.0005f;
    private const int MaxSteps = 64;
    private const float DegreesPerRadian = 57.29578f;

    // The nets hang behind the frame, so that a shot on the frame is the frame's business.
    private const float NetFront = 45.25f;
    private const float NetBack = 46.95f;
    private const float NetSide = 3.66f;
    private const float NetTop = 2.44f;
    private const float NetThickness = 0.04f;

    private const float BoardHeight = 0.9f;
    private const float BoardThickness = 0.2f;

    // No surface reaches closer to the pitch than this, a ball's size allowed for.
    private const float ClearX = NetFront - 0.15f;
    private const float ClearY = BoardSideY - 0.15f;

    public static readonly MatchEngineCollider[] All = Build();

    public static bool IsClear(v3d pos, float margin) =>
        MathF.Abs(pos.vx) < ClearX - margin && MathF.Abs(pos.vy) < ClearY - margin;

    public static bool IsBeyondBoards(v3d pos) => MathF.Abs(pos.vx) > BoardEndX || MathF.Abs(pos.vy) > BoardSideY;

    /// <summary>The nearest place that leaves some room, since a running man needs a step to stop.</summary>
    public static v3d BeforeBoards(v3d pos, float room) =>
        new(Math.Clamp(pos.vx, room - BoardEndX, BoardEndX - room),
            Math.Clamp(pos.vy, room - BoardSideY, BoardSideY - room), 0);

    /// <summary>
    /// Moves a ball along a straight way in scene space and answers the nearest surface that it runs into.
    /// <paramref name="leaving"/> is the surface it has just rebounded from.
    /// </summary>
    public static bool Cast(Vector3 start, Vector3 direction, float length, float radius, Vector3? leaving,
        out BallContact contact)
    {
        contact = default;
        if (direction == Vector3.Zero)
            return false;
        float nearest = float.PositiveInfinity;
        foreach (MatchEngineCollider collider in All)
        {
            float distance = Reach(collider, start, direction, MathF.Min(length, nearest), radius, out Vector3 normal);
            if (distance >= nearest || !Counts(direction, normal, leaving, distance))
                continue;
            nearest = distance;
            contact = new BallContact(start + direction * distance, normal, collider);
        }
        return nearest < float.PositiveInfinity;
    }

    private static bool Counts(Vector3 direction, Vector3 normal, Vector3? leaving, float distance)
    {
        if (Degrees(direction, normal) < 90)
            return false;
        if (leaving == null)
            return true;
        float similarity = (Degrees(leaving.Value, normal) - 90) / -90;
        return similarity <= 0.999f && !(similarity < -0.999f && distance <= 0);
    }

    private static float Degrees(Vector3 a, Vector3 b)
    {
        float size = a.Length() * b.Length();
        return size < 1e-15f ? 0 : Maths.Acos(Math.Clamp(Vector3.Dot(a, b) / size, -1, 1)) * DegreesPerRadian;
    }

    /// <summary>
    /// The free way before a ball touches a box. A box is convex, so the ball can always go on by its present distance
    /// without passing through.
    /// </summary>
    private static float Reach(MatchEngineCollider collider, Vector3 start, Vector3 direction,
        float length, float radius, out Vector3 normal)
    {
        float travelled = 0;
        for (int step = 0; step < MaxSteps; step++)
        {
            Vector3 centre = start + direction * travelled;
            float gap = Distance(collider, centre, out normal) - radius;
            if (gap <= TouchDistance)
                return travelled;
            travelled += gap;
            if (travelled > length)
                break;
        }
        normal = Vector3.Zero;
        return float.PositiveInfinity;
    }

    private static float Distance(MatchEngineCollider collider, Vector3 point, out Vector3 normal)
    {
        Vector3 offset = point - Vector3.Clamp(point, collider.Min, collider.Max);
        float distance = offset.Length();
        normal = distance > 0 ? offset / distance : NearestFace(collider, point);
        return distance;
    }

    /// <summary>For a ball whose centre is already inside: out by the shortest way.</summary>
    private static Vector3 NearestFace(MatchEngineCollider collider, Vector3 point)
    {
        Vector3 toMin = point - collider.Min;
        Vector3 toMax = collider.Max - point;
        float nearest = MathF.Min(MathF.Min(MathF.Min(toMin.X, toMax.X), MathF.Min(toMin.Y, toMax.Y)),
            MathF.Min(toMin.Z, toMax.Z));
        if (nearest == toMin.X)
            return -Vector3.UnitX;
        if (nearest == toMax.X)
            return Vector3.UnitX;
        if (nearest == toMin.Z)
            return -Vector3.UnitZ;
        if (nearest == toMax.Z)
            return Vector3.UnitZ;
        return nearest == toMax.Y ? Vector3.UnitY : -Vector3.UnitY;
    }

    private static MatchEngineCollider[] Build()
    {
        List<MatchEngineCollider> all = [];
        foreach (int end in (int[])[-1, 1])
        {
            AddNet(all, end * NetBack, end * (NetBack + NetThickness), -NetSide, NetSide, 0, NetTop);
            AddNet(all, end * NetFront, end * NetBack, NetSide, NetSide + NetThickness, 0, NetTop);
            AddNet(all, end * NetFront, end * NetBack, -NetSide - NetThickness, -NetSide, 0, NetTop);
            AddNet(all, end * NetFront, end * NetBack, -NetSide, NetSide, NetTop, NetTop + NetThickness);
            AddBoard(all, end * BoardEndX, end * (BoardEndX + BoardThickness), -BoardSideY, BoardSideY);
            AddBoard(all, -BoardEndX, BoardEndX, end * BoardSideY, end * (BoardSideY + BoardThickness));
        }
        return [.. all];
    }

    private static void AddNet(List<MatchEngineCollider> all, float x0, float x1, float y0, float y1, float low, float high) =>
        all.Add(Box(x0, x1, y0, y1, low, high, restitution: -1.1f, dampening: 0.4f));

    private static void AddBoard(List<MatchEngineCollider> all, float x0, float x1, float y0, float y1) =>
        all.Add(Box(x0, x1, y0, y1, 0, BoardHeight, restitution: -1.4f, dampening: 0.9f));

    private static MatchEngineCollider Box(float x0, float x1, float y0, float y1, float low, float high,
        float restitution, float dampening)
    {
        Vector3 a = new v3d(x0, y0, low).ToScreen(true);
        Vector3 b = new v3d(x1, y1, high).ToScreen(true);
        return new MatchEngineCollider
        {
            Min = Vector3.Min(a, b),
            Max = Vector3.Max(a, b),
            Restitution = restitution,
            Dampening = dampening,
        };
    }
}
