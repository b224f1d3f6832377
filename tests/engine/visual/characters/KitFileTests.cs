/*
 * Follows kit lines from the data file into the game's kits, onto a material, through the editor
 * and back to the file. The importer keeps its state in statics, so each test points it to a
 * temporary folder of its own and Dispose puts everything back. Load writes the file and makes the
 * importer read it; the tests then look at the kits, the log or the file.
 */
using Assets.Character;
using Tool = Assets.Character.KitImporterBackEnd;

namespace Engine.Tests.Characters;

public sealed class KitFileTests : IDisposable
{
    /// <summary>
    /// A sound line for club 7. Its ten colours all differ, so a field read from the wrong column
    /// shows up in the comparison.
    /// </summary>
    private const string Line = "7,Kits/Red.png,,Font,True,False,True,False,False,"
        + "FF0000,FFFFFF,111111,222222,333333,444444,555555,666666,0000FF,00FF00,1.5,2.5,3.5,0.02,Marmere,4";

    /// <summary>
    /// Field initialisers run before the constructor's body, so this still gets the folder that the
    /// constructor is about to replace.
    /// </summary>
    private readonly string folderBefore = Application.DataFolder;

    public KitFileTests()
    {
        (Application.DataFolder, Tool.IsAuthoring) = (Directory.CreateTempSubdirectory().FullName, true);
        // File.WriteAllText creates no folders, so this one must exist before Load writes. The
        // path is asked for only once DataFolder points to the temporary place.
        Directory.CreateDirectory(Tool.GetPathTo3DAssetsResources());
    }

    public void Dispose()
    {
        // Must come before DataFolder is restored, or the recursive delete would hit the real data
        // folder.
        Directory.Delete(Application.DataFolder, recursive: true);
        (Application.DataFolder, Tool.IsAuthoring, Tool.LoadedKitsIngame) = (folderBefore, false, false);
        Tool.Kits.Clear();
    }

    [Theory]
    [InlineData("Altınbaş", "ALTINBAŞ")]
    [InlineData("Yiğit", "YİĞİT")]
    [InlineData("Vieira", "VIEIRA")]
    public void A_shirt_has_the_capitals_of_its_players_language(string name, string onShirt) =>
        Assert.Equal(onShirt, RenderTextureGenerator.InCapitals(name));

    [Fact]
    public void The_last_sound_line_of_a_slot_is_the_kit()
    {
        using var log = new LoggedLines();
        // Four lines, of which the second is too short and the last has no number for a club. Of
        // the two sound ones the later wins, so the shirt is red and not ABCDEF.
        Load(Line.Replace("FF0000", "ABCDEF"), "7,too,short", Line, Line.Replace("7,Kits", "x,Kits"));
        LicencedKitData.KitData kit = LicencedKitData.GetLicencedKitForClub(7, LicencedKitData.KitType.HOME)!;

        Assert.Equal((new Colour(1, 0, 0), ClubKitStyle.Hoops, "Kits/Red"),
            (kit.shirtPrimaryColour, kit.shirtPattern, kit.kitMaterialName));
        Assert.Equal(new(Colour.Hex("111111"), Colour.Hex("222222"), true, 1.5f), kit.numberTextData);
        Assert.Null(LicencedKitData.GetLicencedKitForClub(7, LicencedKitData.KitType.AWAY));
        Assert.Contains("ERROR DESERIALIZING KIT 7,too,short", log.Errors);

        var material = new Material("Kit");
        Tool.CopyKitValuesToMaterial(Tool.Kits[7].homeKit!, material);
        Assert.Equal((0.02f, 2f), (material.GetNumber("_NameYOffset"), material.GetNumber("_NameYScale")));
    }

    [Fact]
    public void A_kit_comes_back_from_the_editor_unchanged_and_a_comma_leaves_the_file_alone()
    {
        string full = Line + ",1.1,1.2,1.3,1.4,1.5,1.6,1.7,1.8,1.9";
        Load(full);
        Tool.LoadKitForEditor(7, isHome: true, isKeeper: false);
        Assert.Equal("Currently editing Marmere Player  Home", Tool.GetCurrentClubEditing());
        // The kit is rebuilt from the editor's own values, so the file written next shows whether
        // loading into the editor and reading back lose anything.
        Tool.Kits[7].homeKit = KitImporterKit.CreateFromKitImporter();
        Tool.UpdateDatabaseFile();

        Tool.Kits[7].homeKit!.ClubName = "Marmere, Old";
        // A comma in the name would shift the fields after it. The exception has to come before
        // the file is opened for writing, as the last check finds the text of the first update
        // intact.
        Assert.Throws<FormatException>(Tool.UpdateDatabaseFile);
        Assert.Equal(full + "\n", File.ReadAllText(Tool.GetPathToEditorData()));
    }

    private static void Load(params string[] lines)
    {
        File.WriteAllText(Tool.GetPathToEditorData(), string.Join('\n', lines));
        // Called only because it makes the importer read the file; the material it returns is
        // ignored.
        Tool.GetKitMatForMatch(0, isHome: true, isKeeper: false);
    }
}
