namespace VisualEngine;

/// <summary>Which way a man falls who is brought down: on as he runs, unless the other or the ball will be there.</summary>
internal static class ClearFall
{
    private const float Step = 0.1f, LatestSeconds = 1.3f, TurnStep = 20;

    /// <summary>How far he still goes, in how long, and how far his head and feet then are from his hips.</summary>
    private const float WayMetres = 0.8f, WaySeconds = 0.6f, HalfLength = 0.8f;

    private const float RoomOfMan = 0.9f;

    /// <summary>A ball in his way is so much worse than the other near him.</summary>
    private const float WeightOfBall = 5;

    /// <summary>So many degrees of turning are as bad as a metre too near.</summary>
    private const float DegreesPerMetre = 600;

    /// <summary>Who brings somebody down goes on a little beyond him, in so many seconds, and then to his place.</summary>
    private const float BeyondMetres = 0.4f, BeyondSeconds = 0.4f, BackSeconds = 0.9f;

    public static LaidClip Lay(in AnimationMetaData fall, bool isMirrored, QueryInformation.FixedDirection fixedDirection,
        AnimationPlayerNode falling) =>
        new(fall, isMirrored, fixedDirection, falling.PlayerHeightScale, Step, LatestSeconds);

    /// <summary>Gives how the fall is to be laid.</summary>
    /// <param name="isBroughtDown">
    /// The other goes into him, on a way that is not planned yet. Otherwise both their ways are known.
    /// </param>
    /// <param name="facing">In degrees.</param>
    public static (Vector3 Point, float Degrees) Find(LaidClip fall, BallTimeline ball, AnimationPlayerNode falling,
        AnimationPlayerNode other, bool isBroughtDown, float time, float facing, float mostTurn)
    {
        Span<Vector3> way = stackalloc Vector3[(int)(LatestSeconds / Step)];
        Vector3 place = falling.GetRunPosition(time), into = place - other.GetRunPosition(time - BeyondSeconds);
        Vector3 beyond = place + Rotations.Normalize(into with { Y = 0 }) * BeyondMetres;
        for (int i = 0; i < way.Length; i++)
        {
            float passed = (i + 1) * Step;
            Vector3 man = other.GetRunPosition(time + passed);
            if (isBroughtDown)
                man = Vector3.Lerp(beyond, man, Spans.Clamp01((passed - BeyondSeconds) / (BackSeconds - BeyondSeconds)));
            way[i] = man with { Y = 0 };
        }

        ((Vector3, float) best, float least) = (default, float.MaxValue);
        for (float turn = -mostTurn; turn <= mostTurn; turn += TurnStep)
        {
            (Vector3, float) laid = fall.LayFor(place, facing + turn);
            float cost = MathF.Abs(turn) / DegreesPerMetre + Missing(way, place, facing + turn)
                + WeightOfBall * fall.InWayOf(ball, time, laid, Step);
            if (cost < least)
                (best, least) = (laid, cost);
        }
        return best;
    }

    /// <summary>Metres by which the other is too near, on the mean: where he begins, he is near on all ways.</summary>
    private static float Missing(ReadOnlySpan<Vector3> others, Vector3 place, float heading)
    {
        Vector3 way = Vector3.Transform(Vector3.UnitZ, Headings.Facing(heading));
        float missing = 0;
        for (int i = 0; i < others.Length; i++)
        {
            float fallen = MathF.Min((i + 1) * Step / WaySeconds, 1);
            Vector3 hips = place + way * (WayMetres * fallen), half = way * (HalfLength * fallen);
            missing += MathF.Max(RoomOfMan - Limb.Between((hips - half, hips + half), (others[i], others[i])).Length(), 0);
        }
        return missing / others.Length;
    }
}
