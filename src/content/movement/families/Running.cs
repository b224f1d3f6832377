using System.Numerics;
using static Content.Shaping;

namespace Content;

/// <summary>The cycles of walking and running in every direction, and the lean into a turn.</summary>
public static class Running
{
    /// <summary>In every cycle the left foot is in the middle of its stance here, so that any two blend in step.</summary>
    public const float LeftMidStance = 0.36f;

    private static readonly (float[] Speeds, float[] Directions)[] grid =
    [
        ([0.3f, 1, 1.8f, 2.6f, 4], [0, 45, -45, 90, -90, 135, -135, 180]),
        ([5.5f, 7, 8.7f, 11], [0]),
        ([5.5f, 8.7f], [40, -40]),
    ];

    internal static IEnumerable<Motion> Cycles =>
        from ring in grid from speed in ring.Speeds from degrees in ring.Directions select Cycle(speed, degrees);

    public static Motion Cycle(float speed, float degrees = 0)
    {
        Vector3 velocity = Towards(degrees, speed);
        var gait = new Gait(velocity);
        float period = 2 * gait.StepSeconds;
        var motion = new Motion(Named($"Run_{speed}_{degrees}"), period)
        {
            IsLooping = true, Root = RootPath.Steady(velocity), Sidestep = 1,
        };
        return motion.RunOn(-1, (LeftMidStance - 2) * period - gait.PlantedSeconds / 2);
    }

    internal static Motion Lean(int side) => new(side < 0 ? "Lean_Left" : "Lean_Right", 0.5f)
    {
        IsLooping = true, Trunk = new VectorTrack((0, 6, side * 8, side * -16)),
    };
}
