namespace VisualEngine;

/// <summary>
/// How two people pass who would run into each other. Their path is the one's way as the other sees it, in equal steps from
/// now on.
/// </summary>
internal static class WayRound
{
    /// <summary>Between the middles of two trunks.</summary>
    public const float Room = 0.5f;

    public const float StepSeconds = 0.0375f;

    /// <summary>Of the path, and of its last part, in which they need the less room the further off it is.</summary>
    private const float Seconds = 1.05f, SecondsFarOff = 0.6f;

    public const int Steps = 29;

    private const int Directions = 24;

    /// <summary>So many metres of another way are better than changing sides through the other.</summary>
    private const float Reluctance = 1;

    private static readonly Vector2[] directions = [.. Enumerable.Range(0, Directions)
        .Select(static i => Vector2.Transform(Vector2.UnitX, Matrix3x2.CreateRotation(i * MathF.Tau / Directions)))];

    /// <summary>How much less than the room there is at a step; below 0 when there is enough.</summary>
    public static float Lack(Vector2 between, int step) => RoomAt(step) - between.Length();

    /// <summary>How far apart from their ways they must be seen, if now they are as far apart as told.</summary>
    public static Vector2 Find(ReadOnlySpan<Vector2> path, Vector2 now)
    {
        (Vector2 best, float least) = (default, float.MaxValue);
        foreach (Vector2 direction in directions)
        {
            Vector2 aside = direction * MetresToClear(path, direction);
            float cost = Vector2.Distance(aside, now) + aside.Length();
            if (LeadsThrough(path[0] + now, aside - now))
                cost += Reluctance;
            if (cost < least)
                (best, least) = (aside, cost);
        }
        return best;
    }

    /// <summary>Whether somebody who steps from one place to another goes through the middle.</summary>
    public static bool LeadsThrough(Vector2 from, Vector2 way)
    {
        float share = -Vector2.Dot(from, way) / (way.LengthSquared() + 1e-6f);
        return share is > 0 and < 1 && from.Length() > Room / 2 && (from + way * share).Length() < Room / 2;
    }

    private static float RoomAt(int step) => Room * MathF.Min((Seconds - step * StepSeconds) / SecondsFarOff, 1);

    private static float MetresToClear(ReadOnlySpan<Vector2> path, Vector2 direction)
    {
        float metres = 0;
        for (int i = 0; i < path.Length; i++)
        {
            float room = RoomAt(i), along = Vector2.Dot(path[i], direction);
            float halfSquared = along * along - path[i].LengthSquared() + room * room;
            if (halfSquared <= 0)
                continue;
            float half = MathF.Sqrt(halfSquared);
            // Out of this step's way he may be in that of one before.
            if (metres > -along - half + 0.001f && metres < -along + half - 0.001f)
                (metres, i) = (-along + half, -1);
        }
        return metres;
    }
}
