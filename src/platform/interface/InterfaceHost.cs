namespace Platform;

/// <summary>
/// Everything of the interface that is on screen. The window tells it its size in pixels, feeds <see cref="Input"/>,
/// and paints it whenever <see cref="NeedsPaint"/> says so.
/// </summary>
public static partial class InterfaceHost
{
    /// <summary>Pixels of the window.</summary>
    public static int Width { get; private set; } = 1920;

    public static int Height { get; private set; } = 1080;

    /// <summary>Something on screen changed since the last <see cref="Paint"/>.</summary>
    public static bool NeedsPaint { get; private set; } = true;

    public static void Resize(int width, int height)
    {
        if (width <= 0 || height <= 0 || width == Width && height == Height)
            return;
        (Width, Height) = (width, height);
        NeedsPaint = true;
    }

    /// <summary>Paints the whole interface over a transparent ground.</summary>
    public static void Paint(Painter painter)
    {
        NeedsPaint = false;
    }

    internal static void Handle(InputEvent input)
    {
    }
}
