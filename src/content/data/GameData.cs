using System.Reflection;
using Platform;

namespace Content;

/// <summary>The tables of this folder, which a designer edits, as texts that the game loads by their names.</summary>
public static class GameData
{
    public static void Register()
    {
        Assembly content = typeof(GameData).Assembly;
        foreach (string name in content.GetManifestResourceNames())
            Resources.Register(name, () => new StreamReader(content.GetManifestResourceStream(name)!).ReadToEnd());
    }
}
