using Platform;
using SkiaSharp;

namespace Desktop;

/// <summary>The pixels of any kind of picture.</summary>
internal static unsafe class PicturePixels
{
    private static readonly Lazy<SkiaPainter> painter = new(static () => new SkiaPainter());

    /// <summary>Hands over width, height and the address of the pixels, which are gone afterwards: no copy stays in memory.</summary>
    public static void Use(Picture picture, Action<int, int, nint> take)
    {
        switch (picture)
        {
            case PixelPicture pixels:
                fixed (byte* data = pixels.Pixels)
                    take(pixels.Width, pixels.Height, (nint)data);
                break;
            case DrawnPicture drawn:
                Draw(drawn, take);
                break;
            default:
                throw new NotSupportedException($"A {picture.GetType().Name} can't be put on a surface.");
        }
    }

    private static void Draw(DrawnPicture picture, Action<int, int, nint> take)
    {
        (int width, int height) = ((int)MathF.Ceiling(picture.Size.X), (int)MathF.Ceiling(picture.Size.Y));
        using var bitmap = new SKBitmap(new SKImageInfo(width, height, SKColorType.Rgba8888, SKAlphaType.Premul));
        using (var canvas = new SKCanvas(bitmap))
        {
            canvas.Clear(SKColors.Transparent);
            painter.Value.Begin(canvas);
            picture.Draw(painter.Value);
        }
        using SKPixmap painted = bitmap.PeekPixels();
        // In place: a pixel is as large with its colour divided by its alpha as without.
        painted.ReadPixels(painted.WithAlphaType(SKAlphaType.Unpremul));
        take(width, height, painted.GetPixels());
    }
}
