using KitData = Assets.Character.LicencedKitData.KitData;

namespace Zavo;

/// <summary>
/// A table of kits as a spreadsheet saves it: headers, the home kits, one line between, the away kits. It is read at the
/// first question.
/// </summary>
internal sealed class KitSheet(Func<string?> load, string missing, int headerLines, int homeKits,
    int columns, Func<string[], KitData> read)
{
    private List<KitData?>? home, away;

    /// <summary>None where the table has no line for that place, or too short a one.</summary>
    public KitData? KitAt(int position, bool homeKit)
    {
        if (home == null)
            Load();
        return (homeKit ? home : away)?.ElementAtOrDefault(position);
    }

    private void Load()
    {
        if (load() is not { } text)
        {
            Debug.LogError(missing);
            return;
        }
        string[] lines = text.Split('\n');
        home = [.. lines.Skip(headerLines).Take(homeKits).Select(Read)];
        away = [.. lines.Skip(headerLines + homeKits + 1).Select(Read)];
    }

    private KitData? Read(string line) =>
        line.TrimEnd('\r').Split(',') is var cells && cells.Length >= columns ? read(cells) : null;
}
