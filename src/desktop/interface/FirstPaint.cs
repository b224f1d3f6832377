using Platform;
using SkiaSharp;

namespace Desktop;

/// <summary>
/// Typeface and painter take half a second to get ready, and so does the window: this paints a little of everything
/// meanwhile, so that the first page need not wait for it.
/// </summary>
internal static class FirstPaint
{
    public static Task Prepare() => Task.Run(static () =>
    {
        var area = new Rect(0, 0, 64, 64);
        using SKSurface surface = SKSurface.Create(new SKImageInfo(64, 64, SKColorType.Bgra8888, SKAlphaType.Premul));
        using var painter = new SkiaPainter(surface.Canvas);
        painter.Shadow(area, Colour.Black, 8, default, 8);
        painter.Box(area, Colour.White, 8);
        painter.Frame(area, Colour.Black, 2, 8);
        var corner = new Shape("M8 8 h40 v40 Z");
        painter.Clip(area, 8);
        painter.Clip(corner);
        painter.Draw(corner, Fill.Down(Colour.White, Colour.Black));
        foreach (FontWeight weight in Enum.GetValues<FontWeight>())
            painter.Text(new TextLayout("Brisvale 0:0", new TextStyle(28, weight, Colour.Black) { Figures = true }, marks: false),
                default, Colour.Black);
    });
}
