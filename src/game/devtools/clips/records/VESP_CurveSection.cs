/*
 * Copies one piece of the ball's flight, keeping the striker as a raw id so that the record holds
 * no live person.
 */
namespace VisualEngine.StandalonePlayer;

public sealed class VESP_CurveSection
{
    public float StartTime;
    public VESP_Vector3 StartPosition = new(), StartVelocity = new(), Force = new();

    /// <summary>Who struck the ball; -1 for nobody.</summary>
    public int Person = -1;
    public float Friction;
    public VESP_Quaternion StartRotation = new();

    /// <summary>
    /// The id is cast to int to leave room for -1 as nobody.
    /// </summary>
    public static VESP_CurveSection Of(CurveSection piece) => new()
    {
        StartTime = piece.StartTime, StartPosition = VESP_Vector3.Of(piece.StartPosition),
        StartVelocity = VESP_Vector3.Of(piece.StartVelocity), Force = VESP_Vector3.Of(piece.Force),
        Person = piece.Person == null ? -1 : (int)piece.Person.Id.GetIDVal(), Friction = piece.Friction,
        StartRotation = VESP_Quaternion.Of(piece.StartRotation),
    };

    /// <summary>
    /// Every negative Person gives null; any other value, 0 included, is looked up at the moment of
    /// conversion.
    /// </summary>
    public CurveSection ConvertToOriginal() => new(StartTime, StartPosition.ToVector3(), StartVelocity.ToVector3(),
        Force.ToVector3(), StartRotation.ConvertToOriginal(), Friction, 0, drawTrajectory: false, collision: false,
        Person < 0 ? null : ME.Person.GetPersonFromRawID((uint)Person));
}
