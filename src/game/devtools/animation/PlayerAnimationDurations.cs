namespace Zavo;

public sealed class PlayerAnimationDurations
{
    [PlayerAnimationDurationName]
    public float[] durations = [];
}
