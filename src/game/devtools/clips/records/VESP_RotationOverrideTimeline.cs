/*
 * Holds override turns and adds each, freshly converted, to a live timeline without clearing it
 * first.
 */
namespace VisualEngine.StandalonePlayer;

public sealed class VESP_RotationOverrideTimeline
{
    public VESP_RotationOverride[] Timeline = [];

    public void PopulateOverrideRotationTimeline(OverrideRotationTimeline target)
    {
        foreach (VESP_RotationOverride turn in Timeline)
            target.AddRotation(turn.ConvertToOriginal());
    }
}
