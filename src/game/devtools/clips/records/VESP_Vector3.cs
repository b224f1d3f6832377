/*
 * Holds three plain floats, copied to and from a live Vector3 unchanged.
 */
namespace VisualEngine.StandalonePlayer;

public sealed class VESP_Vector3
{
    public float x, y, z;

    public static VESP_Vector3 Of(Vector3 value) => new() { x = value.X, y = value.Y, z = value.Z };

    public Vector3 ToVector3() => new(x, y, z);
}
