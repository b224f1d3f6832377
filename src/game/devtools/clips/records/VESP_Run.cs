/*
 * Records a player's runs and the ball's flights as plain data and rebuilds the live objects. A
 * run holds sections and optional blends, a section may hold finer entries, and a flight holds
 * curve pieces and height offsets. Of and ConvertToOriginal both work downwards, each calling its
 * counterpart on the parts it contains. Sources are not recorded: runs come back as Unknown, their
 * sections as RunInterpreter.
 */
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

    /// <summary>
    /// The new run gets parent through its constructor, but this method does not itself add it to
    /// parent's Runs.
    /// </summary>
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

public sealed class VESP_RunEntry
{
    public float StartTime;
    public VESP_Vector3 PositionAtApplication = new(), VelocityAfterApplication = new(), AccelerationAfterApplication = new();

    public static VESP_RunEntry Of(RunEntry entry) => new()
    {
        StartTime = entry.StartTime,
        PositionAtApplication = VESP_Vector3.Of(entry.PositionAtApplication),
        VelocityAfterApplication = VESP_Vector3.Of(entry.VelocityAfterApplication),
        AccelerationAfterApplication = VESP_Vector3.Of(entry.AccelerationAfterApplication),
    };

    /// <summary>
    /// Position, velocity and acceleration share one type, so a swapped order would still compile.
    /// </summary>
    public RunEntry ConvertToOriginal() => new(StartTime, PositionAtApplication.ToVector3(),
        VelocityAfterApplication.ToVector3(), AccelerationAfterApplication.ToVector3());
}

public sealed class VESP_RunAccelerationChange
{
    public VESP_Vector3 PositionAtApplication = new();
    public float StartTime;
    public VESP_Vector3 VelocityAfterApplication = new(), AccelerationAfterApplication = new();

    /// <summary>The finer entries of a section that has any.</summary>
    public VESP_RunEntry[]? runEntries;

    /// <summary>
    /// A section without SubSections gets null entries, while an empty list gives an empty array;
    /// ConvertToOriginal treats the two alike.
    /// </summary>
    public static VESP_RunAccelerationChange Of(RunAccelerationChange section) => new()
    {
        StartTime = section.StartTime,
        PositionAtApplication = VESP_Vector3.Of(section.PositionAtApplication),
        VelocityAfterApplication = VESP_Vector3.Of(section.VelocityAfterApplication),
        AccelerationAfterApplication = VESP_Vector3.Of(section.AccelerationAfterApplication),
        runEntries = section.SubSections?.Select(VESP_RunEntry.Of).ToArray(),
    };

    public RunAccelerationChange ConvertToOriginal()
    {
        const PlayerMovementLogicSourceType Source = PlayerMovementLogicSourceType.RunInterpreter;
        // Null and empty both become null, so the live section gets a list only when there is
        // something in it.
        List<RunEntry>? entries = runEntries is { Length: > 0 }
            ? [.. runEntries.Select(static entry => entry.ConvertToOriginal())]
            : null;
        // The section's own start state travels as a RunEntry beside the finer ones.
        return new RunAccelerationChange(Source, Source, entries, new RunEntry(StartTime, PositionAtApplication.ToVector3(),
            VelocityAfterApplication.ToVector3(), AccelerationAfterApplication.ToVector3()));
    }
}

/// <summary>One flight of the ball.</summary>
public sealed class VESP_TravelSection
{
    public VESP_HeightOffset[] HeightOffsets = [];
    public VESP_CurveSection[] CurveSections = [];

    /// <summary>
    /// Taken from the first curve, so the curves must be in time order; a flight without curves
    /// reports 0. It is derived, hence not written to the file.
    /// </summary>
    [JsonIgnore] public float StartTime => CurveSections.Length == 0 ? 0 : CurveSections[0].StartTime;

    public static VESP_TravelSection Of(TravelSection flight) => new()
    {
        HeightOffsets = [.. flight.HeightOffsets.Select(VESP_HeightOffset.Of)],
        CurveSections = [.. flight.Curves.Select(VESP_CurveSection.Of)],
    };

    public TravelSection ConvertToOriginal()
    {
        // The flight starts empty and is filled in recorded order, curves first and then offsets.
        var flight = new TravelSection();
        foreach (VESP_CurveSection curve in CurveSections)
            flight.AddCurve(curve.ConvertToOriginal());
        foreach (VESP_HeightOffset offset in HeightOffsets)
            flight.AddOffset(offset.ConvertToOriginal());
        return flight;
    }
}
