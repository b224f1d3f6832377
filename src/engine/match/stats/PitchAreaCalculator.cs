namespace ME;

/// <summary>Thirds along the pitch, channels across it, and the boxes, for points with x along and z across.</summary>
public static class PitchAreaCalculator
{
    private const float firstThird = -15f, secondThird = 15f;
    private const float firstChannel = -32f + 64f / 3f, secondChannel = -32f + 64f / 3f * 2f;
    private const float areaDepth = 16.5f, areaHalfWidth = 20.16f, goalAreaDepth = 5.5f, goalAreaHalfWidth = 9.16f;

    public static int GetPitchThird(Vector3 position) => position.X < firstThird ? 1 : position.X < secondThird ? 2 : 3;
    public static int GetPitchSegment(Vector3 position) => position.Z < firstChannel ? 1 : position.Z < secondChannel ? 2 : 3;

    public static bool IsPointInPenaltyAreaOrGoalArea(Vector3 position, int goalDir) =>
        isInBox(position, goalDir, areaDepth, areaHalfWidth);

    public static bool IsInGoalArea(Vector3 position, int goalDir) =>
        isInBox(position, goalDir, goalAreaDepth, goalAreaHalfWidth);

    public static bool IsPointInPenaltyArea(Vector3 position, int goalDir) =>
        IsPointInPenaltyAreaOrGoalArea(position, goalDir) && !IsInGoalArea(position, goalDir);

    public static float GetDistanceToOppositionGoal(Vector3 position, int goalDir) =>
        Vector3.Distance(position, new Vector3(goalDir < 0 ? -45f : 45f, 0f, 0f));

    public static void DrawDebugSegments()
    {
        foreach (float x in (ReadOnlySpan<float>)[firstThird, secondThird])
            Debug.DrawLine(new Vector3(x, 0, -100), new Vector3(x, 0, 100), new Colour(0, 1, 1));
        foreach (float z in (ReadOnlySpan<float>)[firstChannel, secondChannel])
            Debug.DrawLine(new Vector3(-100, 0, z), new Vector3(100, 0, z), new Colour(1, 0, 1));
        const float front = goalAreaDepth - 45f, side = goalAreaHalfWidth;
        Vector3[] corners = [new(-45, 0, -side), new(front, 0, -side), new(front, 0, side), new(-45, 0, side)];
        for (int i = 0; i < corners.Length; i++)
            Debug.DrawLine(corners[i], corners[(i + 1) % corners.Length], new Colour(0, 0, 1));
    }

    private static bool isInBox(Vector3 position, int goalDir, float depth, float halfWidth)
    {
        float towardsGoal = goalDir < 0 ? -position.X : position.X;
        return towardsGoal >= 45f - depth && towardsGoal <= 45f && MathF.Abs(position.Z) <= halfWidth;
    }
}
