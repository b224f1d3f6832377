using System.Numerics;

namespace Platform;

/// <summary>A picture of pixels: four bytes each, red first, rows from the top, alpha not multiplied in.</summary>
public class PixelPicture(int width, int height, byte[] pixels) : Picture
{
    public int Width { get; } = width;
    public int Height { get; } = height;
    public byte[] Pixels { get; } = pixels;
    public override Vector2 Size => new(Width, Height);

    public void MarkChanged() => Version++;
}
