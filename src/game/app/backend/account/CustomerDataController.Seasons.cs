namespace Zavo;

// The server's clock and the seasons that run by it.
public sealed partial class CustomerDataController
{
    /// <summary>For developers: as if a major season had ended, with nothing in it unless one really did.</summary>
    public void PretendSeasonEnd() => seasonEndData ??= new SeasonEndData { SeasonalEndData = new EndSeasondata() };

    /// <summary>Set by every reply and carried on in between, whatever the time on this machine.</summary>
    public DateTime ServerTime { get; private set; }

    public DateTime SeasonFinishTime { get; private set; }
    public DateTime SeasonEndTime { get; private set; }
    public Maintenance maintenance = new();

    private static SeasonDataContainer? Season => ZavoMetaData.MetaData.SeasonData;

    public void UpdateTimerData(JObject reply)
    {
        var timers = reply["timerData"]!.Read<TimerData>();
        SeasonFinishTime = ToTime(timers.SeasonPassFinishDate);
        SeasonEndTime = ToTime(timers.SeasonPassEndDate);
        ServerTime = ToTime(timers.CurrentServerTime);
        maintenance = timers.Maintenance;
    }

    /// <summary>The clock stood still while the machine slept, and the player may have asked for nothing since.</summary>
    public void CatchUp(JObject reply)
    {
        if (reply["timerData"]?.Read<TimerData>() is { } timers && ToTime(timers.CurrentServerTime) > ServerTime)
            UpdateTimerData(reply);
    }

    public bool HasMinorSeasonFinished() => Season != null && Season.MinorSeasonFinishDate < ServerTime;

    public bool HasMajorSeasonFinished() => SeasonFinishTime < ServerTime;

    /// <summary>Negative once it has ended.</summary>
    public TimeSpan MinorSeasonTimeLeft => Season == null ? TimeSpan.Zero : Season.MinorSeasonEndDate - ServerTime;

    public TimeSpan MajorSeasonTimeLeft => Season == null ? TimeSpan.Zero : Season.MajorSeasonEndDate - ServerTime;

    public float HoursUntilNextMinorSeason() => (float)MinorSeasonTimeLeft.TotalHours;

    public float HoursUntilNextMajorSeason() => (float)(SeasonEndTime - ServerTime).TotalHours;

    /// <summary>The old season is over and the new one has not begun: the server takes few calls.</summary>
    public bool HasMinorSeasonFinishedNotEnded() => HasMinorSeasonFinished() && HoursUntilNextMinorSeason() > 0;

    public bool HasMajorSeasonFinishedNotEnded() => HasMajorSeasonFinished() && HoursUntilNextMajorSeason() > 0;

    public string GetMajorSeasonResetDate() => DescribeEnd(HasMajorSeasonFinished(), Season?.MajorSeasonEndDate);

    public string GetBattlePassEndDate() => DescribeEnd(HasMinorSeasonFinished(), Season?.MinorSeasonEndDate);

    private string DescribeEnd(bool hasFinished, DateTime? end) => hasFinished || end == null
        ? Translation.GetText("zavo-season-ends-today")
        : Writing.InCapitals(Translation.GetText("qev-season-ends-in-time")
            .Replace("{Time}", Helpers.FormatTimeWithIdentifiers(end.Value - ServerTime)));
}
