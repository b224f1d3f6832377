using Newtonsoft.Json;
using Newtonsoft.Json.Linq;

namespace Server;

/// <summary>
/// Matches that a host plays for two players, or for one against a club of the game. The host says what happened; each
/// player is paid as for any other match.
/// </summary>
public static class HostedMatches
{
    private const int AwardedLead = 3;

    public static object Begin(Call home, Call? away)
    {
        LineUps.Complete(home);
        Club? club = away == null ? Opponents.Next(home) : null;
        Open(home, club?.ID ?? 0, away?.Account.Club.Name);
        if (away != null)
        {
            LineUps.Complete(away);
            Open(away, 0, home.Account.Club.Name);
        }
        WornKit kit = home.Account.Club.Kit;
        return new
        {
            homeData = Teams.Of(home.User, home.Account, home.World),
            awayData = away == null ? Teams.Of(club!, home.World, kit) : Teams.Of(away.User, away.Account, home.World, kit),
            homeTactics = home.Account.Tactics["inst"],
            awayTactics = away?.Account.Tactics["inst"],
        };
    }

    /// <summary>Whoever comes on must be in the squad with which the match began.</summary>
    public static object Substitute(Call player)
    {
        OpenMatch match = player.Ledger.HostedMatch ?? throw NoMatch();
        return player.Body.Numbers("playerIDs", match.LineUp.Length).All(match.LineUp.Contains)
            ? new { }
            : throw new Refusal("A substitute is not in this match's squad.");
    }

    /// <summary>Sent again, it gets the same answer.</summary>
    public static object End(Call home, Call? away)
    {
        JObject homeData = home.Body.Record("homeData"), awayData = home.Body.Record("awayData");
        int homeGoals = new Fields(homeData).Number("goals"), awayGoals = new Fields(awayData).Number("goals");
        string fingerprint = $"{home.Body.Number("seed")}:{homeGoals}:{awayGoals}:{away?.User}";
        if (home.Ledger.LastHostedMatch is { } last && last.Fingerprint == fingerprint)
            return Json.Read(last.Reply);

        (int homeCounts, int awayCounts) = Award(
            homeGoals, awayGoals, new Fields(homeData).Flag("disconnected"), new Fields(awayData).Flag("disconnected"));
        JObject result = Book(home, homeData, (homeGoals, awayGoals), (homeCounts, awayCounts));
        if (away != null)
            result["awayRewards"] = Book(away, awayData, (awayGoals, homeGoals), (awayCounts, homeCounts))["homeRewards"];
        if ((homeCounts, awayCounts) != (homeGoals, awayGoals))
            result["awarded"] = Json.From(new { home = homeCounts, away = awayCounts });
        var reply = new JObject { ["resultData"] = result };
        home.Ledger.LastHostedMatch = new BookedMatch(fingerprint, reply.ToString(Formatting.None));
        return reply;
    }

    /// <summary>It has no result, and nobody is paid.</summary>
    public static object Fail(Call home, Call? away)
    {
        home.Ledger.HostedMatch = null;
        away?.Ledger.HostedMatch = null;
        return new { };
    }

    /// <summary>What the result itself doesn't tell the client, because it comes from the host.</summary>
    internal static object? SquadAfter(Call player) => player.Ledger.ExpiredInHostedMatch is not { } expired ? null : new
    {
        DeletedPlayerIds = expired.Where(id => !player.Account.Cards.ContainsKey(id)),
        nextOpponent = Opponents.Show(player),
        TacticsLineUp = player.Account.LineUp,
    };

    /// <summary>Whoever left, or did not come back, has lost. If both are gone, the score counts.</summary>
    private static (int Home, int Away) Award(int home, int away, bool isHomeGone, bool isAwayGone) =>
        isHomeGone == isAwayGone || (isAwayGone ? home - away : away - home) >= AwardedLead ? (home, away)
        : isAwayGone ? (AwardedLead, 0)
        : (0, AwardedLead);

    private static void Open(Call player, int club, string? opponent)
    {
        player.Ledger.MatchObjectives.Clear();
        player.Ledger.HostedMatch = new OpenMatch(club, player.Account.LineUp) { OpponentName = opponent };
    }

    private static JObject Book(
        Call player, JObject side, (int Scored, int Conceded) played, (int Scored, int Conceded) counts)
    {
        OpenMatch match = player.Ledger.HostedMatch ?? throw NoMatch();
        Dictionary<int, MatchStatistics> players = Matches.ReadPlayers(match, side, played.Scored, played.Conceded);
        JObject result = Json.From(Matches.Book(player, match, players, counts.Scored, counts.Conceded));
        player.Ledger.HostedMatch = null;
        player.Ledger.ExpiredInHostedMatch = result["DeletedPlayerIds"]!.ToObject<List<int>>();
        return result;
    }

    private static Refusal NoMatch() => new("There is no match of this player with a host.");
}
