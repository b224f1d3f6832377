using System.Numerics;

namespace Platform;

/// <summary>Something that an <see cref="Image"/> can show.</summary>
public abstract class Picture
{
    public abstract Vector2 Size { get; }

    /// <summary>Rises when the content changes, so that what a painter keeps of it is made anew.</summary>
    public int Version { get; protected set; }

    public object? Prepared { get; set; }
}

/// <summary>A picture of pixels: four bytes each, red first, rows from the top, alpha not multiplied in.</summary>
public class PixelPicture(int width, int height, byte[] pixels) : Picture
{
    public int Width { get; } = width;
    public int Height { get; } = height;
    public byte[] Pixels { get; } = pixels;
    public override Vector2 Size => new(Width, Height);

    public void MarkChanged() => Version++;
}

/// <summary>A picture that is drawn anew at every size, and so is sharp at every size.</summary>
public sealed class DrawnPicture(float width, float height, Action<Painter> draw) : Picture
{
    public Action<Painter> Draw { get; } = draw;

    /// <summary>The pixels of the last size in which it was painted.</summary>
    internal object? Kept { get; set; }

    public override Vector2 Size => new(width, height);
}

/// <summary>Pictures as files. The program that can draw sets both ways.</summary>
public static class PictureFile
{
    /// <summary>Nothing when the content is no picture.</summary>
    public static Func<byte[], PixelPicture?>? Read { get; set; }

    /// <summary>Writes a PNG.</summary>
    public static Action<Picture, int, int, string>? Save { get; set; }
}
