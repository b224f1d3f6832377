using System.Numerics;
using Platform;
using static Content.Forms;

namespace Content;

/// <summary>
/// The light and shade of the small folds of a kit, seen from the front: red for its front, green for its back.
/// </summary>
internal static class FoldsPicture
{
    private const int Size = 256;

    // From where to where a fold runs on the shirt's picture, how wide it is, and how deep in front and behind.
    private static readonly (Vector2 From, Vector2 To, float Width, float Front, float Back)[] folds =
    [
        Shirt(0.175f, 1.35f, 0.085f, 1.235f, 0.013f, 0.9f, 0.8f), Shirt(0.170f, 1.29f, 0.100f, 1.170f, 0.012f, 0.7f, 0.7f),
        Shirt(0.168f, 1.31f, 0.140f, 1.420f, 0.009f, 0.8f, 0.6f), Shirt(0.185f, 1.32f, 0.265f, 1.375f, 0.010f, 0.7f, 0.7f),
        Shirt(-0.175f, 1.35f, -0.075f, 1.250f, 0.013f, 0.9f, 0.7f), Shirt(-0.170f, 1.28f, -0.090f, 1.185f, 0.012f, 0.6f, 0.8f),
        Shirt(-0.168f, 1.31f, -0.140f, 1.420f, 0.009f, 0.8f, 0.6f), Shirt(-0.185f, 1.32f, -0.260f, 1.380f, 0.010f, 0.7f, 0.7f),
        Shirt(0.175f, 1.11f, 0.010f, 1.030f, 0.014f, 0.8f, 0.5f), Shirt(-0.175f, 1.08f, 0.030f, 0.995f, 0.014f, 0.9f, 0.8f),
        Shirt(0.185f, 1.03f, 0.050f, 0.975f, 0.011f, 0.6f, 0.9f), Shirt(-0.165f, 1.15f, -0.030f, 1.075f, 0.012f, 0.5f, 0.6f),
        Shirt(-0.19f, 0.962f, 0.19f, 0.962f, 0.004f, 0.5f, 0.5f),
        Shorts(0.005f, 0.80f, 0.150f, 0.895f, 0.9f, 0.2f), Shorts(-0.005f, 0.80f, -0.150f, 0.885f, 0.9f, 0.2f),
        Shorts(0.015f, 0.77f, 0.170f, 0.800f, 0.6f, 0.8f), Shorts(-0.015f, 0.76f, -0.170f, 0.805f, 0.6f, 0.8f),
        Shorts(0.020f, 0.75f, 0.130f, 0.680f, 0.5f, 0.4f), Shorts(-0.020f, 0.73f, -0.120f, 0.670f, 0.5f, 0.4f),
    ];

    public static Picture Picture { get; } = Paint();

    private static PixelPicture Paint()
    {
        byte[] pixels = new byte[Size * Size * 4];
        for (int i = 0; i < Size * Size; i++)
        {
            Vector2 at = new Vector2(i % Size + 0.5f, i / Size + 0.5f) / Size, light = default;
            foreach ((Vector2 from, Vector2 to, float width, float front, float back) in folds)
            {
                Vector2 way = to - from, off = at - from;
                float along = Vector2.Dot(off, way) / way.LengthSquared();
                float below = (off.Y * way.X - off.X * way.Y) * MathF.Sign(way.X) / way.Length() / width
                    - MathF.Sin(along * 3) * 0.7f;
                // Light on the ridge, shade beneath it.
                light += new Vector2(front, back) * Bump(along - 0.4f,
                    0.65f) * (0.45f * Bump(below + 1.1f, 1.5f) - Bump(below, 1.1f));
            }
            (pixels[i * 4], pixels[i * 4 + 1], _, pixels[i * 4 + 3]) =
                new Colour(0.5f + light.X / 2, 0.5f + light.Y / 2, 0).ToBytes();
        }
        return new PixelPicture(Size, Size, pixels);
    }

    private static (Vector2, Vector2, float, float, float) Shirt(float x, float y, float toX, float toY,
        float width, float front, float back) =>
        (KitPicture.OnShirt(new(x, y, 0)), KitPicture.OnShirt(new(toX, toY, 0)), width, front, back);

    private static (Vector2, Vector2, float, float, float) Shorts(float x, float y, float toX, float toY,
        float front, float back) =>
        (KitPicture.OnShorts(new(0, y, -x)), KitPicture.OnShorts(new(0, toY, -toX)), 0.008f, front, back);
}
