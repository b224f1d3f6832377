using System.Text;

namespace Platform;

/// <summary>A file that only its user can read.</summary>
public static class PrivateFile
{
    /// <summary>Whole, beside the old one, and then renamed; so it is never half there.</summary>
    public static void Write(string file, string text)
    {
        Directory.CreateDirectory(Path.GetDirectoryName(Path.GetFullPath(file))!);
        var options = new FileStreamOptions { Mode = FileMode.CreateNew, Access = FileAccess.Write };
        if (!OperatingSystem.IsWindows())
            options.UnixCreateMode = UnixFileMode.UserRead | UnixFileMode.UserWrite;
        File.Delete(file + ".new");
        using (FileStream stream = File.Open(file + ".new", options))
            stream.Write(Encoding.UTF8.GetBytes(text));
        File.Move(file + ".new", file, overwrite: true);
    }
}
