/*
 * Paints the interface or a single picture into bitmaps in memory and saves them as PNG files.
 * Take paints the interface at the host's present size; SaveScreen changes that size for a moment
 * and lays the result over the main camera's scene. They share one painter, which Begin points at
 * a new canvas each time, so two threads mustn't use this class at once.
 */
using Platform;
using SkiaSharp;

namespace Desktop;

/// <summary>Pictures of the interface without a window.</summary>
public static class InterfacePicture
{
    private static readonly Lazy<SkiaPainter> painter = new(static () => new SkiaPainter());

    /// <summary>
    /// The bitmap belongs to the caller, who has to dispose it.
    /// </summary>
    public static SKBitmap Take()
    {
        var bitmap = new SKBitmap(
            new SKImageInfo(InterfaceHost.Width, InterfaceHost.Height, SKColorType.Rgba8888, SKAlphaType.Premul));
        using var canvas = new SKCanvas(bitmap);
        canvas.Clear(SKColors.Transparent);
        // The painter keeps this canvas even after it is disposed, so it needs another Begin
        // before it paints again.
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
        // A white tint leaves the picture's colours as they are.
        painter.Value.Picture(picture, new Rect(0, 0, width, height), Colour.White);
        Write(bitmap, file);
    }

    /// <summary>As a window of this size would show it, whatever the size of the real one.</summary>
    public static void SaveScreen(int width, int height, string file)
    {
        (int windowWidth, int windowHeight) = (InterfaceHost.Width, InterfaceHost.Height);
        InterfaceHost.Resize(width, height);
        try
        {
            using SKBitmap shown = Take();
            using var whole = new SKBitmap(new SKImageInfo(width, height, SKColorType.Rgba8888, SKAlphaType.Premul));
            using var canvas = new SKCanvas(whole);
            // Without a main camera the interface stands on this black.
            canvas.Clear(SKColors.Black);
            if (Camera.Main is { } camera)
            {
                var seen = new RenderedPicture(width, height);
                seen.Render(camera);
                using SKImage scene = SKImage.FromPixelCopy(
                    new SKImageInfo(width, height, SKColorType.Rgba8888, SKAlphaType.Opaque), seen.Pixels, width * 4);
                canvas.DrawImage(scene, 0, 0, SKSamplingOptions.Default);
            }
            canvas.DrawBitmap(shown, 0, 0, SKSamplingOptions.Default);
            canvas.Flush();
            Write(whole, file);
        }
        finally
        {
            // The real size comes back even if painting or writing throws.
            InterfaceHost.Resize(windowWidth, windowHeight);
        }
    }

    private static void Write(SKBitmap bitmap, string file)
    {
        // A bare file name has no folder part, which CreateDirectory would refuse, so the path is
        // made complete first.
        Directory.CreateDirectory(Path.GetDirectoryName(Path.GetFullPath(file))!);
        using SKData png = bitmap.Encode(SKEncodedImageFormat.Png, 100);
        using FileStream stream = File.Create(file);
        png.SaveTo(stream);
    }
}
