namespace Zavo;

// Pictures in another size.
public sealed partial class ImageController
{
    /// <summary>How a pixel of the new size is made of the old ones.</summary>
    public enum FilterMode { Point, Bilinear }

    private const int Channels = 4;

    /// <summary>Whoever shows the picture shows it in its new size.</summary>
    public static void ScaleTexture(PixelPicture texture, int width, int height, FilterMode filterMode = FilterMode.Bilinear)
    {
        ArgumentOutOfRangeException.ThrowIfLessThan(width, 1);
        ArgumentOutOfRangeException.ThrowIfLessThan(height, 1);
        var scaled = new byte[width * height * Channels];
        for (int y = 0; y < height; y++)
        {
            for (int x = 0; x < width; x++)
            {
                float fromX = (x + 0.5f) * texture.Width / width, fromY = (y + 0.5f) * texture.Height / height;
                Span<byte> pixel = scaled.AsSpan((y * width + x) * Channels, Channels);
                if (filterMode == FilterMode.Point)
                    At(texture, (int)fromX, (int)fromY).CopyTo(pixel);
                else
                    Blend(texture, fromX - 0.5f, fromY - 0.5f, pixel);
            }
        }
        texture.Replace(width, height, scaled);
    }

    /// <summary>Colours count by their alpha, or what is invisible would darken the edges.</summary>
    private static void Blend(PixelPicture texture, float x, float y, Span<byte> pixel)
    {
        int left = (int)MathF.Floor(x), top = (int)MathF.Floor(y);
        Span<float> sum = stackalloc float[Channels];
        for (int corner = 0; corner < 4; corner++)
        {
            int atX = left + corner % 2, atY = top + corner / 2;
            float share = (1 - MathF.Abs(x - atX)) * (1 - MathF.Abs(y - atY));
            ReadOnlySpan<byte> from = At(texture, atX, atY);
            float alpha = share * from[3];
            for (int i = 0; i < 3; i++)
                sum[i] += alpha * from[i];
            sum[3] += alpha;
        }
        for (int i = 0; i < 3; i++)
            pixel[i] = sum[3] > 0 ? (byte)MathF.Round(sum[i] / sum[3]) : (byte)0;
        pixel[3] = (byte)MathF.Round(sum[3]);
    }

    private static ReadOnlySpan<byte> At(PixelPicture texture, int x, int y)
    {
        (x, y) = (Math.Clamp(x, 0, texture.Width - 1), Math.Clamp(y, 0, texture.Height - 1));
        return texture.Pixels.AsSpan((y * texture.Width + x) * Channels, Channels);
    }
}
