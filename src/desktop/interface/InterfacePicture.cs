using Platform;
using SkiaSharp;

namespace Desktop;

/// <summary>Pictures of the interface without a window.</summary>
public static class InterfacePicture
{
    private static readonly Lazy<SkiaPainter> painter = new(static () => new SkiaPainter());

    public static SKBitmap Take()
    {
        var bitmap = new SKBitmap(
            new SKImageInfo(InterfaceHost.Width, InterfaceHost.Height, SKColorType.Rgba8888, SKAlphaType.Premul));
        using var canvas = new SKCanvas(bitmap);
        canvas.Clear(SKColors.Transparent);
        painter.Value.Begin(canvas);
        InterfaceHost.Paint(painter.Value);
        return bitmap;
    }

    public static void Save(string file)
    {
        using SKBitmap bitmap = Take();
        Write(bitmap, file);
    }

    public static void Save(Picture picture, int width, int height, string file)
    {
        using var bitmap = new SKBitmap(new SKImageInfo(width, height, SKColorType.Rgba8888, SKAlphaType.Premul));
        using var canvas = new SKCanvas(bitmap);
        canvas.Clear(SKColors.Transparent);
        painter.Value.Begin(canvas);
        painter.Value.Picture(picture, new Rect(0, 0, width, height), Colour.White);
        Write(bitmap, file);
    }

    private static void Write(SKBitmap bitmap, string file)
    {
        Directory.CreateDirectory(Path.GetDirectoryName(Path.GetFullPath(file))!);
        using SKData png = bitmap.Encode(SKEncodedImageFormat.Png, 100);
        using FileStream stream = File.Create(file);
        png.SaveTo(stream);
    }
}
