/*
 * Unpacks the typeface files into memory, keyed by file name without folder or extension. The
 * embedded package is itself an assembly, which is loaded from its bytes to reach the resource
 * inside it.
 */
using System.Reflection;
using System.Text;
using SkiaSharp;

namespace Desktop;

/// <summary>The files of the typeface's package, which the program carries whole: an index, then one after the other.</summary>
internal static class FontFiles
{
    public static Dictionary<string, SKData> Read()
    {
        using Stream package = typeof(FontFiles).Assembly.GetManifestResourceStream("typeface")!;
        byte[] assembly = new byte[package.Length];
        package.ReadExactly(assembly);
        using Stream resource = Assembly.Load(assembly).GetManifestResourceStream("!AvaloniaResources")!;
        using var reader = new BinaryReader(resource, Encoding.UTF8);
        // The version is read only to move the reader on to the count.
        int indexLength = reader.ReadInt32(), version = reader.ReadInt32(), count = reader.ReadInt32();
        var index = new (string Path, int Offset, int Size)[count];
        for (int i = 0; i < index.Length; i++)
            index[i] = (reader.ReadString(), reader.ReadInt32(), reader.ReadInt32());

        var files = new Dictionary<string, SKData>();
        foreach ((string path, int offset, int size) in index)
        {
            // Offsets count from the end of the index, whose length leaves out its own four bytes:
            // an index of 100 bytes and an offset of 20 give position 124.
            resource.Position = sizeof(int) + indexLength + offset;
            files[Path.GetFileNameWithoutExtension(path)] = SKData.Create(resource, size);
        }
        return files;
    }
}
