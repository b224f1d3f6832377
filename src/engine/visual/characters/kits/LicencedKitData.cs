using Platform;

namespace Assets.Character;

public static class LicencedKitData
{
    /// <summary>How a name or a number is printed.</summary>
    public readonly record struct KitTextData(Colour primary, Colour secondary, bool useOutline, float outlineThickness);

    /// <summary>Colours come as the cells of a table, with or without a hash and quotes.</summary>
    public sealed class KitData(
        string shirtPrimary, string shirtSecondary, ClubKitStyle shirtPattern, string shorts,
        string socks, KitTextData nameTextData,
        KitTextData numberTextData, KitTextData shortsNumberTextData, string kitFont, string kitMaterialName)
    {
        public readonly string shirtPrimaryHex = Bare(shirtPrimary), shirtSecondaryHex = Bare(shirtSecondary);
        public readonly string shortsColourHex = Bare(shorts), socksColourHex = Bare(socks);
        public readonly Colour shirtPrimaryColour = HexToColour(shirtPrimary), shirtSecondaryColour = HexToColour(shirtSecondary);
        public readonly Colour shortsColour = HexToColour(shorts), socksColour = HexToColour(socks);
        public readonly ClubKitStyle shirtPattern = shirtPattern;
        public readonly KitTextData nameTextData = nameTextData, numberTextData = numberTextData;
        public readonly KitTextData shortsNumberTextData = shortsNumberTextData;
        public readonly string kitFont = kitFont, kitMaterialName = kitMaterialName;
    }

    /// <summary>White for what is no colour.</summary>
    public static Colour HexToColour(string hex)
    {
        string digits = Bare(hex);
        if (digits.Length is 6 or 8 && digits.All(char.IsAsciiHexDigit))
            return Colour.Hex("#" + digits);
        Log.Error($"ERROR PARSING {hex} | a colour has six or eight hexadecimal digits");
        return Colour.White;
    }

    private static string Bare(string hex) => hex.Replace("#", "").Replace("\"", "");
}
