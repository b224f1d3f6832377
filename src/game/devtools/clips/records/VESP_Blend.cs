/*
 * Carries a blend's type and span for both run and rotation timelines, which each have their own
 * blend class.
 */
namespace VisualEngine.StandalonePlayer;

public sealed class VESP_Blend
{
    public BlendType Type;
    public float StartTime, EndTime;

    public static VESP_Blend? Of(OverrideBlend? blend) =>
        blend == null ? null : new VESP_Blend { Type = blend.Type, StartTime = blend.StartTime, EndTime = blend.EndTime };

    public OverrideRunTimeline.RunBlend ConvertToRunBlend() => new(Type, StartTime, EndTime);

    public OverrideRotationTimeline.RotationBlend ConvertToRotationBlend()
    {
        // Curve.Line only fills the constructor's argument; the next line replaces it with what
        // GetCurveUsingType returns.
        var blend = new OverrideRotationTimeline.RotationBlend(Type, StartTime, EndTime, Curve.Line);
        blend.Curve = blend.GetCurveUsingType();
        return blend;
    }
}
