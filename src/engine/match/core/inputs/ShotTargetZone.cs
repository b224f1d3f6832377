using static ME.SwipeKickShoot;

namespace ME;

/// <summary>
/// A part of the goal mouth, or beside it: metres to the side of the middle and above the ground. Better players come
/// nearer to the best corner.
/// </summary>
public struct ShotTargetZone(Vector2 best, Vector2 worst)
{
    public Vector2 Best = best;
    public Vector2 Worst = worst;

    public static ShotTargetZone OnTarget(eShotTarget target, float f) => target switch
    {
        eShotTarget.Left => new(new(-3.54f, 2.4f), new(-2 * f, 0)),
        eShotTarget.BottomLeft => new(new(-3.54f, 0), new(-2 * f, 2.4f - 0.65f * f)),
        eShotTarget.BottomMiddle => new(new(-2, 0), new(2 * f, 2.4f - 0.65f * f)),
        eShotTarget.BottomRight => new(new(3.54f, 0), new(2 * f, 2.4f - 0.65f * f)),
        eShotTarget.Right => new(new(3.54f, 2.4f), new(2 * f, 0)),
        eShotTarget.TopLeft => new(new(-3.54f, 2.4f), new(-2 * f, 1.75f * f)),
        eShotTarget.TopMiddle => new(new(-2, 2.4f), new(2 * f, 1.75f * f)),
        eShotTarget.TopRight => new(new(3.54f, 2.4f), new(2 * f, 1.75f * f)),
        _ => default,
    };

    public static ShotTargetZone Missing(eShotTarget target, bool wide) => target switch
    {
        eShotTarget.Left => wide ? new(new(-3.62f, 0), new(-5, 2.46f)) : new(new(0, 2.46f), new(-5, 4)),
        eShotTarget.BottomLeft => new(new(-3.62f, 0), new(-5, 1.75f)),
        eShotTarget.BottomMiddle => new(new(-2, 0), new(2, 1.75f)),
        eShotTarget.BottomRight => new(new(3.62f, 0), new(5, 1.75f)),
        eShotTarget.Right => wide ? new(new(3.62f, 0), new(5, 2.46f)) : new(new(0, 2.46f), new(5, 4)),
        eShotTarget.TopLeft => wide ? new(new(-3.62f, 1.75f), new(-5, 2.46f)) : new(new(-2, 2.46f), new(-5, 4)),
        eShotTarget.TopMiddle => new(new(-2, 2.46f), new(2, 4)),
        eShotTarget.TopRight => wide ? new(new(3.62f, 1.75f), new(5, 2.46f)) : new(new(2, 2.46f), new(5, 4)),
        _ => default,
    };

    public readonly Vector2 GetRandomPosition(eShotTarget target, bool forceGround, float finishing,
        float powerScale, DeterministicRandom chance)
    {
        float power = Math.Clamp(powerScale, 0, 1);
        float weak = 0.6f + 0.4f * power;
        float strong = 0.25f + 0.5f * power;
        float exponent = weak + Math.Clamp(finishing, 0, 1) * (strong - weak);
        if (forceGround)
            exponent -= 0.1f;

        bool side = target is eShotTarget.Left or eShotTarget.Right;
        bool corner = target is eShotTarget.BottomLeft or eShotTarget.BottomRight or eShotTarget.TopLeft or eShotTarget.TopRight;
        float aside = GetScaledRandom(corner || side ? exponent : 1, chance);
        float above = GetScaledRandom(side ? 1 : exponent, chance);
        float height = forceGround ? 0 : Worst.Y + (Best.Y - Worst.Y) * above;
        return new Vector2(Worst.X + (Best.X - Worst.X) * aside, height);
    }

    /// <summary>The smaller the number, the nearer to 1.</summary>
    public static float GetScaledRandom(float skill, DeterministicRandom chance) =>
        Math.Clamp(Maths.Pow(1 - chance.Float(), skill), 0, 1);
}
