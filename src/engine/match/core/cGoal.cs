namespace ME;

/// <summary>The frame of one goal as boxes on the ground, each given as [maximum corner, minimum corner].</summary>
public class cGoal
{
    public readonly int sign;
    public readonly v3d[] goalAABB, goalAABBwhole, goalAABBback, goalAABBside0, goalAABBside1;
    public readonly v3d[][] goalBoxes;

    public cGoal(int sign)
    {
        this.sign = sign;
        var back = 46.95f * sign;
        var line = 45f * sign;
        var behind = back + 0.5f * sign;
        goalAABB = box(back, line, -3.66f, 3.66f);
        goalAABBwhole = box(behind, line + 0.05f * sign, -4.16f, 4.16f);
        goalAABBback = box(behind, back - 0.5f * sign, -4.16f, 4.16f);
        goalAABBside0 = box(behind, line - 0.5f * sign, 3.16f, 4.16f);
        goalAABBside1 = box(behind, line - 0.5f * sign, -4.16f, -3.16f);
        goalBoxes = [goalAABBside0, goalAABBside1, goalAABBback];
    }

    private static v3d[] box(float x0, float x1, float y0, float y1) =>
        [new v3d(MathF.Max(x0, x1), y1, 0f), new v3d(MathF.Min(x0, x1), y0, 0f)];
}
