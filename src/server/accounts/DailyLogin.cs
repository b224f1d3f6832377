namespace Server;

public sealed class DailyLogin
{
    public List<int> ClaimedDayRewards { get; set; } = [];
    public int LoggedInDays { get; set; }
    public bool IsFirstWeek { get; set; } = true;
}
