namespace Server;

/// <summary>The players of this server among the clubs of the world, whose points grow with the days of the season.</summary>
public static class Leaderboard
{
    private const int Length = 100;

    /// <summary>The best hundred, and the player's own points even if he isn't among them.</summary>
    public static object Get(Call call) => new
    {
        data = new
        {
            leaderboard = Rank(call),
            ownScore = call.Account.LeaderboardScore,
        },
    };

    public static IReadOnlyList<Entry> Rank(Call call) => Rank(call, call.Calendar.MinorSeason, Rivals.DaysPlayed(call));

    /// <summary>At the end of the season that is over, counted from 1; none without points or behind the best hundred.</summary>
    public static int? LastPlace(Call call)
    {
        if (call.Account.LeaderboardScore <= 0)
            return null;
        int index = Array.FindIndex(
            Rank(call, call.Account.SeasonNumber, call.Rules.Season.Days), entry => entry.Uid == call.User);
        return index < 0 ? null : index + 1;
    }

    /// <summary>The first three have rewards of their own, then the first 10, 50 and 100.</summary>
    public static int Tier(int place) => place switch { <= 3 => place - 1, <= 10 => 3, <= 50 => 4, _ => 5 };

    private static Entry[] Rank(Call call, int season, double days) =>
    [
        .. call.Store.BestScores(season, Length).Concat(RivalsOf(call, season, days)).OrderByDescending(entry => entry.Score)
            .Take(Length),
    ];

    private static IEnumerable<Entry> RivalsOf(Call call, int season, double days) => call.World.Clubs.Select(club => new Entry(
        Rivals.Results(call.Rules, club, season, days).Points, club.Nameplate, club.Name, club.Kit, club.Badge, season,
        club.Uid));

    public sealed record Entry(
        long Score, int NameplateID, string ClubName, int KitID, int BadgeID, int MinorSeasonNumber, string Uid)
    {
        public long UpdatedAt { get; init; }
        public long CreatedAt { get; init; }
    }
}
