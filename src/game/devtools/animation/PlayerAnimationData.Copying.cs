namespace Zavo;

public sealed partial class PlayerAnimationData
{
    private const string clipDataProjectFilePath = "/StreamingAssets/PlayerAnimationClip.json";
    private const string clipDataArrayProjectFilePath = "/StreamingAssets/PlayerAnimationClips.json";

    [OutlivesMatch]
    private static readonly JsonSerializerSettings format = new()
    {
        Formatting = Formatting.Indented,
        Converters = [new CurveConverter(), new ClipReferenceConverter(), new SceneReferenceConverter()],
        Culture = System.Globalization.CultureInfo.InvariantCulture, ObjectCreationHandling = ObjectCreationHandling.Replace,
    };

    private ClipData? copiedClip;

    public static bool HasCopiedClip => File.Exists(ClipFile);
    public static bool HasCopiedAllClips => File.Exists(AllClipsFile);

    private static string ClipFile => Application.DataFolder + clipDataProjectFilePath;
    private static string AllClipsFile => Application.DataFolder + clipDataArrayProjectFilePath;

    public bool CanOverwriteClip(Clip clip)
    {
        if (!HasCopiedClip)
            return false;
        copiedClip ??= Read<ClipData>(ClipFile);
        return copiedClip?.clipReference == clip;
    }

    public void CopyClip(ClipData source) => Write(ClipFile, copiedClip = source.Copy());

    public void CopyAllClips()
    {
        var all = new ClipWrapper();
        foreach (ClipData source in clipStorage.clipArray)
            all.allClips.Add(copiedClip = source.Copy());
        Write(AllClipsFile, all);
    }

    public void PasteClip()
    {
        if (TakeCopiedClip() is { } copied)
            clipStorage.AddClip(copied);
    }

    public void PasteAllClips()
    {
        if (HasCopiedAllClips)
            Read<ClipWrapper>(AllClipsFile)?.allClips.ForEach(clipStorage.AddClip);
    }

    public void PasteClipInto(ClipData destination)
    {
        if (TakeCopiedClip() is { } copied)
            destination.TakeFrom(copied);
    }

    private ClipData? TakeCopiedClip() => copiedClip = HasCopiedClip ? Read<ClipData>(ClipFile) : copiedClip;

    private static T? Read<T>(string file) => JsonConvert.DeserializeObject<T>(File.ReadAllText(file), format);

    /// <summary>The old file is replaced only by a whole one.</summary>
    private static void Write(string file, object records)
    {
        Directory.CreateDirectory(Path.GetDirectoryName(file)!);
        File.WriteAllText(file + ".new", JsonConvert.SerializeObject(records, format));
        File.Move(file + ".new", file, overwrite: true);
    }
}
