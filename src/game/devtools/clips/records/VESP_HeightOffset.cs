/*
 * Holds the span and target of one height offset in a ball flight, copied both ways unchanged.
 */
namespace VisualEngine.StandalonePlayer;

public sealed class VESP_HeightOffset
{
    public float StartTime, EndTime, TargetOffset;

    public static VESP_HeightOffset Of(HeightOffsetSection offset) =>
        new() { StartTime = offset.StartTime, EndTime = offset.EndTime, TargetOffset = offset.TargetOffset };

    public HeightOffsetSection ConvertToOriginal() => new(StartTime, EndTime, TargetOffset);
}
