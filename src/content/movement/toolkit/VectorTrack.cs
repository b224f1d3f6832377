using System.Numerics;

namespace Content;

/// <summary>Three tracks over the same moments.</summary>
public sealed class VectorTrack(params Moment[] keys)
{
    private readonly Track x = new(Array.ConvertAll(keys, static key => (key.Time, key.Value.X)));
    private readonly Track y = new(Array.ConvertAll(keys, static key => (key.Time, key.Value.Y)));
    private readonly Track z = new(Array.ConvertAll(keys, static key => (key.Time, key.Value.Z)));

    public VectorTrack Sloping(float time, Vector3 slope)
    {
        x.Sloping(time, slope.X);
        y.Sloping(time, slope.Y);
        z.Sloping(time, slope.Z);
        return this;
    }

    public Vector3 At(float time) => new(x.At(time), y.At(time), z.At(time));
}
