/*
 * Records one section of a run: the position, velocity and acceleration from its start time, with
 * finer entries where the live section has them. VESP_Run and VESP_Player both build their lists
 * from it.
 */
namespace VisualEngine.StandalonePlayer;

public sealed class VESP_RunAccelerationChange
{
    public VESP_Vector3 PositionAtApplication = new();
    public float StartTime;
    public VESP_Vector3 VelocityAfterApplication = new(), AccelerationAfterApplication = new();

    /// <summary>The finer entries of a section that has any.</summary>
    public VESP_RunEntry[]? runEntries;

    /// <summary>
    /// The null check covers the whole chain, so missing SubSections leave runEntries null instead
    /// of failing.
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
        // An empty array is turned into null, the same as a missing one.
        List<RunEntry>? entries = runEntries is { Length: > 0 }
            ? [.. runEntries.Select(static entry => entry.ConvertToOriginal())]
            : null;
        // RunInterpreter is passed for both source arguments, whatever source the section had when
        // recorded.
        return new RunAccelerationChange(Source, Source, entries, new RunEntry(StartTime, PositionAtApplication.ToVector3(),
            VelocityAfterApplication.ToVector3(), AccelerationAfterApplication.ToVector3()));
    }
}
