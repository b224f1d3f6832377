/*
 * Sorts pitch positions into areas by comparing coordinates with fixed borders. The pitch is
 * centred on the origin, reaching 45 either way in x and 32 in z. Thirds and channels ignore the
 * direction of play, while the box tests and the goal distance take a goalDir whose sign picks the
 * end. The box tests all end in IsInBox, and ThirdData relies on the numbering of the thirds.
 */
namespace ME;

/// <summary>Thirds along the pitch, channels across it, and the boxes, for points with x along and z across.</summary>
public static class PitchAreaCalculator
{
    public const float GetXOfStart = -45f, GetXOfFirstThird = -15f, GetXOfSecondThird = 15f, GetXOfEnd = 45f;
    public const float GetZOfPitchBottom = -32f;
    /// <summary>
    /// A channel is 64 / 3 = 21.33 wide, so the borders lie near -10.67 and 10.67.
    /// </summary>
    public const float GetZOfFirstSegment = GetZOfPitchBottom + 64f / 3f, GetZOfSecondSegment = GetZOfPitchBottom + 64f / 3f * 2f;

    private const float areaDepth = 16.5f, areaHalfWidth = 20.16f, goalAreaDepth = 5.5f, goalAreaHalfWidth = 9.16f;

    /// <summary>
    /// A point on a border belongs to the higher third: x = -15 gives 2. Points off the pitch still
    /// get 1 or 3.
    /// </summary>
    public static int GetPitchThird(Vector3 position) =>
        position.X < GetXOfFirstThird ? 1 : position.X < GetXOfSecondThird ? 2 : 3;

    public static int GetPitchSegment(Vector3 position) =>
        position.Z < GetZOfFirstSegment ? 1 : position.Z < GetZOfSecondSegment ? 2 : 3;

    public static bool IsPointInPenaltyAreaOrGoalArea(Vector3 position, int goalDir) =>
        IsInBox(position, goalDir, areaDepth, areaHalfWidth);

    public static bool IsInGoalArea(Vector3 position, int goalDir) =>
        IsInBox(position, goalDir, goalAreaDepth, goalAreaHalfWidth);

    public static bool IsPointInPenaltyArea(Vector3 position, int goalDir) =>
        IsPointInPenaltyAreaOrGoalArea(position, goalDir) && !IsInGoalArea(position, goalDir);

    /// <summary>
    /// The goal point has height 0, so a raised position is measured further away.
    /// </summary>
    public static float GetDistanceToOppositionGoal(Vector3 position, int goalDir) =>
        Vector3.Distance(position, new Vector3(goalDir < 0 ? GetXOfStart : GetXOfEnd, 0f, 0f));

    public static void DrawDebugSegments()
    {
        foreach (float x in (ReadOnlySpan<float>)[GetXOfFirstThird, GetXOfSecondThird])
            Debug.DrawLine(new Vector3(x, 0, -100), new Vector3(x, 0, 100), new Colour(0, 1, 1));
        foreach (float z in (ReadOnlySpan<float>)[GetZOfFirstSegment, GetZOfSecondSegment])
            Debug.DrawLine(new Vector3(-100, 0, z), new Vector3(100, 0, z), new Colour(1, 0, 1));
        const float back = GetXOfStart, front = back + goalAreaDepth, side = goalAreaHalfWidth;
        Vector3[] corners = [new(back, 0, -side), new(front, 0, -side), new(front, 0, side), new(back, 0, side)];
        for (int i = 0; i < corners.Length; i++)
            Debug.DrawLine(corners[i], corners[(i + 1) % corners.Length], new Colour(0, 0, 1));
    }

    private static bool IsInBox(Vector3 position, int goalDir, float depth, float halfWidth)
    {
        // Mirroring x lets one comparison serve both ends: with goalDir -1, x = -40 becomes 40,
        // inside 28.5 to 45.
        float towardsGoal = goalDir < 0 ? -position.X : position.X;
        return towardsGoal >= GetXOfEnd - depth && towardsGoal <= GetXOfEnd && MathF.Abs(position.Z) <= halfWidth;
    }
}
