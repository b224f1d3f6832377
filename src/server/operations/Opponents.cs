namespace Server;

/// <summary>The player meets the clubs of the own division one after the other, in an order of chance.</summary>
public static class Opponents
{
    private const int FormShown = 5;

    /// <summary>He stays the next one until a match with him has ended.</summary>
    public static Club Next(Call call) => call.World.Clubs[Coming(call)[0] - 1];

    public static void GoOn(Call call, int played)
    {
        call.Ledger.Opponents.Remove(played);
        PutLookalikesLast(call);
    }

    public static object Show(Call call)
    {
        Club club = Next(call);
        return new
        {
            name = club.Name,
            badge = club.Badge,
            kit = club.Kit,
            banner = club.Nameplate,
            formationID = club.Formation,
            players = club.Squad.Select(footballer => footballer.PlayerID),
            lastFixtures = Form(club, call.Calendar.Day),
        };
    }

    /// <summary>The newest first. Each day adds one result, so that a rival keeps the others overnight.</summary>
    private static IEnumerable<MatchOutcome> Form(Club club, int day)
    {
        var chance = new Random(club.ID * 7919);
        MatchOutcome[] results = [.. Enumerable.Range(0, day % 1000 + FormShown).Select(_ => Rivals.DrawResult(club, chance))];
        return results[^FormShown..].Reverse();
    }

    private static List<int> Coming(Call call)
    {
        int division = call.Account.Division.DivisionID;
        List<int> coming = call.Ledger.Opponents;
        coming.RemoveAll(club => call.World.Clubs[club - 1].Division != division);
        if (coming.Count == 0)
        {
            int[] clubs = [.. call.World.Clubs.Where(club => club.Division == division).Select(club => club.ID)];
            call.World.Chance.Shuffle(clubs);
            coming.AddRange(clubs);
            PutLookalikesLast(call);
        }
        return coming;
    }

    /// <summary>Two clubs with one badge could not be told apart before their match.</summary>
    private static void PutLookalikesLast(Call call)
    {
        int[] inOrder = [.. call.Ledger.Opponents.OrderBy(club => call.World.Clubs[club - 1].Badge == call.Account.Club.BadgeID)];
        call.Ledger.Opponents.Clear();
        call.Ledger.Opponents.AddRange(inOrder);
    }
}
