using System.Reflection;
using System.Text;

namespace Desktop;

/// <summary>
/// The typeface's files inside the package that the program carries: an index, then the files one after the other.
/// </summary>
internal static class FontFiles
{
    public static Dictionary<string, byte[]> Read()
    {
        using Stream package = typeof(FontFiles).Assembly.GetManifestResourceStream("inter-typeface")!;
        byte[] bytes = new byte[package.Length];
        package.ReadExactly(bytes);
        using Stream resource = Assembly.Load(bytes).GetManifestResourceStream("!AvaloniaResources")!;
        using var reader = new BinaryReader(resource, Encoding.UTF8);
        int indexLength = reader.ReadInt32();
        reader.ReadInt32();
        var index = new (string Path, int Offset, int Size)[reader.ReadInt32()];
        for (int i = 0; i < index.Length; i++)
            index[i] = (reader.ReadString(), reader.ReadInt32(), reader.ReadInt32());

        var files = new Dictionary<string, byte[]>();
        foreach ((string path, int offset, int size) in index)
        {
            resource.Position = sizeof(int) + indexLength + offset;
            files[Path.GetFileNameWithoutExtension(path)] = reader.ReadBytes(size);
        }
        return files;
    }
}
