/*
 * Formats dates, names days and months, and computes days of a month and Unix times. Names come by
 * two ways: Format uses a culture that is fixed when the class is first used, while Named looks up
 * a key in Translation at each call. Constants.usingRTL chooses between them in some methods. Unix
 * times are turned into the machine's local time; the month helpers build dates without a time
 * zone.
 */
using System.Globalization;
using System.Text.RegularExpressions;

namespace Zavo;

/// <summary>Dates and times as the pages write them. Once a language was chosen, its own names of days and months hold.</summary>
public static partial class TimeDateHelpers
{
    private const int January = 1, MonthsInYear = 12;

    /// <summary>The locale's region is none, and not every system overlooks that.</summary>
    [OutlivesMatch]
    private static readonly CultureInfo culture = CultureInfo.GetCultureInfo(Helpers.GetLocale()[..2]);

    /// <summary>
    /// The order matches DayOfWeek, Sunday being 0. These names are parts of translation keys, so
    /// they stay English.
    /// </summary>
    private static readonly string[] days = ["Sunday", "Monday", "Tuesday", "Wednesday", "Thursday", "Friday", "Saturday"];

    private static readonly string[] months =
    [
        "January", "February", "March", "April", "May", "June", "July", "August", "September", "October", "November", "December",
    ];

    /// <summary>
    /// Translation sets usingRTL whenever it reads the saved language, whichever that is, so the
    /// flag doesn't tell the direction of writing. With it the month is a number, which needs no
    /// name from the culture.
    /// </summary>
    public static string FormatShortDateForVersion(DateTime date) =>
        Format(date, Constants.usingRTL ? "dd/MM/yyyy" : "dd MMM yyyy");

    public static string FormatShortDateForFixture(DateTime date) => Format(date, "dd MMM H:mm");

    public static string FormatDayAndTimeForVersion(DateTime date) => Format(date, "ddd HH:mm");

    public static string FormatShorterDateForVersion(DateTime date) => Format(date, "dd/MM/yy");

    public static string FormatTimeOnly(DateTime date) => Format(date, "HH:mm");

    public static string FormatYearOnly(DateTime date) => Format(date, "yyyy");

    public static string FormatDayInNumberOnly(DateTime date) => Format(date, "dd");

    public static string FormatDay(DateTime date) =>
        Constants.usingRTL ? GetLongDayName((int)date.DayOfWeek) : Format(date, "ddd");

    public static string FormatMonthOnly(DateTime date) => Constants.usingRTL ? GetFullMonthName(date) : Format(date, "MMM");

    /// <summary>
    /// Takes the month from Translation, not from the culture, and writes the day without a leading
    /// zero.
    /// </summary>
    public static string GetCurrentDateString(DateTime date) => $"{date.Day} {GetShortMonthName(date.Month)} {date.Year}";

    public static DateTime TruncateDate(DateTime date) => date.Date;

    public static DateTime GetStartOfMonth(DateTime date) => new(date.Year, date.Month, 1);

    public static DateTime GetFirstOfMonthDate(DateTime date) => GetStartOfMonth(date);

    /// <summary>
    /// The last whole second of the month; times within that second lie after it.
    /// </summary>
    public static DateTime GetEndOfMonth(DateTime date) => new(date.Year, date.Month, GetDaysInMonth(date), 23, 59, 59);

    public static int GetDaysInMonth(DateTime date) => DateTime.DaysInMonth(date.Year, date.Month);

    /// <summary>From Sunday, 0.</summary>
    public static string GetLongDayName(int day) => Named(days, day, length: int.MaxValue);

    public static string GetShortDayName(DateTime date) => GetShortDayNameByDay((int)date.DayOfWeek);

    public static string GetShortDayNameByDay(int day) => Named(days, day, length: 3);

    /// <summary>From January, 1.</summary>
    public static string GetShortMonthName(int month) => Named(months, month - 1, length: 3);

    public static string GetFullMonthName(int month) => Named(months, month - 1, length: int.MaxValue);

    public static string GetFullMonthName(DateTime date) => GetFullMonthName(date.Month);

    /// <summary>
    /// The first, second ... of a weekday in a month; the earliest date there is when the month has no fifth one. A year or
    /// month of 0 is the present one, month 13 the next January.
    /// </summary>
    public static DateTime GetNthDayOfMonth(int index, DayOfWeek dayOfWeek, int month, int year)
    {
        // The zeros are replaced first, so that a month past December counts on from the real
        // year. Months above 13 end in January too.
        year = year == 0 ? DateTime.Now.Year : year;
        month = month == 0 ? DateTime.Now.Month : month;
        if (month > MonthsInYear)
            (month, year) = (January, year + 1);
        var start = new DateTime(year, month, 1);
        // Days from the 1st to the wanted weekday, 0 to 6; the 7 keeps the difference from being
        // negative. In a month that begins on a Wednesday (3), Monday (1) gives (1 - 3 + 7) % 7 =
        // 5, the 6th.
        DateTime first = start.AddDays((dayOfWeek - start.DayOfWeek + 7) % 7);
        // An index outside 2 to 5 gives the first such weekday, and is not refused.
        if (index is < 2 or > 5)
            return first;
        DateTime wanted = first.AddDays(7 * (index - 1));
        // Just a fifth can miss, as the fourth falls on the 28th at the latest. With the first on
        // the 6th, the fifth would be 28 days on, in the next month.
        return wanted.Month == month ? wanted : DateTime.MinValue;
    }

    /// <summary>
    /// True if year-month-day stands anywhere in the text. The day isn't checked against its month,
    /// so "1999-02-31" matches.
    /// </summary>
    public static bool IsStringDateChinese(string text) => YearFirst().IsMatch(text);

    public static DateTime UnixTimeStampToDateTime(int seconds) => LongUnixTimeStampToDateTime(seconds);

    public static DateTime LongUnixTimeStampToDateTime(long seconds) => DateTime.UnixEpoch.AddSeconds(seconds).ToLocalTime();

    public static DateTime UnixTimeStampToDateTimeMilliseconds(long milliseconds) =>
        DateTime.UnixEpoch.AddMilliseconds(milliseconds).ToLocalTime();

    /// <summary>
    /// The culture also supplies the calendar and what "/" and ":" become, so a pattern may not
    /// come out literally.
    /// </summary>
    private static string Format(DateTime date, string pattern) => date.ToString(pattern, culture);

    /// <summary>
    /// An index out of range gives an empty text, so month 0 doesn't throw. The key is cut from the
    /// English name: length 3 makes "date-Sun", and int.MaxValue, held down by Math.Min,
    /// "date-Sunday". For May both are "date-May".
    /// </summary>
    private static string Named(string[] names, int index, int length) =>
        index >= 0 && index < names.Length
            ? Translation.GetText("date-" + names[index][..Math.Min(length, names[index].Length)])
            : "";

    [GeneratedRegex(@"([12]\d{3}-(0[1-9]|1[0-2])-(0[1-9]|[12]\d|3[01]))")]
    private static partial Regex YearFirst();
}
