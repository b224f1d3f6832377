using Platform;

namespace Desktop;

/// <summary>The pixels of any kind of picture.</summary>
internal static class PicturePixels
{
    public static (int Width, int Height, byte[] Pixels) Of(Picture picture) => picture switch
    {
        PixelPicture pixels => (pixels.Width, pixels.Height, pixels.Pixels),
        RenderedPicture rendered => (rendered.Width, rendered.Height, rendered.Pixels),
        _ => throw new NotSupportedException($"A {picture.GetType().Name} can't be put on a surface."),
    };
}
