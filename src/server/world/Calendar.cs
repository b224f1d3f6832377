namespace Server;

/// <summary>Seasons follow one another without a pause: one ends in the moment the next begins.</summary>
public sealed class Calendar(Rules.SeasonRules rules, TimeProvider clock)
{
    public DateTime Now => clock.GetUtcNow().UtcDateTime;

    public long Milliseconds => clock.GetUtcNow().ToUnixTimeMilliseconds();

    /// <summary>The season of the season pass and the leaderboard, counted from 1.</summary>
    public int MinorSeason => Math.Max(0, (int)((Now - rules.Start).TotalDays / rules.Days)) + 1;

    public int MajorSeason => MajorOf(MinorSeason);

    public DateTime MinorSeasonStart => MinorSeasonEnd.AddDays(-rules.Days);

    public DateTime MinorSeasonEnd => rules.Start.AddDays(MinorSeason * rules.Days);

    public DateTime MajorSeasonEnd => rules.Start.AddDays(MajorSeason * rules.MinorsInMajor * rules.Days);

    /// <summary>Daily things change at midnight, universal time.</summary>
    public int Day => (int)(Now - DateTime.UnixEpoch).TotalDays;

    public int MajorOf(int minorSeason) => (minorSeason + rules.MinorsInMajor - 1) / rules.MinorsInMajor;

    public static long ToMilliseconds(DateTime time) => new DateTimeOffset(time, TimeSpan.Zero).ToUnixTimeMilliseconds();
}
