/*
 * Pairs a target angle with its time, both passed on unchanged.
 */
namespace VisualEngine.StandalonePlayer;

public sealed class VESP_RotationTarget
{
    /// <summary>Degrees.</summary>
    public float Angle;
    public float Time;

    public RotationTimeline.RotationTarget ConvertToOriginal() => new(Angle, Time);
}
