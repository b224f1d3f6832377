namespace Platform;

/// <summary>The screen as a file, in any size. The program that can draw sets how.</summary>
public static class ScreenPicture
{
    /// <summary>Draws scene and interface as a window of this size would show them, and writes them as PNG.</summary>
    public static Action<int, int, string>? Device { get; set; }

    public static void Save(int width, int height, string file)
    {
        if (Device == null)
            Log.Error($"This program can't draw, so {file} was not written.");
        else
            Device(width, height, file);
    }
}
