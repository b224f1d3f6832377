using SkiaSharp;

namespace Desktop;

/// <summary>
/// One processor alone can't paint a page that slides in within a frame. So what is to be painted is written down first,
/// and then each processor paints its own bands of the surface. The crew stays with its surface, and goes before it.
/// </summary>
public sealed class PaintingCrew : IDisposable
{
    private const int LeastPixelsOfABand = 10_000;

    private static readonly int mostBands = Math.Min(Environment.ProcessorCount, 8) * 2;

    private readonly SKPictureRecorder recorder = new();
    private readonly SKRect area;
    private readonly SKSurface[] bands;
    private readonly SKCanvas[] canvases;

    public PaintingCrew(SKSurface surface)
    {
        using SKPixmap pixels = surface.PeekPixels();
        area = pixels.Rect;
        bands = new SKSurface[Math.Clamp(pixels.Width * pixels.Height / LeastPixelsOfABand, 1, mostBands)];
        for (int band = 0; band < bands.Length; band++)
            bands[band] = SKSurface.Create(pixels);
        canvases = Array.ConvertAll(bands, static band => band.Canvas);
        for (int band = 0; band < bands.Length; band++)
            canvases[band].ClipRect(new SKRect(0, pixels.Height * band / bands.Length, pixels.Width,
                pixels.Height * (band + 1) / bands.Length));
    }

    public void Paint(Action<SKCanvas> draw)
    {
        draw(recorder.BeginRecording(area, useRTree: true));
        using SKPicture orders = recorder.EndRecording();
        Parallel.For(0, bands.Length, band => canvases[band].DrawPicture(orders));
    }

    public void Dispose()
    {
        foreach (SKSurface band in bands)
            band.Dispose();
        recorder.Dispose();
    }
}
