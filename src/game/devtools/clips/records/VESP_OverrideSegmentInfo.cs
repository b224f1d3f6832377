/*
 * Keeps an override segment's span and the source that created it, and hands that source back on
 * conversion.
 */
namespace VisualEngine.StandalonePlayer;

public sealed class VESP_OverrideSegmentInfo
{
    public float StartTime, EndTime;
    public PlayerMovementLogicSourceType creator;

    public static VESP_OverrideSegmentInfo Of(OverrideSegmentInfo segment) =>
        new() { StartTime = segment.StartTime, EndTime = segment.EndTime, creator = segment.CreatedBySourceType };

    public OverrideSegmentInfo ConvertToOriginal() => new(StartTime, EndTime, creator);
}
