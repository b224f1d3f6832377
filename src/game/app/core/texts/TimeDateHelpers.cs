namespace Zavo;

/// <summary>Dates and times as the pages write them.</summary>
public static partial class TimeDateHelpers
{
    public static string FormatShortDateForVersion(DateTime date) => throw new NotImplementedException();
    public static string FormatShortDateForFixture(DateTime date) => throw new NotImplementedException();
    public static string FormatDayAndTimeForVersion(DateTime date) => throw new NotImplementedException();
    public static string FormatShorterDateForVersion(DateTime date) => throw new NotImplementedException();
    public static string FormatTimeOnly(DateTime date) => throw new NotImplementedException();
    public static string FormatYearOnly(DateTime date) => throw new NotImplementedException();
    public static string FormatDayInNumberOnly(DateTime date) => throw new NotImplementedException();
    public static string FormatDay(DateTime date) => throw new NotImplementedException();
    public static string FormatMonthOnly(DateTime date) => throw new NotImplementedException();
    public static string GetCurrentDateString(DateTime date) => throw new NotImplementedException();
    public static DateTime TruncateDate(DateTime date) => date.Date;
    public static DateTime GetStartOfMonth(DateTime date) => new(date.Year, date.Month, 1);
    public static DateTime GetFirstOfMonthDate(DateTime date) => GetStartOfMonth(date);
    public static DateTime GetEndOfMonth(DateTime date) => throw new NotImplementedException();
    public static int GetDaysInMonth(DateTime date) => DateTime.DaysInMonth(date.Year, date.Month);
    public static string GetLongDayName(int day) => throw new NotImplementedException();
    public static string GetShortDayName(DateTime date) => throw new NotImplementedException();
    public static string GetShortDayNameByDay(int day) => throw new NotImplementedException();
    public static string GetShortMonthName(int month) => throw new NotImplementedException();
    public static string GetFullMonthName(int month) => throw new NotImplementedException();
    public static string GetFullMonthName(DateTime date) => GetFullMonthName(date.Month);
    public static DateTime GetNthDayOfMonth(int index, DayOfWeek dayOfWeek, int month, int year) => throw new NotImplementedException();
    public static bool IsStringDateChinese(string text) => throw new NotImplementedException();
    public static DateTime UnixTimeStampToDateTime(int seconds) => LongUnixTimeStampToDateTime(seconds);
    public static DateTime LongUnixTimeStampToDateTime(long seconds) => DateTime.UnixEpoch.AddSeconds(seconds).ToLocalTime();
    public static DateTime UnixTimeStampToDateTimeMilliseconds(long milliseconds) =>
        DateTime.UnixEpoch.AddMilliseconds(milliseconds).ToLocalTime();
}
