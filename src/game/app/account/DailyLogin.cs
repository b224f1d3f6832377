public sealed class DailyLogin
{
    /// <summary>Counted from 1.</summary>
    public int[] ClaimedDayRewards = [];

    public int LoggedInDays;
    public bool isFirstWeek;
}
