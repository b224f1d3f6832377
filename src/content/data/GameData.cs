using Platform;

namespace Content;

/// <summary>The tables and words that a designer edits, as texts that the game loads by their files' names.</summary>
public static class GameData
{
    public static void Register()
    {
        Resources.Register("default_datapack", DefaultDataPack.Write);
        foreach (string name in typeof(GameData).Assembly.GetManifestResourceNames())
            Resources.Register(name, () => Read(name));
    }

    internal static string Read(string name)
    {
        using var file = new StreamReader(typeof(GameData).Assembly.GetManifestResourceStream(name)!);
        return file.ReadToEnd();
    }
}
