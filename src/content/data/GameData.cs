using System.Reflection;
using Platform;

namespace Content;

/// <summary>The tables and words that a designer edits, as texts that the game loads by their files' names.</summary>
public static class GameData
{
    public static void Register()
    {
        Resources.Register("default_datapack", DefaultDataPack.Write);
        Assembly content = typeof(GameData).Assembly;
        foreach (string name in content.GetManifestResourceNames())
            Resources.Register(name, () => new StreamReader(content.GetManifestResourceStream(name)!).ReadToEnd());
    }
}
