using System.IO.Compression;
using System.Text;

namespace VisualEngine.StandalonePlayer;

public static partial class VEPlayerSerializer
{
    public const string FileExtension = ".verc", ZipExtension = ".zip", DirName = "VESP_Clips";

    /// <summary>Several times what the busiest clip takes.</summary>
    private const int LargestClipBytes = 128 << 20;

    public static string lastFileRead = "";

    private static readonly JsonSerializer format = JsonSerializer.Create(new JsonSerializerSettings
    {
        // What is left out or null keeps its empty value.
        NullValueHandling = NullValueHandling.Ignore,
        TypeNameHandling = TypeNameHandling.None,
        MaxDepth = 32,
        Culture = System.Globalization.CultureInfo.InvariantCulture,
    });

    /// <summary>The user's documents, unless a scene or a test keeps its clips elsewhere.</summary>
    public static string DocumentsFolder { get; set; } =
        Environment.GetFolderPath(Environment.SpecialFolder.MyDocuments, Environment.SpecialFolderOption.DoNotVerify);

    public static string ClipsFolder => Directory.CreateDirectory(Path.Combine(DocumentsFolder, DirName)).FullName;

    /// <param name="name">The clip's name, or its kind, to which the time is added.</param>
    /// <exception cref="ClipException">It is not kept, and an older clip of this name stays as it was.</exception>
    public static void WriteToFile(string name, bool overrideName)
    {
        VESP_Event clip = EventSampled ?? throw new ClipException("There is no clip to save yet.");
        string path = PathOf(name);
        if (!overrideName)
            path = PathOf(name = FreeName($"{name}_{DateTimeOffset.UtcNow.ToUnixTimeSeconds()}"));

        string workFolder = Path.Combine(ClipsFolder, Guid.NewGuid().ToString("N")), written = Path.Combine(workFolder, "clip");
        try
        {
            Directory.CreateDirectory(workFolder);
            using (ZipArchive archive = ZipFile.Open(written, ZipArchiveMode.Create))
            using (var text = new StreamWriter(archive.CreateEntry(name + FileExtension, CompressionLevel.Fastest).Open()))
                format.Serialize(text, clip);
            File.Move(written, path, overwrite: true);
        }
        catch (Exception failure) when (failure is IOException or UnauthorizedAccessException or JsonException)
        {
            throw new ClipException($"The clip \"{name}\" could not be saved: {failure.Message}", failure);
        }
        finally
        {
            if (Directory.Exists(workFolder))
                Directory.Delete(workFolder, recursive: true);
        }
    }

    /// <exception cref="ClipException">The clip before stays the current one.</exception>
    public static void LoadData(string name)
    {
        string path = PathOf(name);
        try
        {
            using ZipArchive archive = ZipFile.OpenRead(path);
            ZipArchiveEntry entry = archive.GetEntry(name + FileExtension)
                ?? throw new ClipException($"\"{name}\" holds no clip of this name.");
            using var text = new StreamReader(ReadWhole(entry, name), Encoding.UTF8);
            using var reader = new ClipReader(text);
            EventSampled = format.Deserialize<VESP_Event>(reader) ?? throw new ClipException($"The clip \"{name}\" is empty.");
        }
        catch (Exception failure)
            when (failure is IOException or UnauthorizedAccessException or InvalidDataException or JsonException)
        {
            throw new ClipException($"The clip \"{name}\" could not be read: {failure.Message}", failure);
        }
        lastFileRead = name;
        OnEventSet?.Invoke();
    }

    public static void DeleteData(string name) => File.Delete(PathOf(name));

    /// <summary>In whole kilobytes; 0 when there is no such clip.</summary>
    public static long GetFileSize(string name) => new FileInfo(PathOf(name)) is { Exists: true } file ? file.Length / 1024 : 0;

    public static string[] GetAllFiles() =>
        [.. Directory.EnumerateFiles(ClipsFolder).Select(static file => Path.GetFileNameWithoutExtension(file))];

    /// <summary>Only a plain file name may become one: what is typed must not reach beyond the clips' folder.</summary>
    private static string PathOf(string name)
    {
        if (string.IsNullOrWhiteSpace(name) || name is "." or ".." || name.AsSpan().IndexOfAny('/', '\\') >= 0
            || name.IndexOfAny(Path.GetInvalidFileNameChars()) >= 0)
            throw new ClipException($"\"{name}\" can't be a clip's name. Use letters, digits and signs, but no slash.");
        return Path.Combine(ClipsFolder, name + ZipExtension);
    }

    /// <summary>Two clips of a kind may be written in one second.</summary>
    private static string FreeName(string name)
    {
        string free = name;
        for (int i = 2; File.Exists(PathOf(free)); i++)
            free = $"{name}_{i}";
        return free;
    }

    /// <summary>Counts what comes out, for the size that an archive claims may be wrong.</summary>
    private static MemoryStream ReadWhole(ZipArchiveEntry entry, string name)
    {
        var whole = new MemoryStream();
        using Stream packed = entry.Open();
        byte[] buffer = new byte[1 << 16];
        for (int read; (read = packed.Read(buffer)) > 0;)
        {
            if (whole.Length + read > LargestClipBytes)
                throw new ClipException($"The clip \"{name}\" is too large to be one.");
            whole.Write(buffer, 0, read);
        }
        whole.Position = 0;
        return whole;
    }

    /// <summary>A list never holds nothing.</summary>
    private sealed class ClipReader(TextReader text) : JsonTextReader(text)
    {
        public override bool Read()
        {
            bool hasMore = base.Read();
            if (TokenType == JsonToken.Null && Path.EndsWith(']'))
                throw new JsonReaderException($"{Path} is missing.");
            return hasMore;
        }
    }
}
