using System.Globalization;
using Assets.Character;
using static Assets.Character.LicencedKitData;
using KitData = Assets.Character.LicencedKitData.KitData;

namespace Zavo;

/// <summary>
/// Plain kits for teams whose own are not to be had. A team's place in its list is its kit's place in the table.
/// </summary>
public static class KitLoader
{
    /// <summary>
    /// The order is data: sorting this list, or adding a number in the middle, would give teams
    /// each other's kits.
    /// </summary>
    private static readonly int[] meridian1IDs =
        [251, 252, 256, 248, 250, 253, 262, 254, 263, 260, 257, 259, 247, 255, 249, 261, 246, 258];
    private static readonly int[] meridian2IDs =
        [271, 782, 780, 787, 786, 268, 265, 264, 784, 783, 778, 269, 789, 785, 781, 267, 779, 788];

    private static readonly string[] countries =
    [
        "Qatar", "Ecuador", "Senegal", "Netherlands", "England", "Iran", "USA", "Wales", "Argentina", "SaudiArabia", "Mexico",
        "Poland", "France", "Australia", "Denmark", "Tunisia", "Spain", "CostaRica", "Germany", "Japan", "Belgium", "Canada",
        "Morocco", "Croatia", "Brazil", "Serbia", "Swiss", "Cameroon", "Portugal", "Ghana", "Uruguay", "SouthKorea",
    ];

    /// <summary>
    /// Must stand below countries, since static fields are initialised from top to bottom and the
    /// list would still be null here. The extra first name shifts the countries by one: Qatar has
    /// position 1.
    /// </summary>
    private static readonly string[] WorldCup22IDs =
        ["PreRegReward", .. countries.Select(static name => $"Quon_WorldCup_Kit_{name}_Home")];

    private static readonly KitSheet meridian1 =
        new(GetPathForBL1, "NO DATA FOR MERIDIAN 1", headerLines: 3, homeKits: 18, columns: 20, ClubKit);

    private static readonly KitSheet meridian2 =
        new(GetPathForBL2, "NO DATA FOR MERIDIAN 2", headerLines: 3, homeKits: 18, columns: 20, ClubKit);

    /// <summary>
    /// The columns are the fewest cells a line needs: NationalKit reads up to cell 7, ClubKit up to
    /// cell 19. Reading a further cell there means raising the number here.
    /// </summary>
    private static readonly KitSheet worldCup22 =
        new(GetPathForWorldCup2022, "NO DATA FOR WORLD CUP 22", headerLines: 1, homeKits: 32, columns: 8, NationalKit);

    /// <summary>
    /// A number in neither list goes to the second table as well, and gets null there.
    /// </summary>
    public static KitData? GetPlaceholderData(int id, bool homeKit) =>
        meridian1IDs.Contains(id) ? GetPlaceholderMeridianKit(id, homeKit) : GetPlaceholderMeridian2Kit(id, homeKit);

    public static KitData? GetPlaceholderMeridianKit(int id, bool homeKit) =>
        meridian1.KitAt(Array.IndexOf(meridian1IDs, id), homeKit);

    public static KitData? GetPlaceholderMeridian2Kit(int id, bool homeKit) =>
        meridian2.KitAt(Array.IndexOf(meridian2IDs, id), homeKit);

    /// <summary>There is one name more than home kits, so the last country has none.</summary>
    public static KitData? GetPlaceholderWorldCup22Kit(string id, bool homeKit) =>
        worldCup22.KitAt(WorldCupPosition(id), homeKit);

    /// <summary>From -1 downwards, so that it is never taken for a club's number; 0 for an unknown name.</summary>
    public static int GetWorldCupIndex(string name) => -(WorldCupPosition(name) + 1);

    public static string? GetPathForBL1() => Load("Meridian Kit Data - Meridian 1. Placeholder kits");

    public static string? GetPathForBL2() => Load("Meridian2DefaultKits");

    public static string? GetPathForWorldCup2022() => Load("WC_KIT_PLACEHOLDER_DATA - Sheet1");

    public static Colour ColorFromHex(string text) => HexToColour(text);

    /// <summary>
    /// Only this exact spelling counts; "True" or an empty cell gives false.
    /// </summary>
    public static bool ParseBool(string text) => text == "TRUE";

    /// <summary>
    /// Case matters, and an unknown or empty pattern becomes Block.
    /// </summary>
    public static ClubKitStyle ParsePattern(string text) => text switch
    {
        "Stripes" => ClubKitStyle.Stripes,
        "Sleeves" => ClubKitStyle.Sleeves,
        "HalfHalf" => ClubKitStyle.HalfHalf,
        "Hoops" or "hoops" => ClubKitStyle.Hoops,
        _ => ClubKitStyle.Block,
    };

    /// <summary>
    /// Null for an absent table makes the sheet log its error and stay unread, so the next question
    /// tries again.
    /// </summary>
    private static string? Load(string table) => Resources.Has(table) ? Resources.Load<string>(table) : null;

    /// <summary>
    /// Only home names are listed, so an away name is looked up as its home twin:
    /// "Quon_WorldCup_Kit_Qatar_Away" gives 1, and GetWorldCupIndex makes -2 of it.
    /// </summary>
    private static int WorldCupPosition(string name) => Array.IndexOf(WorldCup22IDs, name.Replace("Away", "Home"));

    /// <summary>
    /// The shorts number shares its colours with the shirt number, but has its own outline and
    /// thickness.
    /// </summary>
    private static KitData ClubKit(string[] cell) => new(
        cell[1], cell[2], ParsePattern(cell[3]), cell[4], cell[5],
        nameTextData: Print(cell[12], cell[13], cell[14], cell[16]),
        numberTextData: Print(cell[8], cell[9], cell[10], cell[11]),
        shortsNumberTextData: Print(cell[8], cell[9], cell[18], cell[19]),
        kitFont: cell[7], kitMaterialName: "");

    private static KitData NationalKit(string[] cell) => new(
        cell[2], cell[3], ParsePattern(cell[4]), cell[6], cell[7],
        nameTextData: Print(cell[5], cell[5], outline: cell[5]),
        numberTextData: Print(cell[5], cell[5]),
        shortsNumberTextData: Print(cell[7], cell[7], outline: cell[7]),
        kitFont: "", kitMaterialName: "");

    /// <summary>
    /// The invariant culture reads "0.5" alike on machines that write a decimal comma. A missing or
    /// unreadable thickness becomes 0.
    /// </summary>
    private static KitTextData Print(string primary, string secondary, string outline = "", string thickness = "") => new(
        ColorFromHex(primary), ColorFromHex(secondary), ParseBool(outline),
        float.TryParse(thickness, CultureInfo.InvariantCulture, out float read) ? read : 0);
}
