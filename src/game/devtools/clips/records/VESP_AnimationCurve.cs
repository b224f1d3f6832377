/*
 * Stores a curve as two parallel arrays, key times and key values, and rebuilds it key by key from
 * them.
 */
namespace VisualEngine.StandalonePlayer;

public sealed class VESP_AnimationCurve
{
    /// <summary>Both are absent for a clip piece without a curve.</summary>
    public float[]? Times, Values;

    public static VESP_AnimationCurve Of(Curve? curve) => new()
    {
        Times = curve?.Keys.Select(static key => key.Time).ToArray(),
        Values = curve?.Keys.Select(static key => key.Value).ToArray(),
    };

    public Curve? ConvertToOriginal()
    {
        if (Times is not { Length: > 0 } || Values == null)
            return null;
        var curve = new Curve();
        // Zip ends with the shorter array: three times and two values give two keys.
        foreach ((float time, float value) in Times.Zip(Values))
            curve.AddKey(time, value);
        return curve;
    }
}
