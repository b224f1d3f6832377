using Platform;
using static Content.PitchMeasures;

namespace Content;

/// <summary>
/// The whole lawn as one picture, so that a pixel of it costs one look: red is the mowing, green the wear, blue the grain.
/// </summary>
internal static class Grass
{
    /// <summary>The shader has the same figures.</summary>
    public const float HalfX = HalfLength + EndMargin + 0.5f, HalfZ = HalfWidth + SideMargin + 0.5f;

    private const int Width = 1536, Height = 1120;

    private static readonly Lock painting = new();

    /// <summary>Only the latest stays: each takes 7 MB, and painting it anew a twentieth of a second.</summary>
    private static (int Pattern, PixelPicture Picture)? latest;

    /// <summary>For a lawn that is yet to get its cut.</summary>
    public static PixelPicture Any
    {
        get
        {
            lock (painting)
                return latest?.Picture ?? Cut(0);
        }
    }

    /// <summary>Stripes across, a chequer, or narrow stripes.</summary>
    public static PixelPicture Cut(int pattern)
    {
        lock (painting)
        {
            if (latest?.Pattern != pattern)
                latest = (pattern, Paint(pattern));
            return latest.Value.Picture;
        }
    }

    private static PixelPicture Paint(int pattern)
    {
        byte[] pixels = new byte[Width * Height * 4];
        Parallel.For(0, Height, row =>
        {
            float z = ((row + 0.5f) / Height * 2 - 1) * HalfZ, along = Band(z, 6.4f);
            for (int column = 0, at = row * Width * 4; column < Width; column++)
            {
                float x = ((column + 0.5f) / Width * 2 - 1) * HalfX, fine = Lot(column, row), tufts = Noise(x * 2.2f, z * 2.2f);
                float across = Band(x, pattern == 2 ? 3.75f : 5.625f), share = pattern == 1 ? 0.36f : 0.1f;
                float wear = Wear(MathF.Abs(x), z) * (0.35f + 0.9f * tufts) + (fine - 0.5f) * 0.2f;
                pixels[at++] = Byte(float.Lerp(across, along, share));
                pixels[at++] = Byte(wear * 1.3f - 0.13f);
                float patches = 0.6f * Noise(x * 0.17f, z * 0.21f) + 0.4f * Noise(x * 0.7f + 40, z * 0.8f);
                pixels[at++] = Byte(0.26f * fine + 0.24f * tufts + 0.5f * patches);
                pixels[at++] = byte.MaxValue;
            }
        });
        return new PixelPicture(Width, Height, pixels);
    }

    /// <summary>Where the keepers stand, round the two spots, and on the linesmen's paths.</summary>
    private static float Wear(float x, float z) =>
        0.95f * Spot((x - 43.7f) / 2.2f, z / 4) + 0.3f * Spot((x - 40) / 7, z / 9) + 0.55f * Spot((x - 34) / 0.9f, z / 0.8f)
        + 0.4f * Spot(x / 2, z / 1.8f) + 0.42f * Spot((x - 22) / 26, (MathF.Abs(z) - 32.9f) / 0.6f);

    private static float Spot(float x, float z) => MathF.Max(1 - x * x - z * z, 0);

    private static float Band(float at, float metres)
    {
        float wave = at / metres / 2 + 0.25f;
        return Math.Clamp((MathF.Abs(wave - MathF.Floor(wave) - 0.5f) - 0.25f) * metres * 12 + 0.5f, 0, 1);
    }

    private static float Noise(float x, float z)
    {
        (int column, int row) = ((int)MathF.Floor(x), (int)MathF.Floor(z));
        (float u, float v) = (Shaping.Rise(0, 1, x - column), Shaping.Rise(0, 1, z - row));
        return float.Lerp(float.Lerp(Lot(column, row), Lot(column + 1, row), u),
            float.Lerp(Lot(column, row + 1), Lot(column + 1, row + 1), u), v);
    }

    private static float Lot(int column, int row)
    {
        uint mixed = (uint)(column * 73_856_411 + row * 19_349_743);
        mixed = (mixed ^ mixed >> 15) * 1_597_334_123;
        mixed = (mixed ^ mixed >> 13) * 1_597_334_123;
        return (mixed >> 8) / (float)(1 << 24);
    }

    private static byte Byte(float share) => (byte)(Math.Clamp(share, 0, 1) * 255);
}
