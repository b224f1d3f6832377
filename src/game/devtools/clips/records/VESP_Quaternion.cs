/*
 * Holds a rotation as four plain floats, copied one by one without normalising.
 */
namespace VisualEngine.StandalonePlayer;

public sealed class VESP_Quaternion
{
    public float x, y, z, w;

    public static VESP_Quaternion Of(Quaternion value) => new() { x = value.X, y = value.Y, z = value.Z, w = value.W };

    public Quaternion ConvertToOriginal() => new(x, y, z, w);
}
