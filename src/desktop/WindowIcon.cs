using Platform;
using Raylib_cs;
using SkiaSharp;
using Image = Raylib_cs.Image;

namespace Desktop;

/// <summary>What panels, title bars and switchers show for the window: a badge with the game's first letter.</summary>
internal static class WindowIcon
{
    /// <summary>The smallest size, and the field of the shapes: what lies on its whole numbers is sharp there.</summary>
    private const int Smallest = 16;

    /// <summary>A desktop takes the one that fits best.</summary>
    private static readonly int[] sizes = [Smallest, 24, 32, 48, 64, 128];

    private static readonly Shape
        rim = new("M0 0 H16 V8.5 C16 12.6 13 15 8 16 C3 15 0 12.6 0 8.5 Z"),
        field = new("M1 1 H15 V8.5 C15 12 12.3 14 8 15 C3.7 14 1 12 1 8.5 Z"),
        letter = new(
            "M4 2 H8.5 C10.6 2 11.5 3 11.5 4.4 C11.5 5.6 10.9 6.4 10 6.8 C11.3 7.1 12 8 12 9.2 C12 11 10.8 12 8.6 12 H4 Z"
            + "M6.5 4 V6 H8 C8.8 6 9.1 5.6 9.1 5 C9.1 4.4 8.8 4 8 4 Z"
            + "M6.5 8 V10 H8.3 C9.1 10 9.5 9.6 9.5 9 C9.5 8.4 9.1 8 8.3 8 Z");

    public static unsafe void Show()
    {
        // There the icon belongs to the program, not to its windows.
        if (OperatingSystem.IsMacOS())
            return;
        var picture = new DrawnPicture(Smallest, Smallest, Paint);
        var images = new Image[sizes.Length];
        for (int i = 0; i < sizes.Length; i++)
        {
            var info = new SKImageInfo(sizes[i], sizes[i], SKColorType.Rgba8888, SKAlphaType.Unpremul);
            images[i] = Raylib.GenImageColor(info.Width, info.Height, Color.Blank);
            using SKImage drawn = SkiaPainter.Render(picture, (float)sizes[i] / Smallest);
            drawn.ReadPixels(info, (nint)images[i].Data);
        }
        fixed (Image* first = images)
            Raylib.SetWindowIcons(first, images.Length);
        foreach (Image image in images)
            Raylib.UnloadImage(image);
    }

    private static void Paint(Painter painter)
    {
        painter.Draw(rim, Look.GroundTop);
        painter.Draw(field, Fill.Down(Colour.Lerp(Look.Accent, Colour.White, 0.15f), Look.Accent));
        painter.Draw(letter, Look.OnAccent);
    }
}
