namespace VisualEngine.StandalonePlayer;

/// <summary>A turn that an action lays over the natural facing.</summary>
public sealed class VESP_RotationOverride
{
    public float StartTime, EndTime, EventTime;
    public List<VESP_RotationAccelerationChange> Sections = [];
    public VESP_Blend? BlendIn, BlendOut;

    public static VESP_RotationOverride Of(OverrideRotationTimeline.Rotation turn) => new()
    {
        StartTime = turn.StartTime, EndTime = turn.EndTime, EventTime = turn.EventTime,
        Sections = [.. turn.Sections.Select(VESP_RotationAccelerationChange.Of)],
        BlendIn = VESP_Blend.Of(turn.BlendIn), BlendOut = VESP_Blend.Of(turn.BlendOut),
    };

    public OverrideRotationTimeline.Rotation ConvertToOriginal()
    {
        var turn = new OverrideRotationTimeline.Rotation(StartTime, EndTime, EventTime, PlayerMovementLogicSourceType.Unknown)
        {
            BlendIn = BlendIn?.ConvertToRotationBlend(), BlendOut = BlendOut?.ConvertToRotationBlend(),
        };
        turn.Sections.AddRange(Sections.Select(static section => section.ConvertToOriginal()));
        return turn;
    }
}
