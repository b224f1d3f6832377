using Platform;
using SkiaSharp;

namespace Desktop;

/// <summary>The pixels of any kind of picture.</summary>
internal static class PicturePixels
{
    private static readonly Lazy<SkiaPainter> painter = new(static () => new SkiaPainter());

    public static (int Width, int Height, byte[] Pixels) Of(Picture picture) => picture switch
    {
        PixelPicture pixels => (pixels.Width, pixels.Height, pixels.Pixels),
        DrawnPicture drawn => Draw(drawn),
        _ => throw new NotSupportedException($"A {picture.GetType().Name} can't be put on a surface."),
    };

    private static (int Width, int Height, byte[] Pixels) Draw(DrawnPicture picture)
    {
        (int width, int height) = ((int)MathF.Ceiling(picture.Size.X), (int)MathF.Ceiling(picture.Size.Y));
        using var bitmap = new SKBitmap(new SKImageInfo(width, height, SKColorType.Rgba8888, SKAlphaType.Premul));
        using (var canvas = new SKCanvas(bitmap))
        {
            canvas.Clear(SKColors.Transparent);
            painter.Value.Begin(canvas);
            picture.Draw(painter.Value);
        }
        using var plain = new SKBitmap(new SKImageInfo(width, height, SKColorType.Rgba8888, SKAlphaType.Unpremul));
        using (SKPixmap pixels = bitmap.PeekPixels())
            pixels.ReadPixels(plain.PeekPixels());
        return (width, height, plain.Bytes);
    }
}
