using System.Numerics;

namespace Platform;

/// <summary>A picture of pixels: four bytes each, red first, rows from the top, alpha not multiplied in.</summary>
public class PixelPicture(int width, int height, byte[] pixels) : Picture
{
    public int Width { get; private set; } = width;
    public int Height { get; private set; } = height;
    public byte[] Pixels { get; private set; } = pixels;
    public override Vector2 Size => new(Width, Height);

    public void MarkChanged() => Version++;

    /// <summary>Gives it other pixels, for all surfaces that show it.</summary>
    public void Replace(int newWidth, int newHeight, byte[] newPixels)
    {
        (Width, Height, Pixels) = (newWidth, newHeight, newPixels);
        MarkChanged();
    }
}
