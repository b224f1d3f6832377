namespace VisualEngine;

/// <summary>The ball speeds that suit a contact, in metres per second.</summary>
public sealed class VelocityLimit(float ideal, float min, float max)
{
    /// <summary>How far beyond the maximum the weight takes to fade.</summary>
    private const float Overrun = 10;

    public float IdealVelocity = ideal;
    public float MinVelocity = min;
    public float MaxVelocity = max;

    public bool IsValueInRange(float speed) => MinVelocity <= speed && speed <= MaxVelocity;

    /// <summary>0 at the minimum, 1 at the ideal, about a third at the maximum.</summary>
    public float GetWeight(float speed)
    {
        if (float.IsInfinity(MaxVelocity - MinVelocity) || IdealVelocity == 0)
            return float.Epsilon;
        float fit = speed < IdealVelocity ? Share(MinVelocity, IdealVelocity, speed)
            : speed < MaxVelocity ? 0.5f + 0.5f * Share(MaxVelocity, IdealVelocity, speed)
            : 0.5f * Share(MaxVelocity + Overrun, MaxVelocity, speed);
        return MathF.Pow(fit, 1.5f);
    }

    private static float Share(float from, float to, float value) =>
        from == to ? 0 : Math.Clamp((value - from) / (to - from), 0, 1);
}
