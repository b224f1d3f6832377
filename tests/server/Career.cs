/*
 * Plays the days of one club without a running server, handing each operation a Call built on the
 * same world, store, calendar, account and ledger. LiveDay drives it: it alternates tending the
 * club with playing matches and moves the clock on by hand. The operations go through Try, which
 * turns a refusal into false, so the routines can ask for whatever might be had. They change the
 * one shared account in place, so their order matters. The store lives in a temporary folder that
 * Dispose removes.
 */
using Newtonsoft.Json.Linq;

namespace Server.Tests;

/// <summary>
/// A player who takes all there is and spends it on his eleven, day by day, with the operations called directly. Scores are
/// drawn from the two sides' ratings.
/// </summary>
public sealed class Career : IDisposable
{
    private const int VisitsPerDay = 3, Starters = 11, CardsKept = 40;

    /// <summary>
    /// From whole matches of the engine between the world's clubs: goals of equals, and their growth per rating point.
    /// </summary>
    private const double Goals = 0.95, GoalsPerPoint = 0.02;

    private readonly string folder = Directory.CreateTempSubdirectory("brisvale-").FullName;
    private readonly World world;
    private readonly Clock clock = new();
    private readonly Ledger ledger = new();
    private readonly Random chance;
    private readonly Calendar calendar;
    private readonly Store store;

    public Career(int seed)
    {
        chance = new Random(seed);
        // The world and the goals draw from one generator, so an added draw in either shifts what
        // the other gets for the same seed.
        world = new World(() => [], _ => { }) { Chance = chance };
        (store, calendar) = (new Store(folder), new Calendar(world.Rules.Season, clock));
        // Moves the clock to eight o'clock on the date the major season ends. This comes before
        // the starter club is made, which takes the calendar.
        clock.Pass(calendar.MajorSeasonEnd.Date.AddHours(8) - calendar.Now);
        Account = StarterClub.Make(world, calendar);
        store.AddAccount("player", Account, ledger, "login");
    }

    public Account Account { get; }

    public int Matches { get; private set; }

    public double Rating => Account.LineUp.Take(Starters).Average(id => world.Footballer(id)!.ShownRating);

    private IEnumerable<Footballer> Cards => Account.Cards.Keys.Select(id => world.Footballer(id)!);

    public void LiveDay(int matches)
    {
        // Three visits of 5 hours and a last wait of 9 make 24, so the next day starts at the same
        // hour. Matches are shared out by whole division: 10 a day means 3 a visit, 9 played.
        for (int visit = 0; visit < VisitsPerDay; visit++)
        {
            LookAfterClub();
            for (int match = 0; match < matches / VisitsPerDay; match++)
                Play();

            clock.Pass(TimeSpan.FromHours(5));
        }

        LookAfterClub();
        clock.Pass(TimeSpan.FromHours(24 - 5 * VisitsPerDay));
    }

    public void Dispose()
    {
        store.Dispose();
        Directory.Delete(folder, recursive: true);
    }

    /// <summary>Nothing is rolled back here, so only what is refused before its first change may be tried.</summary>
    private bool Try(Func<Call, object> operation, object? fields = null)
    {
        var call = new Call(world, store, calendar, "player", Account, ledger,
            new Fields(JObject.Parse($"{Json.From(fields ?? new { })}")));
        try
        {
            PassingTime.CatchUp(call);
            operation(call);
            return true;
        }
        catch (Refusal)
        {
            return false;
        }
    }

    private void Play()
    {
        Assert.True(Try(Server.Matches.Begin));
        // Clubs are numbered from 1 but indexed from 0. The open match exists only after Begin, so
        // the gap can't be worked out earlier.
        double gap = Rating - world.Clubs[ledger.OpenMatch!.Club - 1].Squad.Take(Starters).Average(man => man.ShownRating);
        Assert.True(Try(Server.Matches.End, new
        {
            homeData = new { goals = DrawGoals(gap) }, awayData = new { goals = DrawGoals(-gap) }, seed = ++Matches,
        }));
    }

    private int DrawGoals(double lead)
    {
        int goals = 0;
        // Draws from a Poisson distribution by taking exponential steps off the mean until it is
        // used up. A lead of 0 gives a mean of 0.95, a lead of 10 about 1.16. With draws 0.6 and
        // 0.5, 0.95 falls to 0.44 (one goal), then below zero, so the result is 1.
        for (double left = Goals * Math.Exp(GoalsPerPoint * lead); (left += Math.Log(chance.NextDouble())) > 0;)
            goals++;

        return goals;
    }

    private void LookAfterClub()
    {
        store.Save("player", Account, ledger);
        Try(Spotlight.Get);
        ClaimAll();
        foreach ((string packID, int count) in Account.Packs.ToArray())
            for (int i = 0; i < count; i++)
                Try(Packs.Open, new { packID });

        Try(ClubLevel.CompleteUpgrade);
        Try(ClubLevel.StartUpgrade, new { upgradelevel = Account.ClubLevel + 1, paymenttype = 1 });
        // Trade measures offers against the eleven's rating, so the eleven must be current before
        // it, and is picked again for the cards it brings.
        PickEleven();
        Trade();
        PickEleven();
    }

    private void ClaimAll()
    {
        Try(Packs.OpenFree);
        Try(Claims.Leaderboard);
        Try(Claims.DailyLogin, new { day = Account.DailyLogin.LoggedInDays });
        if (!Account.SeasonPass.IsPremium)
            Try(Shop.Buy, new { productID = world.Products.Single(one => one.Key == Product.PremiumPass).ID, purchaseType = 0 });

        foreach (Objective done in Account.ObjectivesDaily.Concat(Account.ObjectivesSeasonal).Concat(Account.ObjectivesAccount)
            .Where(objective => objective is { IsComplete: true, IsClaimed: false }).ToArray())
            Try(Claims.Objective, new { objectiveId = done.ID, objectiveCategory = (int)done.Category });

        SeasonPassRecord pass = Account.SeasonPass;
        foreach (int level in Enumerable.Range(1, pass.Level).Except(pass.ClaimedFree).Except(pass.ClaimedPrem).ToArray())
            Try(SeasonPass.Claim, new { level, claimPremium = world.SeasonPass[level].Free == null });

        Try(SeasonPass.Claim, new { claimOverflow = true });
        // Climbs rung by rung and stops when the next one can neither be claimed nor, with the
        // premium pass, bought.
        while (Try(RewardLadder.Claim, new { rewardIndex = Account.RewardLadderIndex + 1 })
            || pass.IsPremium
            && Try(Shop.Buy, new { productID = RewardLadder.ProductID(Account.RewardLadderIndex + 1), purchaseType = 0 }))
        {
        }
    }

    /// <summary>Offers that better the eleven, six spare cards for a better one, and gold packs once the club is built.</summary>
    private void Trade()
    {
        // With an eleven averaging 70, a man of 75 is passed over and one of 76 is wanted. Without
        // a cash price he also waits for the premium pass.
        foreach (Offer offer in Account.Spotlight.Where(offer => offer.PlayerData is { } man && !man.CardType.IsShiny()
            && (offer.Cost + offer.CashCost == 0
                || man.ShownRating > Rating + 5 && (offer.CashCost > 0 || Account.SeasonPass.IsPremium))).ToArray())
            Try(Spotlight.Buy, new { playerID = offer.PlayerID });

        PickEleven();
        foreach (IGrouping<CardType, Footballer> colour in Spare().GroupBy(man => man.CardType)
            .Where(colour => colour.Key > CardType.Silver).ToArray())
            foreach (Footballer[] six in colour.Chunk(6).Where(chunk => chunk.Length == 6))
                Try(Squad.Exchange, new { players = six.Select(man => man.PlayerID) });

        // Spares come weakest first, so 45 cards give up their five weakest silver ones. At 40 or
        // fewer the count is zero or negative and Take yields none.
        int[] unwanted = [.. Spare().Where(man => man.CardType == CardType.Silver)
            .Take(Account.Cards.Count - CardsKept).Select(man => man.PlayerID)];
        Try(Squad.Sell, new { playerData = unwanted });
        while (Account.ClubLevel == Rules.TopClubLevel && Account.Cash > 100_000
            && Try(Packs.Buy, new { packID = world.Pack("Gold")!.ID, purchaseType = 1 }))
        {
        }
    }

    private IEnumerable<Footballer> Spare() =>
        Cards.ExceptBy(Account.LineUp, man => man.PlayerID).OrderBy(man => man.ShownRating);

    private void PickEleven()
    {
        List<Footballer> free = [.. Cards.OrderByDescending(man => man.ShownRating)];
        Account.LineUp = [.. Positions.LineUp(0).Select(Take)];

        int Take(int position)
        {
            // The list runs from best to weakest, so the first fit is the best one. With no fit
            // the weakest fills in, leaving stronger men for later positions. An empty list would
            // throw, so the club needs a card for each position.
            Footballer best = free.Find(man => Positions.AreAlike(man.Position, position)) ?? free[^1];
            free.Remove(best);
            return best.PlayerID;
        }
    }
}
