/*
 * Holds the values of one kit in static fields for editing, and reads and writes the author's
 * file. LoadKitForEditor finds the kit in Kits and turns its texts into typed values.
 * UpdateDatabaseFile writes the kits in Kits and not these fields, so an edit must be put into its
 * kit before it can be saved. As everything is static, there is one edited kit for the whole
 * program, and its values last until another is loaded.
 */
namespace Assets.Character;

/// <summary>The one kit that an author is changing, and the file that he keeps.</summary>
public static partial class KitImporterBackEnd
{
    /// <summary>Then the kits come from the author's file instead of the game's resource.</summary>
    public static bool IsAuthoring;

    /// <summary>
    /// Null until a kit was loaded; GetCurrentClubEditing uses that to tell whether there is
    /// anything to name.
    /// </summary>
    public static KitImporterKit? currentFile;
    /// <summary>
    /// The slot that was loaded last; -1 means none yet. LoadKitForEditor sets it at its very end,
    /// after all texts were read.
    /// </summary>
    public static int lastID = -1, ClubID;
    public static bool lastIsHome, lastIsKeeper, IsHome, IsKeeper, NumberOutline, NameOutline, ShortsNumberOutline;
    public static string ClubName = "", KitTexturePath = "", KitNormalsPath = "", FontPath = "";
    public static Colour ShirtPrimary, ShirtSecondary, ShirtNumberPrimary, ShirtNumberSecondary, ShirtNamePrimary;
    public static Colour ShirtNameSecondary, ShortsNumberPrimary, ShortsNumberSecondary, ShortsPrimary, SocksPrimary;
    public static float ShirtNumberWidth, ShirtNameWidth, ShortsNumberWidth;
    public static ClubKitStyle ShirtStyle;
    public static float NameYOffset, NameXScale = 1.03f, NameYScale = 1.28f;
    public static float NumberYOffset = 0.057f, NumberXScale = 1.33f, NumberYScale = 0.85f;
    public static float NumberXOffsetShorts = -0.014f, NumberYOffsetShorts, NumberXScaleShorts = 1.28f, NumberYScaleShorts = 1.2f;

    /// <summary>A placement that the kit's line lacks keeps its present value.</summary>
    public static void LoadKitForEditor(int id, bool isHome, bool isKeeper)
    {
        Log.Error($"LOADING KIT FROM ID {id}");
        // An unknown club and an empty slot both end here with the fields unchanged, so the kit
        // loaded before stays the current one.
        if (Kits.GetValueOrDefault(id)?.Slot(isHome, isKeeper) is not { } kit)
            return;
        (currentFile, ClubID, ClubName) = (kit, id, kit.ClubName);
        (KitTexturePath, KitNormalsPath, FontPath) = (kit.KitTexturePath, kit.KitNormalsPath, kit.FontPath);
        (IsHome, IsKeeper) = (bool.Parse(kit.IsHome), bool.Parse(kit.IsKeeper));
        (NumberOutline, NameOutline) = (bool.Parse(kit.NumberOutline), bool.Parse(kit.NameOutline));
        // Like the flags above, this accepts only true or false in any letter case and throws on
        // other text. The names and paths have been replaced by then.
        ShortsNumberOutline = bool.Parse(kit.ShortsNumberOutline);
        // Colours are always overwritten, unlike the measures below: a text that is too short
        // gives black, not the former colour.
        ParseColour(kit.ShirtPrimary, out ShirtPrimary);
        ParseColour(kit.ShirtSecondary, out ShirtSecondary);
        ParseColour(kit.ShirtNumberPrimary, out ShirtNumberPrimary);
        ParseColour(kit.ShirtNumberSecondary, out ShirtNumberSecondary);
        ParseColour(kit.ShirtNamePrimary, out ShirtNamePrimary);
        ParseColour(kit.ShirtNameSecondary, out ShirtNameSecondary);
        ParseColour(kit.ShortsNumberPrimary, out ShortsNumberPrimary);
        ParseColour(kit.ShortsNumberSecondary, out ShortsNumberSecondary);
        ParseColour(kit.ShortsPrimary, out ShortsPrimary);
        ParseColour(kit.SocksPrimary, out SocksPrimary);
        // A kept value may come from the kit loaded before: after one with a NameXScale of 1.1, a
        // kit without any also shows 1.1. Before the first load it is the starting value, such as
        // 1.03, or 0 for the widths.
        Take(kit.ShirtNumberWidth, ref ShirtNumberWidth);
        Take(kit.ShirtNameWidth, ref ShirtNameWidth);
        Take(kit.ShortsNumberWidth, ref ShortsNumberWidth);
        Take(kit.NameYOffset, ref NameYOffset);
        Take(kit.NameXScale, ref NameXScale);
        Take(kit.NameYScale, ref NameYScale);
        Take(kit.NumberYOffset, ref NumberYOffset);
        Take(kit.NumberXScale, ref NumberXScale);
        Take(kit.NumberYScale, ref NumberYScale);
        Take(kit.NumberXOffsetShorts, ref NumberXOffsetShorts);
        Take(kit.NumberYOffsetShorts, ref NumberYOffsetShorts);
        Take(kit.NumberXScaleShorts, ref NumberXScaleShorts);
        Take(kit.NumberYScaleShorts, ref NumberYScaleShorts);
        ShirtStyle = DeserializeClubKitStyle(kit.ShirtStyle);
        (lastID, lastIsHome, lastIsKeeper) = (id, isHome, isKeeper);

        // The field serves both as the fallback and as the target, which is why it goes in by
        // reference.
        static void Take(string text, ref float value) => value = Decimal(text, value);
    }

    /// <summary>
    /// Text under six characters gives black and an error in the log. Longer text is cut, so
    /// FF0000FF is read as FF0000 and its alpha is ignored. Null throws.
    /// </summary>
    public static void ParseColour(string val, out Colour c)
    {
        if (val.Length < 6)
        {
            Log.Error("STRING TO PARSE WAS TOO SHORT " + val);
            c = Colour.Black;
            return;
        }
        // The parsing happens inside the logged text, so this line also sets c and can't be
        // removed as mere logging.
        Log.Info($"PARSING COLOUR  #{val[..6]}|{Colour.TryHex(val[..6], out c)}");
    }

    /// <summary>
    /// The style is stored as its number: "1" gives Stripes. The cast doesn't check the range,
    /// while text that is no whole number becomes Block.
    /// </summary>
    public static ClubKitStyle DeserializeClubKitStyle(string st)
    {
        Log.Info("PARSING STYLE FROM " + st);
        if (int.TryParse(st, out int style))
            return (ClubKitStyle)style;
        Log.Error($"CANT TURN {st} INTO A CLUB KIT STYLE");
        return ClubKitStyle.Block;
    }

    /// <summary>The old file stays until the new one is whole.</summary>
    public static void UpdateDatabaseFile()
    {
        // One line for each kit, a club's in the order home, away, home keeper, away keeper.
        // OfType drops the empty slots.
        string text = string.Concat(Kits.Values
            .SelectMany(static club => (KitImporterKit?[])[club.homeKit, club.awayKit, club.keeperHome, club.keeperAway])
            .OfType<KitImporterKit>().Select(static kit => kit.Serialize() + "\n"));
        string path = GetPathToEditorData();
        // Writing a file doesn't create its folder, so this must come first; an existing folder is
        // left as it is.
        Directory.CreateDirectory(GetPathTo3DAssetsResources());
        // A failure here throws before the move, so the author's file is untouched, and the next
        // save overwrites the unfinished copy.
        File.WriteAllText(path + ".new", text);
        File.Move(path + ".new", path, overwrite: true);
    }

    /// <summary>
    /// Takes the name and flags from the editable fields and not from currentFile, so changes show
    /// before they are saved.
    /// </summary>
    public static string GetCurrentClubEditing() => currentFile == null
        ? "No club loaded"
        : $"Currently editing {ClubName}{(IsKeeper ? " Keeper " : " Player ")}{(IsHome ? " Home" : " Away")}";

    public static void OnClickSave(bool newKit, Action? onSave) { }

    public static string GetPathTo3DAssetsResources() =>
        Path.Combine(Application.DataFolder, "3D-Assets", "LicencedKits", "Resources");
    /// <summary>
    /// A relative path that starts at Assets, whereas the method above starts at the application's
    /// data folder. The two are not interchangeable.
    /// </summary>
    public static string GetAssetDatabasePath() => Path.Combine("Assets", "3D-Assets", "LicencedKits", "Resources");
    public static string GetBaseKitMaterialPath() => Path.Combine(GetAssetDatabasePath(), "KitTextures", "Base_Kit_Material.mat");
    public static string GetPathToKitTextures() => Path.Combine(GetPathTo3DAssetsResources(), "KitTextures");
    public static string GetPathToKitFonts() => Path.Combine(GetPathTo3DAssetsResources(), "KitFonts");
    /// <summary>
    /// Reading and saving both take the path from here, so they can't drift apart.
    /// </summary>
    public static string GetPathToEditorData() => Path.Combine(GetPathTo3DAssetsResources(), "KitImporterData.csv");

    private static string ReadEditorData()
    {
        // Opening can create the file but not its folder.
        Directory.CreateDirectory(GetPathTo3DAssetsResources());
        // Without a file yet, an empty one is created and the result is empty text instead of an
        // exception. Disposing the reader also closes the file, which a later save has to replace.
        using var file = new StreamReader(File.Open(GetPathToEditorData(), FileMode.OpenOrCreate));
        return file.ReadToEnd();
    }
}
