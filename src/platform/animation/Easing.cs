namespace Platform;

public static class Easing
{
    public static float Apply(this Ease ease, float t) => ease switch
    {
        Ease.Out => 1 - (1 - t) * (1 - t) * (1 - t),
        Ease.In => t * t * t,
        Ease.InOut => t < 0.5f ? 2 * t * t : 1 - 2 * (1 - t) * (1 - t),
        Ease.Sine => 0.5f - 0.5f * MathF.Cos(t * MathF.PI),
        Ease.Overshoot => 1 + 2.2f * (t - 1) * (t - 1) * (t - 1) + 1.2f * (t - 1) * (t - 1),
        _ => t,
    };
}
