namespace Server;

/// <summary>Each week a few named captains can be had for cards that meet certain demands.</summary>
public static class Challenges
{
    private const int PerWeek = 3;
    private const int DaysInWeek = 7;

    /// <summary>How far the cards that are handed in may fall short of the captain; the more of them, the further.</summary>
    private const int FewestMayLack = 6, MoreMayLack = 3;

    public static object[] Current(World world, Calendar calendar) => [.. ThisWeek(world, calendar).Select(challenge => new
    {
        challenge.PK,
        challenge.Captain.PlayerID,
        Criteria = new
        {
            challenge.MinRating,
            Nationality = new Dictionary<int, int> { [challenge.Captain.CountryDataID] = 1 },
            challenge.PlayersRequired,
            Position = new Dictionary<int, int> { [challenge.Captain.Position] = 1 },
        },
        Title = challenge.Captain.Surname,
        Description = "",
        StartDate = WeekStart(calendar),
        EndDate = WeekStart(calendar).AddDays(DaysInWeek),
    })];

    public static Dictionary<int, Footballer> Captains(World world, Calendar calendar) =>
        ThisWeek(world, calendar).ToDictionary(challenge => challenge.Captain.PlayerID, challenge => challenge.Captain);

    /// <summary>Each captain comes again after some weeks, and nobody can have him twice.</summary>
    public static void CountOwnedCaptains(Call call) => call.Account.CompletedChallenges.AddRange(
        [.. ThisWeek(call.World, call.Calendar).Where(challenge => call.Account.Cards.ContainsKey(challenge.Captain.PlayerID))
            .Select(challenge => challenge.PK).Except(call.Account.CompletedChallenges)]);

    public static Footballer Complete(Call call, int[] ids)
    {
        string pk = call.Body.Text("challengeId");
        Challenge challenge = ThisWeek(call.World, call.Calendar).FirstOrDefault(challenge => challenge.PK == pk)
            ?? throw new Refusal("This challenge has ended.");
        Footballer captain = challenge.Captain;
        if (call.Account.CompletedChallenges.Contains(pk))
            throw new Refusal("This challenge has been completed.");
        Footballer[] given = [.. ids.Select(id => call.World.Footballer(id)!)];
        bool isMet = given.Length == challenge.PlayersRequired
            && Math.Round(given.Average(footballer => footballer.ShownRating)) >= challenge.MinRating
            && given.Any(footballer => footballer.CountryDataID == captain.CountryDataID)
            && given.Any(footballer => Positions.AreAlike(footballer.Position, captain.Position));
        if (!isMet)
            throw new Refusal("These players don't meet the challenge.");

        call.Account.CompletedChallenges.Add(pk);
        return captain;
    }

    private static IEnumerable<Challenge> ThisWeek(World world, Calendar calendar)
    {
        int week = calendar.Day / DaysInWeek;
        for (int i = 0; i < PerWeek; i++)
        {
            Footballer captain = world.Special(CardType.CaptainCard, week * PerWeek + i);
            int rating = captain.ShownRating - FewestMayLack - MoreMayLack * i;
            yield return new Challenge($"{week}-{i}", captain, MinRating: rating, PlayersRequired: 4 + 2 * i);
        }
    }

    private static DateTime WeekStart(Calendar calendar) => DateTime.UnixEpoch.AddDays(calendar.Day / DaysInWeek * DaysInWeek);

    private sealed record Challenge(string PK, Footballer Captain, int MinRating, int PlayersRequired);
}
