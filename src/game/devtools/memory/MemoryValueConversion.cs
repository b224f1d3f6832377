/*
 * Turns byte counts into short text by trying the units from the largest down and falling back to
 * plain bytes.
 */
using System.Globalization;

namespace Zavo;

public static class MemoryValueConversion
{
    public const long OneKb = 1L << 10, OneMb = 1L << 20, OneGb = 1L << 30, OneTb = 1L << 40;

    /// <summary>A unit is used once the rounded figure in it is more than 1.</summary>
    public static string ToPrettySize(this long value, int decimalPlaces = 0)
    {
        foreach ((long unit, string name) in (ReadOnlySpan<(long, string)>)[(OneTb, "Tb"), (OneMb, "Mb"), (OneKb, "Kb")])
        {
            double figure = Math.Round((double)value / unit, decimalPlaces);
            // The test is strict and comes after rounding: without decimals, 1024 gives "1024B"
            // while 1536 rounds from 1.5 to 2 and gives "2Kb".
            if (figure > 1)
                return figure.ToString(CultureInfo.InvariantCulture) + name;
        }
        return value.ToString(CultureInfo.InvariantCulture) + "B";
    }

    public static string ToPrettySize(this int value, int decimalPlaces = 0) => ((long)value).ToPrettySize(decimalPlaces);
}
