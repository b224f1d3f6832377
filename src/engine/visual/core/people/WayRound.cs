namespace VisualEngine;

/// <summary>How two people pass who would run into each other.</summary>
/// <param name="path">
/// The one's way as the other sees it, in equal steps from now on. Each step has the place of his trunk and, after it, of every
/// limb that is in the way.
/// </param>
internal readonly ref struct WayRound(ReadOnlySpan<WayRound.Spot> path)
{
    public const float StepSeconds = 0.0375f;

    /// <summary>Of the path, and of its last part, in which they need the less room the further off it is.</summary>
    private const float Seconds = 1.05f, SecondsFarOff = 0.6f;

    public const int Steps = 29;

    private const int Directions = 24;
    private const float Touch = 0.001f;

    /// <summary>Whose middles pass nearer have gone through each other.</summary>
    private const float Through = 0.25f;

    /// <summary>So many metres of another way are better than changing sides through the other.</summary>
    private const float Reluctance = 1;

    private static readonly Vector2[] directions = [.. Enumerable.Range(0, Directions)
        .Select(static i => Vector2.Transform(Vector2.UnitX, Matrix3x2.CreateRotation(i * MathF.Tau / Directions)))];

    private readonly ReadOnlySpan<Spot> path = path;

    /// <summary>Far ahead they need less of it.</summary>
    public static float ShareOfRoom(int step) => MathF.Min((Seconds - step * StepSeconds) / SecondsFarOff, 1);

    /// <summary>How much further apart they must be than they have been pushed, if they are seen as far apart as told.</summary>
    public Vector2 Find(Vector2 pushed, Vector2 seen)
    {
        if (IsClear(pushed))
            return LeadsThrough(path[0].Place + seen, pushed - seen) ? seen - pushed : default;
        (Vector2 best, float least) = (default, float.MaxValue);
        foreach (Vector2 direction in directions)
        {
            Vector2 further = direction * MetresToClear(pushed, direction), way = pushed + further - seen;
            float cost = way.Length() + further.Length() + (LeadsThrough(path[0].Place + seen, way) ? Reluctance : 0);
            if (cost < least)
                (best, least) = (further, cost);
        }
        return best;
    }

    private bool IsClear(Vector2 pushed)
    {
        foreach ((Vector2 place, float room) in path)
        {
            if ((place + pushed).Length() < room - Touch)
                return false;
        }
        return true;
    }

    /// <summary>Who has passed somebody doesn't step back through him.</summary>
    private static bool LeadsThrough(Vector2 from, Vector2 way)
    {
        float share = -Vector2.Dot(from, way) / (way.LengthSquared() + 1e-6f);
        return share is > 0 and < 1 && from.Length() > Through && (from + way * share).Length() < Through;
    }

    private float MetresToClear(Vector2 pushed, Vector2 direction)
    {
        float metres = 0;
        for (int i = 0; i < path.Length; i++)
        {
            (Vector2 between, float needed) = path[i];
            between += pushed;
            float along = Vector2.Dot(between, direction);
            float halfSquared = along * along - between.LengthSquared() + needed * needed;
            if (halfSquared <= 0)
                continue;
            float half = MathF.Sqrt(halfSquared);
            // Out of this step's way he may be in that of one before.
            if (metres > -along - half + Touch && metres < -along + half - Touch)
                (metres, i) = (-along + half, -1);
        }
        return metres;
    }

    /// <param name="Room">How far they must stay from each other there.</param>
    public readonly record struct Spot(Vector2 Place, float Room);
}
