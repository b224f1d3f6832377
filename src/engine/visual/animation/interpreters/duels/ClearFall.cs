namespace VisualEngine;

/// <summary>Which way a man falls who is brought down: on as he runs, unless the other or the ball will be there.</summary>
internal static class ClearFall
{
    private const float Step = 0.1f, LatestSeconds = 1.3f, TurnStep = 20;

    /// <summary>How far he still goes, in how long, and how far his head and feet then are from his hips.</summary>
    private const float WayMetres = 0.8f, WaySeconds = 0.6f, HalfLength = 0.8f;

    private const float RoomOfMan = 0.9f, RoomOfBall = 0.5f;

    /// <summary>So many degrees of turning are as bad as a metre too near.</summary>
    private const float DegreesPerMetre = 600;

    /// <summary>Who brings somebody down goes on a little beyond him, in so many seconds, and then to his place.</summary>
    private const float BeyondMetres = 0.4f, BeyondSeconds = 0.4f, BackSeconds = 0.9f;

    /// <param name="isBroughtDown">
    /// The other goes into him, on a way that is not planned yet. Otherwise both their ways are known.
    /// </param>
    /// <param name="heading">In degrees, as the result.</param>
    public static float Find(BallTimeline ball, AnimationPlayerNode falling, AnimationPlayerNode other, bool isBroughtDown,
        float time, float heading, float mostTurn)
    {
        Span<(Vector3 Man, Vector3 Ball)> ways = stackalloc (Vector3, Vector3)[(int)(LatestSeconds / Step)];
        Vector3 place = falling.GetRunPosition(time), into = place - other.GetRunPosition(time - BeyondSeconds);
        Vector3 beyond = place + Rotations.Normalize(into with { Y = 0 }) * BeyondMetres;
        for (int i = 0; i < ways.Length; i++)
        {
            float passed = (i + 1) * Step;
            Vector3 man = other.GetRunPosition(time + passed);
            if (isBroughtDown)
                man = Vector3.Lerp(beyond, man, Spans.Clamp01((passed - BeyondSeconds) / (BackSeconds - BeyondSeconds)));
            ways[i] = (man with { Y = 0 }, ball.GetPosition(time + passed, considerHolding: false) with { Y = 0 });
        }

        (float best, float least) = (heading, float.MaxValue);
        for (float turn = -mostTurn; turn <= mostTurn; turn += TurnStep)
        {
            float cost = MathF.Abs(turn) / DegreesPerMetre + Missing(ways, place, heading + turn);
            if (cost < least)
                (best, least) = (heading + turn, cost);
        }
        return best;
    }

    /// <summary>
    /// Metres by which the other and the ball are too near, on the mean: where they begin, they are near on all ways.
    /// </summary>
    private static float Missing(ReadOnlySpan<(Vector3 Man, Vector3 Ball)> ways, Vector3 place, float heading)
    {
        Vector3 way = Vector3.Transform(Vector3.UnitZ, Headings.Facing(heading));
        float missing = 0;
        for (int i = 0; i < ways.Length; i++)
        {
            float fallen = MathF.Min((i + 1) * Step / WaySeconds, 1);
            Vector3 hips = place + way * (WayMetres * fallen), half = way * (HalfLength * fallen);
            missing += MissingTo(ways[i].Man, RoomOfMan) + MissingTo(ways[i].Ball, RoomOfBall);

            float MissingTo(Vector3 other, float room) =>
                MathF.Max(room - Limb.Between((hips - half, hips + half), (other, other)).Length(), 0);
        }
        return missing / ways.Length;
    }
}
