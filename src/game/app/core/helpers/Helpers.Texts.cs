using System.Globalization;
using System.Net.Mail;
using System.Text;

namespace Zavo;

/// <summary>Small things that pages ask for all the time: texts, colours, values.</summary>
public static partial class Helpers
{
    private const int MostDaysWithHours = 9, ShortDayLabelBelow = 11;

    /// <summary>They have no accent to lose, and few keyboards have them.</summary>
    private static readonly (string Letter, string Typed)[] ownLetters =
        [("ı", "i"), ("ø", "o"), ("ł", "l"), ("đ", "d"), ("æ", "ae"), ("œ", "oe"), ("þ", "th"), ("ð", "d"), ("ß", "ss")];

    public static string GetLocale() => "en-EN";

    /// <summary>A whole number with commas between the thousands.</summary>
    public static string FormatNumberString(double number) => Writing.Whole(number);

    /// <summary>What stands behind a number of points.</summary>
    public static string PointsUnit(long points) => Translation.GetText(points == 1 ? "pts-single" : "pts");

    /// <summary>The two largest units of a countdown, such as "4h: 12m"; from ten days on, the days alone.</summary>
    public static string FormatTimeWithIdentifiers(TimeSpan span)
    {
        span = span.Duration();
        (bool Shows, string Text)[] units =
        [
            (span.Days > 0, span.Days + GetDayString(span.Days)),
            (span.TotalHours >= 1, span.Hours + Translation.GetText("zavo-hour-formated")),
            (span.TotalMinutes >= 1, span.Minutes + Translation.GetText("zavo-minute-formated")),
            (true, span.Seconds + Translation.GetText("zavo-second-formated")),
        ];
        int first = Array.FindIndex(units, static unit => unit.Shows);
        return span.Days > MostDaysWithHours || first == units.Length - 1
            ? units[first].Text
            : $"{units[first].Text}: {units[first + 1].Text}";
    }

    /// <summary>The smaller of the units that <see cref="FormatTimeWithIdentifiers"/> names.</summary>
    public static TimeSpan SmallestUnit(TimeSpan span) => span switch
    {
        { Days: > MostDaysWithHours } => TimeSpan.FromDays(1),
        { Days: > 0 } => TimeSpan.FromHours(1),
        { TotalHours: >= 1 } => TimeSpan.FromMinutes(1),
        _ => TimeSpan.FromSeconds(1),
    };

    public static string GetDayString(int days) =>
        days < ShortDayLabelBelow
            ? Translation.GetText("zavo-day-formated")
            : " " + Translation.GetText("zavo-days").Replace("{Number}", $"{days}");

    public static string FormatShortDateForVersion(DateTime date) => TimeDateHelpers.FormatShortDateForVersion(date);

    /// <summary>"PlayerExchange" as "Player Exchange".</summary>
    public static string FormatName(string text) =>
        string.Concat(text.Select(static (letter, index) => index > 0 && char.IsUpper(letter) ? $" {letter}" : $"{letter}"));

    /// <summary>Without accents.</summary>
    public static string GetNormalisedText(string text) =>
        string.Concat(text.Normalize(NormalizationForm.FormD)
                .Where(static letter => CharUnicodeInfo.GetUnicodeCategory(letter) != UnicodeCategory.NonSpacingMark))
            .Normalize(NormalizationForm.FormC);

    /// <summary>Small and in letters that every keyboard has, so that a search finds names however they are typed.</summary>
    public static string GetSearchedText(string text) =>
        ownLetters.Aggregate(
            GetNormalisedText(text).ToLowerInvariant(), static (words, own) => words.Replace(own.Letter, own.Typed));

    /// <summary>The currency as it stands within a sentence, where most languages write it small.</summary>
    public static string CurrencyInSentence(ZavoController.PurchaseTypeZavo type) => type switch
    {
        ZavoController.PurchaseTypeZavo.FreeCurrency => Translation.GetText("coins-in-sentence"),
        ZavoController.PurchaseTypeZavo.premiumCurrency => Translation.GetText("gems-in-sentence"),
        _ => "",
    };

    public static string GetCosmeticTypeName(Product product) => GetCosmeticTypeName(product.CosmeticType);

    public static string GetCosmeticTypeName(ZavoConstants.CosmeticType? type) => type switch
    {
        ZavoConstants.CosmeticType.Kit => Translation.GetText("zavo-kit"),
        ZavoConstants.CosmeticType.Badge => Translation.GetText("zavo-badge"),
        ZavoConstants.CosmeticType.Nameplate => Translation.GetText("zavo-nameplate"),
        _ => "",
    };

    public static bool EmailValidation(string text)
    {
        text = text.Trim();
        return !text.EndsWith('.') && MailAddress.TryCreate(text, out MailAddress? address) && address.Address == text;
    }
}
