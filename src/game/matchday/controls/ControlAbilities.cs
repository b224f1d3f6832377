namespace Zavo;

/// <summary>What the buttons need of the special abilities.</summary>
public static class ControlAbilities
{
    public static float PowerShotPercent, SuperSprintPercent, SuperSprintSeconds;

    /// <summary>Event kind, 1 for the acrobat's movement or 2 for the aerial one, time, player.</summary>
    public static Action<MEEventType, int, float, uint>? AddAnimationOverride;
}
