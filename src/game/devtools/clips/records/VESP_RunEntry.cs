/*
 * Holds position, velocity and acceleration from one moment on, as the finer step inside a
 * VESP_RunAccelerationChange, which converts its entries along with itself.
 */
namespace VisualEngine.StandalonePlayer;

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
    /// The three vectors have the same type, so only their order tells them apart.
    /// </summary>
    public RunEntry ConvertToOriginal() => new(StartTime, PositionAtApplication.ToVector3(),
        VelocityAfterApplication.ToVector3(), AccelerationAfterApplication.ToVector3());
}
