using Platform;
using SkiaSharp;

namespace Desktop;

/// <summary>
/// One processor alone can't paint a page that slides in within a frame. So what is to be painted is written down first,
/// and then each processor paints its own bands of the surface.
/// </summary>
public sealed class PaintingCrew : IDisposable
{
    private readonly SKPictureRecorder recorder = new();
    private readonly SKSurface[] bands = new SKSurface[Math.Min(Environment.ProcessorCount, 8) * 2];
    private readonly SKRect whole;

    public PaintingCrew(SKSurface surface)
    {
        using SKPixmap pixels = surface.PeekPixels();
        whole = pixels.Rect;
        for (int i = 0; i < bands.Length; i++)
        {
            bands[i] = SKSurface.Create(pixels);
            bands[i].Canvas.ClipRect(new SKRect(0, pixels.Height * i / bands.Length, pixels.Width, pixels.Height * (i + 1) / bands.Length));
        }
    }

    public IReadOnlyList<Rect> PaintChanges(SkiaPainter painter)
    {
        painter.Begin(recorder.BeginRecording(whole, useRTree: true));
        IReadOnlyList<Rect> changes = InterfaceHost.PaintChanges(painter);
        using SKPicture orders = recorder.EndRecording();
        Parallel.ForEach(bands, band => band.Canvas.DrawPicture(orders));
        return changes;
    }

    public void Dispose()
    {
        recorder.Dispose();
        foreach (SKSurface band in bands)
            band.Dispose();
    }
}
