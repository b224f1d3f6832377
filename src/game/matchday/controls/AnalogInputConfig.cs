namespace Zavo;

public static class AnalogInputConfig
{
    public readonly record struct Range(float Min, float Max)
    {
        public float Lerp(float t) => Min + Math.Clamp(t, 0, 1) * (Max - Min);
    }

    public const float k_VerticalJoystickThreshold = 0.2f;

    /// <summary>From a tap to a full hold.</summary>
    public static readonly Range k_PassCurlScale = new(12, 4), k_ShootCurlScale = new(4, 1);

    public static bool EnableGamepad { get; set; } = true;
}
