using System.Globalization;
using System.Text.RegularExpressions;

namespace Platform;

/// <summary>How the player's language writes numbers, results, names and capitals. What is stored is never written so.</summary>
public static class Writing
{
    /// <summary>Whatever the machine speaks, or I and i would be two letters on a Turkish one.</summary>
    private const RegexOptions AnyCase = RegexOptions.IgnoreCase | RegexOptions.CultureInvariant;

    /// <summary>How a club begins that brings its own, such as "Los Pibes". "AS" is none.</summary>
    private static readonly Regex spanishArticle = new("^(el|l[ao]s?) ", AnyCase),
        portugueseArticle = new("^([ao]|os|(?-i:[Aa]s)) ", AnyCase);

    /// <summary>Little words that change before a name, by how it begins.</summary>
    private static readonly (string Language, Regex Name, string Word, string Written)[] joints =
    [
        ("fr", new("^[aeiouà-æè-ïò-öø-üœ]", AnyCase), "(d|qu)e ", "$1'"),
        ("es", new("^h?[ií](?![aeou])", AnyCase), "y ", "e "),
        ("it", new("^a", AnyCase), "(a) ", "$1d "),
        ("it", new("^e", AnyCase), "(e) ", "$1d "),
        ("es", spanishArticle, "el ", ""),
        ("es", spanishArticle, "(de|a)l ", "$1 "),
        ("pt", portugueseArticle, "o ", ""),
        ("pt", portugueseArticle, "do ", "de "),
        ("pt", portugueseArticle, "(a)o ", "$1 "),
        ("pt", portugueseArticle, "no ", "em "),
        ("pt", portugueseArticle, "pelo ", "por "),
    ];

    /// <summary>Set with the language of the texts, whatever the machine speaks.</summary>
    public static CultureInfo Culture { get; set; } = CultureInfo.InvariantCulture;

    /// <summary>Behind a word; French keeps a blank before it.</summary>
    public static string Colon => Language == "fr" ? "\u00A0:" : ":";

    /// <summary>German writes a result as 2:1.</summary>
    public static string BetweenGoals => Language == "de" ? ":" : "-";

    private static string Language => Culture.TwoLetterISOLanguageName;

    public static string Score(int first, int second) => $"{first}{BetweenGoals}{second}";

    public static string SpacedScore(int first, int second) => $"{first} {BetweenGoals} {second}";

    /// <summary>A name in a sentence that might be taken for words of its own.</summary>
    public static string Quoted(string name) => Language switch
    {
        "de" => $"„{name}“",
        "es" or "it" => $"«{name}»",
        "fr" => $"«\u00A0{name}\u00A0»",
        _ => $"\"{name}\"",
    };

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

    /// <summary>Fills a "{place}", in whatever case it is written, so that the word before it suits the name.</summary>
    public static string Fill(string text, string place, string name)
    {
        place = $"{{{place}}}";
        foreach ((string language, Regex beginning, string word, string written) in joints)
        {
            if (language == Language && beginning.IsMatch(name))
                text = Regex.Replace(text, $@"\b{word}(?={Regex.Escape(place)})", written, AnyCase);
        }
        return text.Replace(place, name, StringComparison.OrdinalIgnoreCase);
    }

    /// <summary>A Turkish i keeps its dot. The runtime would leave a small ß among them.</summary>
    public static string InCapitals(string text) => Culture.TextInfo.ToUpper(text).Replace("ß", "SS");
}
