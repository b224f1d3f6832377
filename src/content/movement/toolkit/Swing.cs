using System.Numerics;
using static Content.Shaping;

namespace Content;

/// <summary>The way of a runner's ankle from leaving the ground to meeting it, by the share of that time.</summary>
internal static class Swing
{
    // The share of the way. A sprinter's heel folds up behind, and his foot reaches out and claws back.
    private static readonly Track walkWay = new Track((0, 0), (1, 1)).Sloping(0, -0.5f).Sloping(1, -0.5f);
    private static readonly Track jogWay =
        new Track((0, 0), (0.17f, -0.17f), (0.45f, 0.12f), (0.7f, 0.72f), (0.91f, 1.09f), (1, 1))
            .Sloping(0, -2.2f).Sloping(1, -2);
    private static readonly Track sprintWay =
        new Track((0, 0), (0.15f, -0.22f), (0.45f, 0.27f), (0.68f, 0.86f), (0.88f, 1.24f), (1, 1))
            .Sloping(0, -3.2f).Sloping(1, -3.6f);

    // Metres above the straight line.
    private static readonly Track walkLift = new Track((0, 0), (0.25f, 0.05f), (0.6f, 0.015f), (1, 0)).Sloping(0, 0.4f);
    private static readonly Track jogLift =
        new Track((0, 0), (0.36f, 0.22f), (0.72f, 0.07f), (0.9f, 0.045f), (1, 0)).Sloping(0, 0.9f).Sloping(1, -0.6f);
    private static readonly Track sprintLift =
        new Track((0, 0), (0.38f, 0.5f), (0.7f, 0.3f), (0.88f, 0.16f), (1, 0)).Sloping(0, 1.8f).Sloping(1, -1.4f);

    private static readonly Track toesDown = new((0, 24), (0.2f, 28), (0.55f, 8), (0.85f, -3), (1, 0));

    public static Vector3 Ankle(Vector3 from, Vector3 to, float share, Gait gait)
    {
        float stride = gait.Running * Mix(0.5f, 1, gait.Forwards), sprint = MathF.Pow(gait.Sprinting, 0.7f);
        float way = Mix(walkWay.At(share), Mix(jogWay.At(share), sprintWay.At(share), sprint), stride);
        float lift = Mix(walkLift.At(share), Mix(jogLift.At(share), sprintLift.At(share), sprint), stride);
        // Cycles of two directions blend to a straighter leg than either has, which must still clear the grass.
        lift += 0.045f * gait.Crabwise * gait.Running * MathF.Sin(share * MathF.PI);
        return Vector3.Lerp(from, to, way) with { Y = Mix(from.Y, to.Y, Rise(0, 1, share)) + lift };
    }

    public static float ToesDown(float share, Gait gait) => toesDown.At(share) * Mix(0.2f, 1, gait.Running);
}
