using System.Numerics;
using Platform;

namespace Content;

/// <summary>A few movements for figures outside a match, which a <see cref="Mover"/> plays one after another.</summary>
public static class Movements
{
    private static readonly Motion shot = GroundKicks.Shot(3);

    public static Clip Idle { get; } = Standing.AtEase().Bake();

    public static Clip Walk { get; } = Running.Cycle(1.45f).Bake();

    public static Clip Jog { get; } = Running.Cycle(3.3f).Bake();

    public static Clip Sprint { get; } = Running.Cycle(7.4f).Bake();

    public static Clip Cheer { get; } = Feelings.ArmsAloft("Cheer", 2.4f).Bake();

    public static Clip Kick { get; } = shot.Bake();

    /// <summary>Where the ball must lie, seen from where the kick begins.</summary>
    public static Vector3 KickedBall => shot.Root.Seen(0, shot.Touch!.Ball);
}
