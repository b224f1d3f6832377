/*
 * Static slot for a lookup by club id; null until assigned.
 */
namespace ME.Data;

public static class MatchdayCountryData
{
    public delegate int[] GetIntArrayFromShort(short clubID);

    public static GetIntArrayFromShort? GetCountrySeasonalTimes;
}
