/*
 * Supplies the small records that the larger clip records are built from: vectors, rotations,
 * animation curves, ball curve pieces and height offsets. Each Of copies plain numbers out of a
 * live value, and the way back creates a new one. An animation curve is flattened into two
 * parallel arrays, and a striker is reduced to an id.
 */
namespace VisualEngine.StandalonePlayer;

public sealed class VESP_Vector3
{
    public float x, y, z;

    public static VESP_Vector3 Of(Vector3 value) => new() { x = value.X, y = value.Y, z = value.Z };

    public Vector3 ToVector3() => new(x, y, z);
}

public sealed class VESP_Quaternion
{
    public float x, y, z, w;

    public static VESP_Quaternion Of(Quaternion value) => new() { x = value.X, y = value.Y, z = value.Z, w = value.W };

    public Quaternion ConvertToOriginal() => new(x, y, z, w);
}

public sealed class VESP_AnimationCurve
{
    /// <summary>Both are absent for a clip piece without a curve.</summary>
    public float[]? Times, Values;

    /// <summary>
    /// A null curve leaves both arrays null. Otherwise they match by index, so Times[2] and
    /// Values[2] belong to one key; nothing else of a key is kept.
    /// </summary>
    public static VESP_AnimationCurve Of(Curve? curve) => new()
    {
        Times = curve?.Keys.Select(static key => key.Time).ToArray(),
        Values = curve?.Keys.Select(static key => key.Value).ToArray(),
    };

    public Curve? ConvertToOriginal()
    {
        // No times, or no values array, means no curve, so a curve without keys comes back as
        // null.
        if (Times is not { Length: > 0 } || Values == null)
            return null;
        var curve = new Curve();
        // Zip stops at the shorter array: three times and two values give two keys.
        foreach ((float time, float value) in Times.Zip(Values))
            curve.AddKey(time, value);
        return curve;
    }
}

public sealed class VESP_CurveSection
{
    public float StartTime;
    public VESP_Vector3 StartPosition = new(), StartVelocity = new(), Force = new();

    /// <summary>Who struck the ball; -1 for nobody.</summary>
    public int Person = -1;
    public float Friction;
    public VESP_Quaternion StartRotation = new();

    /// <summary>
    /// Nobody becomes -1, which is why the id is stored as a signed number.
    /// </summary>
    public static VESP_CurveSection Of(CurveSection piece) => new()
    {
        StartTime = piece.StartTime, StartPosition = VESP_Vector3.Of(piece.StartPosition),
        StartVelocity = VESP_Vector3.Of(piece.StartVelocity), Force = VESP_Vector3.Of(piece.Force),
        Person = piece.Person == null ? -1 : (int)piece.Person.Id.GetIDVal(), Friction = piece.Friction,
        StartRotation = VESP_Quaternion.Of(piece.StartRotation),
    };

    /// <summary>
    /// The person is looked up only now, by raw id, and only when Person is not negative.
    /// </summary>
    public CurveSection ConvertToOriginal() => new(StartTime, StartPosition.ToVector3(), StartVelocity.ToVector3(),
        Force.ToVector3(), StartRotation.ConvertToOriginal(), Friction, 0, drawTrajectory: false, collision: false,
        Person < 0 ? null : ME.Person.GetPersonFromRawID((uint)Person));
}

public sealed class VESP_HeightOffset
{
    public float StartTime, EndTime, TargetOffset;

    public static VESP_HeightOffset Of(HeightOffsetSection offset) =>
        new() { StartTime = offset.StartTime, EndTime = offset.EndTime, TargetOffset = offset.TargetOffset };

    public HeightOffsetSection ConvertToOriginal() => new(StartTime, EndTime, TargetOffset);
}
