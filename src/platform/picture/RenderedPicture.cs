using System.Numerics;

namespace Platform;

/// <summary>An off-screen picture that a camera draws into. The interface and materials can show it.</summary>
public sealed class RenderedPicture(int width, int height) : Picture
{
    /// <summary>Draws a camera into a picture and gives its pixels. The window sets it; without one, pictures stay clear.</summary>
    public static Func<Camera, RenderedPicture, byte[]>? Device { get; set; }

    public int Width { get; } = width;
    public int Height { get; } = height;
    public override Vector2 Size => new(Width, Height);

    /// <summary>Four bytes each, red first, rows from the top.</summary>
    public byte[] Pixels { get; private set; } = new byte[width * height * 4];

    public void Render(Camera camera)
    {
        if (Device == null)
            return;
        Pixels = Device(camera, this);
        Version++;
    }
}
