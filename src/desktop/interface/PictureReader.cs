/*
 * Decodes a picture file into RGBA bytes, or gives null if Skia doesn't know the format, a side is
 * too long or the pixels can't be decoded completely.
 */
using Platform;
using SkiaSharp;

namespace Desktop;

/// <summary>Reads picture files that come from outside.</summary>
internal static class PictureReader
{
    private const int LargestSide = 4096;

    public static PixelPicture? Read(byte[] file)
    {
        using SKCodec? codec = SKCodec.Create(new SKMemoryStream(file));
        // The size is checked before the pixels get their memory; 4096 by 4096 still passes and
        // takes 64 MiB.
        if (codec == null || codec.Info.Width > LargestSide || codec.Info.Height > LargestSide)
            return null;
        var info = new SKImageInfo(codec.Info.Width, codec.Info.Height, SKColorType.Rgba8888, SKAlphaType.Unpremul);
        byte[] pixels = new byte[info.BytesSize];
        unsafe
        {
            fixed (byte* target = pixels)
            {
                return codec.GetPixels(info, (nint)target) == SKCodecResult.Success
                    ? new PixelPicture(info.Width, info.Height, pixels)
                    : null;
            }
        }
    }
}
