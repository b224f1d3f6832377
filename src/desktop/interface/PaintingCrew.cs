using SkiaSharp;

namespace Desktop;

/// <summary>
/// One processor alone can't paint a page that slides in within a frame. So what is to be painted is written down first,
/// and then each processor paints its own bands of the surface.
/// </summary>
public static class PaintingCrew
{
    private const int LeastPixelsOfABand = 10_000;

    private static readonly int mostBands = Math.Min(Environment.ProcessorCount, 8) * 2;

    public static void Paint(SKSurface surface, Action<SKCanvas> draw)
    {
        using SKPixmap pixels = surface.PeekPixels();
        using var recorder = new SKPictureRecorder();
        draw(recorder.BeginRecording(pixels.Rect, useRTree: true));
        using SKPicture orders = recorder.EndRecording();
        int bands = Math.Clamp(pixels.Width * pixels.Height / LeastPixelsOfABand, 1, mostBands);
        Parallel.For(0, bands, band =>
        {
            using SKSurface own = SKSurface.Create(pixels);
            own.Canvas.ClipRect(new SKRect(0, pixels.Height * band / bands, pixels.Width, pixels.Height * (band + 1) / bands));
            own.Canvas.DrawPicture(orders);
        });
    }
}
