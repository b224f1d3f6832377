namespace Server;

internal static class PrivateFiles
{
    /// <summary>Only its user can read it, from its first moment on.</summary>
    public static void Write(string file, string text)
    {
        var options = new FileStreamOptions { Mode = FileMode.CreateNew, Access = FileAccess.Write };
        if (!OperatingSystem.IsWindows())
            options.UnixCreateMode = UnixFileMode.UserRead | UnixFileMode.UserWrite;
        File.Delete(file);
        using var writer = new StreamWriter(file, options);
        writer.Write(text);
    }
}
