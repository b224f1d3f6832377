using static ME.Data.PlayerPosition;

namespace Zavo;

public static partial class Helpers
{
    /// <summary>From the back to the front; in each line left, centre and right.</summary>
    private static readonly (string Key, PlayerPosition Left, PlayerPosition Centre, PlayerPosition Right)[] lines =
    [
        ("zavo-pos-d", DL, DC, DR),
        ("zavo-pos-dm", DML, DMC, DMR),
        ("zavo-pos-m", ML, MC, MR),
        ("zavo-pos-am", AML, AMC, AMR),
        ("zavo-pos-f", FL, FC, FR),
    ];

    private static readonly (PlayerPosition Any, string Key)[] shortPositions =
    [
        (GK, "zavo-pos-gk"),
        (DR | DMR, "zavo-pos-rb"),
        (DL | DML, "zavo-pos-lb"),
        (DC, "zavo-pos-cb"),
        (DMC, "zavo-pos-dmc"),
        (MC, "zavo-pos-mc"),
        (AMC, "zavo-pos-amc"),
        (ML | AML | FL, "zavo-pos-lw"),
        (FC, "zavo-pos-fc"),
        (MR | AMR | FR, "zavo-pos-rw"),
    ];

    private static readonly Dictionary<int, string> roles = new()
    {
        [1] = "keeper", [2] = "modernkeeper", [10] = "stopper", [11] = "generalDef", [12] = "ballPlayingDef", [13] = "fullback",
        [14] = "wingback", [20] = "ballWinningMid", [21] = "deepLyingPlaymaker", [22] = "boxToBoxMid", [23] = "generalMid",
        [24] = "playmaker", [25] = "wideMid", [27] = "winger", [28] = "advancedPlaymaker", [29] = "supportStriker",
        [40] = "targetMan", [41] = "finisher", [42] = "wideFwd", [43] = "deepLyingFwd", [44] = "generalFwd",
    };

    /// <summary>The one position that stands on a card.</summary>
    public static string GetPlayerPosString(PlayerPosition position) =>
        Array.Find(shortPositions, entry => (position & entry.Any) != 0).Key is { } key
            ? Translation.GetText(key)
            : "";

    /// <summary>The same position in words.</summary>
    public static string GetPlayerPositionName(PlayerPosition position) =>
        Array.Find(shortPositions, entry => (position & entry.Any) != 0).Key is { } key ? Translation.GetText($"{key}-name") : "";

    /// <summary>
    /// All positions as text keys between blanks: "zavo-pos-d zavo-pos-l zavo-pos-c". Neighbouring lines with the same sides
    /// share them.
    /// </summary>
    public static string GetPlayerPositionString(PlayerPosition position)
    {
        if ((position & GK) != 0)
            return "zavo-pos-gk";
        List<(string Lines, string Sides)> entries = [];
        foreach ((string key, PlayerPosition left, PlayerPosition centre, PlayerPosition right) in lines)
        {
            string sides = ((position & right) != 0 ? " zavo-pos-r" : "") + ((position & left) != 0 ? " zavo-pos-l" : "")
                + ((position & centre) != 0 ? " zavo-pos-c" : "");
            if (sides.Length == 0)
                continue;
            if (entries.Count > 0 && entries[^1].Sides == sides)
                entries[^1] = ($"{entries[^1].Lines},{key}", sides);
            else
                entries.Add((key, sides));
        }
        return string.Join(",", entries.Select(static entry => entry.Lines + entry.Sides));
    }

    /// <summary>Translates what <see cref="GetPlayerPositionString"/> wrote.</summary>
    public static string getFormationPositionNameByString(string text) =>
        string.Concat(text.Split(' ').Select(TranslatePiece)).TrimEnd();

    public static string getFormationPositionName(FormationPosData place) =>
        getFormationPositionNameByString(Tactics.formationPositionNames[place.pos[1], place.pos[0]]);

    public static string GetPlayerDescriptionString(int roleID) =>
        roles.TryGetValue(roleID, out string? role) ? Translation.GetText("playerdesc-" + role) : "";

    /// <summary>Mirrors a column of the formation's seven.</summary>
    public static int SwitchPosXFormationDataLeftToRight(int x) => x is >= 0 and <= 6 ? 6 - x : 3;

    /// <summary>Keys that a comma joins may have a text of their own; else each is read by itself.</summary>
    private static string TranslatePiece(string piece) =>
        !piece.Contains(',') || Translation.HasText(piece)
            ? Translation.GetText(piece)
            : string.Join(", ", piece.Split(',').Select(static key => Translation.GetText(key).Trim())) + " ";
}
