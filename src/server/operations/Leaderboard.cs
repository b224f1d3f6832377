namespace Server;

/// <summary>The players of this server among the clubs of the world, whose points grow with the days of the season.</summary>
public static class Leaderboard
{
    private const int Length = 100;

    public static object Get(Call call) => new { data = new { leaderboard = Rank(call) } };

    public static IReadOnlyList<Entry> Rank(Call call) => Rank(call, call.Calendar.MinorSeason, Rivals.DaysPlayed(call));

    /// <summary>The place at the end of the season that is over, counted from 1; none without a match.</summary>
    public static int? LastPlace(Call call)
    {
        if (call.Account.Season.LeaderboardScore <= 0)
            return null;
        Entry[] ranking = Rank(call, call.Account.SeasonNumber, call.Rules.Season.Days);
        int index = Array.FindIndex(ranking, entry => entry.Uid == call.User);
        return index < 0 ? null : index + 1;
    }

    /// <summary>The first three have rewards of their own, then the first 10, 50 and 100.</summary>
    public static int Tier(int place) => place switch { <= 3 => place - 1, <= 10 => 3, <= 50 => 4, _ => 5 };

    private static Entry[] Rank(Call call, int season, double days)
    {
        IEnumerable<Entry> rivals = call.World.Clubs.Select(club => new Entry(
            Rivals.Results(call.Rules, club, season, days).LeaderboardScore, club.Nameplate, club.Name, club.Kit, club.Badge,
            season, club.Uid));
        return [.. call.Store.BestScores(season, Length).Concat(rivals).OrderByDescending(entry => entry.Score).Take(Length)];
    }

    public sealed record Entry(
        long Score, int NameplateID, string ClubName, int KitID, int BadgeID, int MinorSeasonNumber, string Uid)
    {
        public long UpdatedAt { get; init; }
        public long CreatedAt { get; init; }
    }
}
