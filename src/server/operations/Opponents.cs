namespace Server;

/// <summary>The player meets the clubs of the own division one after the other, in an order of chance.</summary>
public static class Opponents
{
    private const int FormShown = 5;

    /// <summary>He stays the next one until a match with him has ended.</summary>
    public static Club Next(Call call) => call.World.Clubs[Coming(call)[0] - 1];

    /// <param name="played">0 for another player's club.</param>
    public static void GoOn(Call call, int played)
    {
        if (call.World.Clubs.ElementAtOrDefault(played - 1) is not { } last)
            return;
        List<int> coming = call.Ledger.Opponents;
        coming.Remove(played);
        // Rather all of them once more than two in a row that look the same.
        if (coming.TrueForAll(club => AreAlike(call, call.World.Clubs[club - 1], last)))
            coming.Clear();
        PutLookalikesLast(call, Coming(call), last);
    }

    public static object Show(Call call)
    {
        Club club = Next(call);
        return new
        {
            name = club.Name,
            badge = club.Badge,
            kit = Shirt(call, club).HomeID,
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
            PutLookalikesLast(call, coming);
        }
        return coming;
    }

    /// <summary>
    /// Two clubs with one badge could not be told apart before their match, nor an opponent from the one before him. Of those
    /// whom many others look like, one comes early, so that in the end they don't follow each other.
    /// </summary>
    private static void PutLookalikesLast(Call call, List<int> coming, Club? last = null)
    {
        (Club Club, WornKit Shirt)[] clubs =
            [.. coming.Select(id => call.World.Clubs[id - 1]).Select(club => (club, Shirt(call, club)))];
        WornKit? before = last == null ? null : Shirt(call, last);
        int[] inOrder = [.. clubs
            .OrderBy(next => next.Club.Badge == call.Account.Club.BadgeID)
            .ThenBy(next => last != null && AreAlike(call, next.Club, last))
            .ThenBy(next => before != null && next.Shirt.LooksLike(before))
            .ThenByDescending(next => clubs.Count(other => other.Shirt.LooksLike(next.Shirt)))
            .Select(next => next.Club.ID)];
        coming.Clear();
        coming.AddRange(inOrder);
    }

    private static bool AreAlike(Call call, Club one, Club other) =>
        one.Badge == other.Badge || Shirt(call, one).HomeID == Shirt(call, other).HomeID;

    /// <summary>The kit in which he will come.</summary>
    private static WornKit Shirt(Call call, Club club) => Teams.KitOf(club, call.World, call.Account.Club.Kit);
}
