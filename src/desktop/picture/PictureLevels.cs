using Platform;
using SkiaSharp;

namespace Desktop;

/// <summary>
/// The pixels of any kind of picture, and of each half size down to one pixel. They are made on any thread: the driver
/// would make the smaller ones inside the frame, which takes a quarter of a second for a match without a graphics card.
/// </summary>
public static unsafe class PictureLevels
{
    public static List<SKBitmap> Of(Picture picture)
    {
        List<SKBitmap> levels = [Whole(picture)];
        while (levels[^1] is { Width: > 1 } or { Height: > 1 })
        {
            SKBitmap larger = levels[^1], half = Empty(Math.Max(1, larger.Width / 2), Math.Max(1, larger.Height / 2));
            larger.ScalePixels(half, new SKSamplingOptions(SKFilterMode.Linear));
            levels.Add(half);
        }
        return levels;
    }

    private static SKBitmap Whole(Picture picture)
    {
        SKBitmap bitmap = Empty((int)MathF.Ceiling(picture.Size.X), (int)MathF.Ceiling(picture.Size.Y));
        switch (picture)
        {
            case PixelPicture pixels:
                pixels.Pixels.CopyTo(new Span<byte>((void*)bitmap.GetPixels(), bitmap.ByteCount));
                return bitmap;
            case DrawnPicture drawn:
                Draw(drawn, bitmap);
                return bitmap;
            default:
                throw new NotSupportedException($"A {picture.GetType().Name} can't be put on a surface.");
        }
    }

    private static void Draw(DrawnPicture picture, SKBitmap target)
    {
        using SKSurface surface =
            SKSurface.Create(new SKImageInfo(target.Width, target.Height, SKColorType.Bgra8888, SKAlphaType.Premul));
        using var painter = new SkiaPainter(surface.Canvas);
        picture.Draw(painter);
        surface.ReadPixels(target.Info, target.GetPixels(), target.RowBytes, 0, 0);
    }

    private static SKBitmap Empty(int width, int height) => new(width, height, SKColorType.Rgba8888, SKAlphaType.Unpremul);
}
