namespace VisualEngine.StandalonePlayer;

/// <summary>A path that a clip lays over the simulated run.</summary>
public sealed class VESP_Run
{
    public float StartTime, AnimStartTime, EndTime, AnimEndTime, EventTime;
    public VESP_RunAccelerationChange[] Sections = [];
    public VESP_Blend? BlendIn, BlendOut;

    public static VESP_Run Of(OverrideRunTimeline.Run run) => new()
    {
        StartTime = run.StartTime, AnimStartTime = run.AnimStartTime, EndTime = run.EndTime, AnimEndTime = run.AnimEndTime,
        EventTime = run.EventTime, Sections = [.. run.Sections.Select(VESP_RunAccelerationChange.Of)],
        BlendIn = VESP_Blend.Of(run.BlendIn), BlendOut = VESP_Blend.Of(run.BlendOut),
    };

    public OverrideRunTimeline.Run ConvertToOriginal(OverrideRunTimeline parent)
    {
        var run = new OverrideRunTimeline.Run(parent, StartTime, EndTime, EventTime, PlayerMovementLogicSourceType.Unknown)
        {
            AnimStartTime = AnimStartTime, AnimEndTime = AnimEndTime,
            BlendIn = BlendIn?.ConvertToRunBlend(), BlendOut = BlendOut?.ConvertToRunBlend(),
        };
        run.Sections.AddRange(Sections.Select(static section => section.ConvertToOriginal()));
        return run;
    }
}
