using System.Globalization;
using System.Text;

namespace ME.Data;

/// <summary>Colours of figures, names of roles, and the result of a finished match.</summary>
public static partial class MatchdayHelpers
{
    public static readonly Colour redTextColour = new(1, 0, 0);
    public static readonly Colour orangeTextColour = new(1, 0.44f, 0);
    public static readonly Colour oliveTextColour = new(0.63f, 0.81f, 0);
    public static readonly Colour greenTextColour = new(0, 1, 0.13f);
    public static readonly Colour redTextColourFitness = HexToColour("921000");
    public static readonly Colour darkOrangeColourFitness = HexToColour("7D2000");
    public static readonly Colour orangeTextColourFitness = HexToColour("D7702C");
    public static readonly Colour darkerYellowTextColourFitness = HexToColour("E7C600");
    public static readonly Colour brigherYellowTextColourFitness = HexToColour("EBFF2B");
    public static readonly Colour slightGreenTextColourFitness = HexToColour("B2FF35");
    public static readonly Colour brighterGreenTextColourFitness = HexToColour("5DFF3B");
    public static readonly Colour greenTextColourFitness = HexToColour("26D241");

    public static Colour getColourForText(float Value) => Value switch
    {
        <= 4 => redTextColour,
        <= 6 => orangeTextColour,
        <= 8 => oliveTextColour,
        _ => greenTextColour,
    };

    public static Colour getColourForFitnessText(float Value) => Value switch
    {
        <= 60 => redTextColourFitness,
        <= 70 => orangeTextColourFitness,
        <= 75 => darkerYellowTextColourFitness,
        <= 80 => brigherYellowTextColourFitness,
        <= 90 => slightGreenTextColourFitness,
        <= 95 => brighterGreenTextColourFitness,
        _ => greenTextColourFitness,
    };

    /// <summary>
    /// Reads RRGGBB or RRGGBBAA. A part that is missing counts as AA; text from elsewhere that is no colour gives black.
    /// </summary>
    public static Colour HexToColour(string? hex)
    {
        if (hex is null or "null")
            return Colour.Black;
        if (TryPart(hex, 0, out byte r) && TryPart(hex, 2, out byte g) && TryPart(hex, 4, out byte b))
        {
            byte a = 255;
            if (hex.Length != 8 || TryPart(hex, 6, out a))
                return new Colour32(r, g, b, a).ToColour();
        }
        Log.Error($"\"{hex}\" is no colour; black is used.");
        return Colour.Black;
    }

    private static bool TryPart(string hex, int start, out byte value)
    {
        value = 0xAA;
        return hex.Length < start + 2
            || byte.TryParse(hex.AsSpan(start, 2), NumberStyles.HexNumber, CultureInfo.InvariantCulture, out value);
    }

    public static string RemoveDiacritics(string text) =>
        string.Concat(text.Normalize(NormalizationForm.FormD)
            .Where(c => CharUnicodeInfo.GetUnicodeCategory(c) != UnicodeCategory.NonSpacingMark))
            .Normalize(NormalizationForm.FormC);

    public static void ShowToast(string text) => Log.Error(text);
}
