using System.Globalization;

namespace Assets.Character;

/// <summary>Whole club kits: a material, its colours, and how names and numbers are printed on it.</summary>
public static class LicencedKitData
{
    public enum KitType { HOME, AWAY, GOALKEEPER, GOALKEEPER_2 }

    public static class Colours
    {
        public const string WHITE = "FFFFFF", VERY_LIGHT_GREY = "EEEEEE", BLACK = "000000";
    }

    public static class Fonts
    {
        public const string VEVARIRED_BOLD = "KitFonts/VevarIred Bold";
    }

    /// <summary>How a name or a number is printed.</summary>
    public readonly record struct KitTextData(Colour primary, Colour secondary, bool useOutline, float outlineThickness);

    public sealed class KitData
    {
        public readonly string? shirtPrimaryHex, shirtSecondaryHex, shortsColourHex, socksColourHex;
        public readonly Colour shirtPrimaryColour, shirtSecondaryColour, shortsColour, socksColour, trimPrimary, trimSecondary;
        public readonly ClubKitStyle shirtPattern;
        public readonly KitTextData nameTextData, numberTextData, shortsNumberTextData;
        public readonly string kitFont = "", kitMaterialName = "";

        private Material? kitMaterial;

        /// <summary>Colours come as the cells of a table, with or without a hash and quotes.</summary>
        public KitData(
            string? shirtPrimary, string? shirtSecondary, ClubKitStyle shirtPattern, string? shorts, string? socks,
            KitTextData nameTextData, KitTextData numberTextData, KitTextData shortsNumberTextData, string kitFont,
            string kitMaterialName)
            : this(HexToColour(shirtPrimary), HexToColour(shirtSecondary), HexToColour(shorts),
                HexToColour(socks), default, default)
        {
            (shirtPrimaryHex, shirtSecondaryHex) = (Bare(shirtPrimary), Bare(shirtSecondary));
            (shortsColourHex, socksColourHex) = (Bare(shorts), Bare(socks));
            (this.nameTextData, this.numberTextData) = (nameTextData, numberTextData);
            (this.shirtPattern, this.shortsNumberTextData) = (shirtPattern, shortsNumberTextData);
            (this.kitFont, this.kitMaterialName) = (kitFont, kitMaterialName);
        }

        public KitData(Colour shirtPrimary, Colour shirtSecondary, Colour shorts, Colour socks, Colour trimPrim, Colour trimSec)
        {
            (shirtPrimaryColour, shirtSecondaryColour, shortsColour, socksColour) = (shirtPrimary, shirtSecondary, shorts, socks);
            (trimPrimary, trimSecondary) = (trimPrim, trimSec);
        }

        public bool kitLoaded { get; private set; }

        public Material? KitMaterial
        {
            get
            {
                if (kitLoaded)
                    return kitMaterial;
                Log.Info("LOADING MATERIAL " + kitMaterialName);
                (kitMaterial, kitLoaded) = (Resources.Load<Material>(kitMaterialName), true);
                loadedMaterials.Add(this);
                return kitMaterial;
            }
        }

        public void UnloadKitMaterial() => (kitMaterial, kitLoaded) = (null, false);
    }

    public static readonly KitTextData whiteNoOutline = new(Colour.White, Colour.White, false, 0);
    public static readonly KitTextData blackNoOutline = new(Colour.Black, Colour.Black, false, 0);
    public static readonly KitTextData blackWithWhiteOutline = new(Colour.Black, Colour.White, true, 1);
    public static readonly KitTextData whiteWithBlackOutline = new(Colour.White, Colour.Black, true, 1);

    private static readonly List<KitData> loadedMaterials = [];

    /// <summary>Keepers have none.</summary>
    public static KitData? GetLicencedKitForClub(int clubID, KitType type) => type is KitType.HOME or KitType.AWAY
        ? KitImporterBackEnd.GetKitMatForMatch(clubID, type == KitType.HOME, isKeeper: false)?.ConvertToKitData()
        : null;

    public static bool DoWeOverrideGettingKit(int clubID) => clubID < 0;

    public static void UnloadAllKitMaterials()
    {
        foreach (KitData kit in loadedMaterials)
            kit.UnloadKitMaterial();
        loadedMaterials.Clear();
    }

    /// <summary>White for what is no colour.</summary>
    public static Colour HexToColour(string? hex)
    {
        if (Bare(hex) is not { } digits)
            return Colour.White;
        try
        {
            return new Colour(Channel(0), Channel(2), Channel(4), digits.Length == 8 ? Channel(6) : 1);
        }
        catch (Exception error) when (error is FormatException or ArgumentOutOfRangeException)
        {
            Log.Error($"ERROR PARSING {hex} | {error.Message}");
            return Colour.White;
        }

        float Channel(int at) => byte.Parse(digits.AsSpan(at, 2), NumberStyles.HexNumber) / 255f;
    }

    private static string? Bare(string? hex) => hex?.Replace("#", "").Replace("\"", "");
}
