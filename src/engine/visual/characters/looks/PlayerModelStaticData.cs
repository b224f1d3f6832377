/*
 * Holds the colour tables and the cached face presets from which characters are made.
 * GetPresetConfiguration picks a preset id for a player, and GetCharacterPresetData supplies the
 * presets to look it up in, loading them on first use and keeping them in a static field until
 * CleanupStaticData. ShouldStripHDFaces decides which of two preset resources is loaded, so it has
 * to be set before that first load.
 */
using static Assets.Character.CharacterPreset;

namespace Assets.Character;

/// <summary>The tables of character generation.</summary>
public static partial class PlayerModelStaticData
{
    /// <summary>
    /// The same numbers as in HeadMaterialIndex and BodyMaterialIndex; change them together.
    /// </summary>
    public const int HEAD_HAIR_INDEX = 0, HEAD_SKIN_INDEX = 1, BODY_KIT_INDEX = 0, BODY_SKIN_INDEX = 1;
    public const string CharacterPresets = "CharacterPresets", CharacterPresetsNoTexture = "CharacterPresets_NoTex";
    public const string CharacterMeshes = "CharacterMeshes";

    // Materials know their properties by name.
    public const string KitTexId = "_BaseMap", OverlayId = "_Overlay", ShirtPatternId = "_ShirtPattern";
    public const string ShirtColPrimary = "_ShirtPrimary", ShirtColSecondary = "_ShirtSecondary";
    public const string ShortsColPrimary = "_ShortsPrimary", SocksColPrimary = "_SocksPrimary";
    public const string TrimColPrimary = "_TrimPrimary", TrimColSecondary = "_TrimSecondary";
    public const string ManagerColour_1 = "_ShirtColour1", ManagerColour_2 = "_ShirtColour2", ManagerColour_3 = "_ShirtColour3";
    public const string BaseColour = "_BaseColor", BadgeTexId = "_Badge", BrandTexId = "_Brand", SponsorTexId = "_Sponsor";
    public const string UseBadgeFlagId = "_UseBadges", UseKitTextFlagId = "_UseKitText";

    /// <summary>By the id in the player database.</summary>
    public static readonly IReadOnlyDictionary<int, PresetID> SavedCharacterPresets = new Dictionary<int, PresetID>
    {
        [70608] = PresetID.Individual0, [85260] = PresetID.Individual1, [84384] = PresetID.Individual2,
        [101902] = PresetID.Individual3, [45279] = PresetID.Individual4, [38457] = PresetID.Individual5,
        [39419] = PresetID.Individual6, [52690] = PresetID.Individual7, [88100] = PresetID.Individual8,
        [130498] = PresetID.Individual9, [64791] = PresetID.Individual10, [59016] = PresetID.Individual11,
    };

    /// <summary>
    /// Asked only while the presets are being loaded; a later change has no effect on presets
    /// already held. Left null, it counts as false.
    /// </summary>
    public static Func<bool>? ShouldStripHDFaces;

    /// <summary>
    /// Shares its name with its type: as a return type or type argument the name means the class,
    /// in expressions this field.
    /// </summary>
    private static CharacterPresetsData? CharacterPresetsData;

    /// <summary>
    /// A player's own preset wins over the skin colour: id 70608 gives Individual0 whatever its
    /// SkinColour. For other players White, 0 and numbers outside the enum all end in
    /// PresetID.White.
    /// </summary>
    public static PresetID GetPresetConfiguration(PlayerGenerationData data) =>
        SavedCharacterPresets.TryGetValue(data.PlayerDataID, out PresetID own) ? own : (SkinColour)data.SkinColour switch
        {
            SkinColour.Brown => PresetID.Brown,
            SkinColour.Black => PresetID.Black,
            SkinColour.Olive => PresetID.Olive,
            SkinColour.DarkBrown => PresetID.DarkBrown,
            SkinColour.Pale => PresetID.Pale,
            _ => PresetID.White,
        };

    public static CharacterPresetsData GetCharacterPresetData()
    {
        if (CharacterPresetsData == null)
            SetCharacterPresetData();
        // Still null if the load found nothing, and then it fails here with a clear message. The
        // field stays null, so the next call tries the load again.
        return CharacterPresetsData
            ?? throw new InvalidOperationException("There are no face presets; no character can be made.");
    }

    /// <summary>
    /// Can be called early to load ahead of need; while presets are held, another call does
    /// nothing.
    /// </summary>
    public static void SetCharacterPresetData() =>
        CharacterPresetsData ??= Resources.Load<CharacterPresetsData>(GetCharacterPresetPath());

    public static string GetCharacterPresetPath() =>
        ShouldStripHDFaces?.Invoke() == true ? CharacterPresetsNoTexture : CharacterPresets;

    public static void CleanupStaticData()
    {
        // The next request loads again and asks ShouldStripHDFaces anew.
        CharacterPresetsData = null;
        Log.Info("PlayerModelStatic: Cleanup static data in player model static data");
    }

    public static Colour GetHairColour(int colourID) => ColorExtensions.HexToColour(HairOf(colourID).Hair);

    public static Colour GetRootColour(int colourID) => ColorExtensions.HexToColour(HairOf(colourID).Root);

    public static HairSettings GetHairSettings(int colourID) => HairOf(colourID).Settings;

    /// <summary>For flat figures.</summary>
    public static Colour GetSkinColour(int index) => ColorExtensions.HexToColour(
        index switch { 2 => "947C60", 3 => "3E3934", 4 => "B09A80", 5 => "5A4C3C", 6 => "FFFFFF", _ => "F3DCCE" });

    /// <summary>A kit of one colour with white trim.</summary>
    public static void SetFullKitColours(Material material, Colour colour) => material
        .Set(ShirtColPrimary, colour).Set(ShirtColSecondary, colour).Set(ShortsColPrimary, colour).Set(SocksColPrimary, colour)
        .Set(TrimColPrimary, Colour.White).Set(TrimColSecondary, Colour.White).Set(KitTexId, null);

    /// <summary>
    /// One row holds hair, root and settings, so the three getters agree on what an id means. Black
    /// has no case of its own: ids 1, 0 and 9 all take the last row, with 1A1403 as the hair.
    /// </summary>
    private static (string Hair, string Root, HairSettings Settings) HairOf(int colourID) => (HairColour)colourID switch
    {
        #pragma warning disable format // aligned by hand
        HairColour.Brown      => ("613610", "2C1A0A", new(1.91f, 0.34f, 0.059f, 5)),
        HairColour.Blonde     => ("FFD575", "8C6B42", new(0.7f, 1.95f, -0.8f, 0.45f)),
        HairColour.Ginger     => ("983D09", "BC6F43", new(1.91f, 0.34f, 0.059f, 5)),
        HairColour.DarkBrown  => ("6A3608", "261301", new(1.91f, 0.34f, 0.059f, 5)),
        HairColour.Red        => ("BE2700", "590E00", new(1.7f, 1.92f, 0.7f, 5)),
        HairColour.Highlights => ("FFDE92", "CCA95A", new(0.61f, 2.07f, 0.059f, 5)),
        HairColour.Grey       => ("4D4D4D", "808080", new(1.91f, 0.34f, 0.059f, 5)),
        _                     => ("1A1403", "000000", new(1.91f, 0.34f, 0.059f, 5)),
        #pragma warning restore format
    };
}
