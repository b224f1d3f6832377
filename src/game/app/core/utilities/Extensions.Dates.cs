using System.Globalization;

namespace Zavo;

public static partial class Extensions
{
    private static readonly GregorianCalendar calendar = new();

    /// <summary>Weeks begin on Sunday; the first is the one with 1 January.</summary>
    public static byte GetWeekOfYear(this DateTime date) =>
        (byte)calendar.GetWeekOfYear(date, CalendarWeekRule.FirstDay, DayOfWeek.Sunday);

    public static int GetWeekOfMonth(this DateTime date) =>
        date.GetWeekOfYear() - TimeDateHelpers.GetStartOfMonth(date).GetWeekOfYear() + 1;

    public static int GetEpochSeconds(this DateTime date) => (int)date.GetEpochSecondsLong();

    public static long GetEpochSecondsLong(this DateTime date) => (long)(date - DateTime.UnixEpoch).TotalSeconds;

    /// <summary>The date that it is called on doesn't matter.</summary>
    public static DateTime FromEpochSeconds(this DateTime _, long seconds) => DateTime.UnixEpoch.AddSeconds(seconds);

    public static DateTime Floor(this DateTime date, TimeSpan span) => new(date.Ticks / span.Ticks * span.Ticks);

    public static DateTime Round(this DateTime date, TimeSpan span) =>
        new((date.Ticks + span.Ticks / 2 + 1) / span.Ticks * span.Ticks);

    public static DateTime Ceil(this DateTime date, TimeSpan span) =>
        new((date.Ticks + span.Ticks - 1) / span.Ticks * span.Ticks);
}
