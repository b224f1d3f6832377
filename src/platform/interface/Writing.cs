using System.Globalization;

namespace Platform;

/// <summary>How the player's language writes numbers and capitals. What is stored or sent is never written so.</summary>
public static class Writing
{
    /// <summary>Set with the language of the texts, whatever the machine speaks.</summary>
    public static CultureInfo Culture { get; set; } = CultureInfo.InvariantCulture;

    /// <summary>Behind a word; French keeps a blank before it.</summary>
    public static string Colon => Culture.TwoLetterISOLanguageName == "fr" ? "\u00A0:" : ":";

    public static string Whole(double number) => number.ToString("#,0", Culture);

    /// <summary>With its sign where the language puts it.</summary>
    public static string Percent(double percent, string format = "0")
    {
        string number = percent.ToString(format, Culture);
        return Culture.NumberFormat.PercentPositivePattern switch
        {
            0 => $"{number}\u00A0%",
            2 => $"%{number}",
            _ => $"{number}%",
        };
    }

    /// <summary>A Turkish i keeps its dot. The runtime would leave a small ß among them.</summary>
    public static string InCapitals(string text) => Culture.TextInfo.ToUpper(text).Replace("ß", "SS");
}
