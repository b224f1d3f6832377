namespace Platform;

/// <summary>
/// An off-screen picture that a camera draws. The interface and materials can show it, and its pixels can be read.
/// </summary>
public sealed class RenderedPicture(int width, int height) : PixelPicture(width, height, new byte[width * height * 4])
{
    /// <summary>Draws what a camera sees into the pixels. The window sets it; without one, pictures stay clear.</summary>
    public static Action<Camera, RenderedPicture>? Device { get; set; }

    public void Render(Camera camera)
    {
        Device?.Invoke(camera, this);
        MarkChanged();
    }
}
