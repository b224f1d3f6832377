namespace Platform;

/// <summary>Pictures as files. The program that can draw sets both ways.</summary>
public static class PictureFile
{
    /// <summary>Nothing when the content is no picture.</summary>
    public static Func<byte[], PixelPicture?>? Read { get; set; }

    /// <summary>Writes a PNG.</summary>
    public static Action<Picture, int, int, string>? Save { get; set; }
}
