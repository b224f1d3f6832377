using System.Numerics;
using Platform;
using static Content.Forms;
using static Content.Shaping;

namespace Content;

/// <summary>
/// The small folds of a kit, its front above its back, each as one sees it who stands before it: how much the cloth rises to the
/// right in red and downwards in green, and the light that is left in its creases in blue.
/// </summary>
internal static class FoldsPicture
{
    private const int Width = 256, Height = 256;
    private const float Step = 0.002f;

    // In metres of the body: from where to where a fold runs, and how wide it is; in millimetres how high in front and behind.
    private static readonly (Vector2 From, Vector2 To, float Width, float Front, float Back)[] shirtFolds =
    [
        // From the armpits, and over the shoulders.
        (new(0.172f, 1.345f), new(0.060f, 1.235f), 0.015f, 6, 5.5f), (new(0.170f, 1.29f), new(0.080f, 1.150f), 0.013f, 4.5f, 5),
        (new(0.168f, 1.310f), new(0.140f, 1.430f), 0.010f, 4, 4), (new(0.185f, 1.32f), new(0.275f, 1.385f), 0.011f, 4.5f, 4.5f),
        (new(-0.174f, 1.35f), new(-0.05f, 1.255f), 0.015f, 6, 5), (new(-0.17f, 1.28f), new(-0.07f, 1.165f), 0.012f, 4.5f, 5.5f),
        (new(-0.168f, 1.31f), new(-0.14f, 1.43f), 0.01f, 4, 4), (new(-0.185f, 1.32f), new(-0.27f, 1.39f), 0.011f, 4.5f, 4.5f),
        // Across the waist, where the cloth lies loose.
        (new(0.180f, 1.120f), new(0.000f, 1.025f), 0.017f, 6, 4), (new(-0.178f, 1.09f), new(0.035f, 0.990f), 0.016f, 6, 6),
        (new(0.186f, 1.035f), new(0.040f, 0.970f), 0.013f, 4.5f, 6), (new(-0.168f, 1.165f), new(-0.02f, 1.085f), 0.014f, 4, 5),
        (new(0.170f, 1.200f), new(0.070f, 1.110f), 0.012f, 4, 4.5f),
        // The seam of the hem.
        (new(-0.200f, 0.958f), new(0.200f, 0.958f), 0.004f, 1.2f, 1.2f),
    ];

    private static readonly (Vector2 From, Vector2 To, float Width, float Front, float Back)[] shortsFolds =
    [
        (new(0.005f, 0.800f), new(0.150f, 0.895f), 0.013f, 6, 2), (new(-0.005f, 0.800f), new(-0.150f, 0.885f), 0.013f, 6, 2),
        (new(0.015f, 0.770f), new(0.170f, 0.800f), 0.012f, 4.5f, 5.5f),
        (new(-0.015f, 0.76f), new(-0.17f, 0.805f), 0.012f, 4.5f, 5.5f),
        (new(0.020f, 0.745f), new(0.130f, 0.680f), 0.012f, 4, 3.5f),
        (new(-0.020f, 0.730f), new(-0.120f, 0.670f), 0.012f, 4, 3.5f),
    ];

    private static readonly Lazy<Picture> painted = new(Paint);

    public static Picture Picture => painted.Value;

    private static PixelPicture Paint()
    {
        byte[] pixels = new byte[Width * Height * 2 * 4];
        Parallel.For(0, Height * 2, row =>
        {
            bool isBack = row >= Height;
            for (int column = 0, to = row * Width * 4; column < Width; column++)
            {
                var uv = new Vector2((column + 0.5f) / Width, (row % Height + 0.5f) / Height);
                float here = Rising(uv, default, isBack);
                float right = (Rising(uv, new(Step, 0), isBack) - here) / Step;
                float down = (Rising(uv, new(0, Step), isBack) - here) / Step;
                // What is seen from behind runs the other way.
                var lean = new Colour(0.5f + (isBack ? -right : right) / 2, 0.5f + down / 2, 0.75f + here * 60);
                (pixels[to], pixels[to + 1], pixels[to + 2], pixels[to + 3]) = lean.ToBytes();
                to += 4;
            }
        });
        return new PixelPicture(Width, Height * 2, pixels);
    }

    /// <summary>How far the cloth stands out, so far to the right of a place on the picture and below it.</summary>
    private static float Rising(Vector2 uv, Vector2 aside, bool isBack)
    {
        float x = (0.5f - uv.X) * 0.8f - aside.X;
        if (uv.Y > 0.81f)
        {
            float onSock = 0.46f - (uv.Y - 0.83f) / 0.38f - aside.Y;
            return 0.0016f * Rise(0.2f, 0.12f, onSock) * MathF.Sin(onSock * 420 + 2 * MathF.Sin(x * 60));
        }
        bool isShirt = uv.Y < 0.56f;
        var at = new Vector2(x, (isShirt ? 1.56f - uv.Y * 1.2f : 1.02f - (uv.Y - 0.58f) * 2) - aside.Y);
        float height = 0;
        foreach ((Vector2 from, Vector2 to, float width, float front, float back) in isShirt ? shirtFolds : shortsFolds)
        {
            Vector2 way = to - from, off = at - from;
            float along = Vector2.Dot(off, way) / way.LengthSquared();
            float beside = (off.Y * way.X - off.X * way.Y) / way.Length() + MathF.Sin(along * 3) * width * 0.9f;
            height += (isBack ? back : front) / 1000 * Bump(along - 0.4f, 0.7f)
                * (Bump(beside, width) - 0.5f * Bump(beside - width, width));
        }
        // It falls from the chest in long waves, no two alike.
        float loose = isShirt ? Rise(1.26f, 0.98f, at.Y) : Rise(0.86f, 0.66f, at.Y), turn = isBack ? 2.3f : 0;
        float waves = MathF.Sin(x * 78 + at.Y * 7 + 2.2f * MathF.Sin(at.Y * 8 + x * 17 + turn))
            + 0.6f * MathF.Sin(x * 131 - at.Y * 15 + 1.7f * MathF.Sin(at.Y * 13 - x * 23 + turn));
        return height + 0.0022f * loose * waves;
    }
}
