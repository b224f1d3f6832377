using System.Numerics;

namespace Content;

/// <summary>The form of a head, by direction and height. Hair and beards are laid on the same form.</summary>
public static class HeadShape
{
    public const float Chin = 1.566f, Crown = 1.802f;

    private const float MiddleZ = 0.010f;

    // Share of the height from chin to crown, half width, reach to the front and to the back.
    private static readonly (float Share, float Side, float Front, float Back)[] cuts =
    [
        (0.00f, 0.018f, 0.070f, -0.030f),
        (0.04f, 0.034f, 0.083f, -0.005f),
        (0.12f, 0.050f, 0.089f, 0.028f),
        (0.24f, 0.061f, 0.088f, 0.060f),
        (0.37f, 0.068f, 0.087f, 0.080f),
        (0.50f, 0.073f, 0.086f, 0.092f),
        (0.62f, 0.076f, 0.089f, 0.099f),
        (0.74f, 0.076f, 0.084f, 0.101f),
        (0.85f, 0.068f, 0.068f, 0.091f),
        (0.94f, 0.047f, 0.041f, 0.064f),
        (0.985f, 0.023f, 0.018f, 0.034f),
        (1.00f, 0.001f, -0.004f, 0.006f),
    ];

    public static float HeightAt(float share) => Chin + (Crown - Chin) * share;

    /// <summary>
    /// A point of the head: the angle is 0 in front and grows to the head's right; thickness lies on top of the skin.
    /// </summary>
    public static Vector3 At(float angle, float share, float thickness = 0, bool features = true)
    {
        (float side, float front, float back) = CutAt(share);
        (float sin, float cos) = MathF.SinCos(angle);
        float reach = cos > 0 ? front : back;
        var at = new Vector3(sin * side, HeightAt(share), MiddleZ + cos * reach);
        if (features && cos > 0)
            at.Z += Features(at.X, (share - 0.5f) * (Crown - Chin));
        if (thickness == 0)
            return at;
        var outwards = new Vector3(sin * MathF.Max(reach, 0.03f), (share - 0.45f) * 0.16f, cos * MathF.Max(side, 0.03f));
        return at + Vector3.Normalize(outwards) * thickness;
    }

    /// <summary>Nose, eyes, brows, lips and chin, as heights over the plain form; y counts from the eyes.</summary>
    private static float Features(float x, float y)
    {
        float noseLine = Loft.Rise(0.022f, -0.026f, y) * Loft.Rise(-0.045f, -0.034f, y);
        float noseWidth = 0.0085f + 0.006f * Loft.Rise(0.0f, -0.03f, y);
        float nose = (0.005f + 0.019f * noseLine) * Bump(x, noseWidth) * Loft.Rise(0.045f, 0.012f,
            y) * Loft.Rise(-0.047f, -0.036f, y);
        float eyes = -0.0075f * Bump(MathF.Abs(x) - 0.031f, 0.014f) * Bump(y - 0.002f, 0.011f);
        float brows = 0.004f * Bump(MathF.Abs(x) - 0.026f, 0.024f) * Bump(y - 0.025f, 0.009f);
        float lips = 0.0050f * Bump(x, 0.022f) * (Bump(y + 0.060f, 0.006f) + Bump(y + 0.071f, 0.007f));
        float chin = 0.005f * Bump(x, 0.020f) * Bump(y + 0.101f, 0.014f);
        return nose + eyes + brows + lips + chin;
    }

    private static float Bump(float distance, float width) => MathF.Exp(-(distance * distance) / (width * width));

    private static (float Side, float Front, float Back) CutAt(float share)
    {
        int i = 1;
        while (i < cuts.Length - 1 && cuts[i].Share < share)
            i++;
        (float Share, float Side, float Front, float Back) a = cuts[Math.Max(i - 2, 0)], b =
            cuts[i - 1], c = cuts[i], d = cuts[Math.Min(i + 1, cuts.Length - 1)];
        float t = Math.Clamp((share - b.Share) / (c.Share - b.Share), 0, 1);
        return (Curve(a.Side, b.Side, c.Side, d.Side, t), Curve(a.Front, b.Front, c.Front, d.Front, t),
            Curve(a.Back, b.Back, c.Back, d.Back, t));
    }

    private static float Curve(float a, float b, float c, float d, float t) => 0.5f * (2 * b + (c - a) * t
        + (2 * a - 5 * b + 4 * c - d) * t * t + (3 * b - a - 3 * c + d) * t * t * t);
}
