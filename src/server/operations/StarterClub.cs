namespace Server;

public static class StarterClub
{
    /// <summary>Beyond a full line-up, one more for most places.</summary>
    private static readonly int[] Others =
    [
        Positions.CentreBack, Positions.LeftBack, Positions.RightBack, Positions.Midfielder, Positions.AttackingMidfielder,
        Positions.LeftWinger, Positions.Striker,
    ];

    private const int Starters = 11;

    // The slot that takes all set pieces unless the player says otherwise.
    private const int TakerSlot = 7;

    public static Account Make(World world, Calendar calendar)
    {
        Rules.StarterClub starter = world.Rules.Starter;
        var account = new Account
        {
            Cash = starter.Cash,
            Credits = starter.Credits,
            ClubLevel = starter.ClubLevel,
            Kits = [.. starter.Kits],
            Badges = [.. starter.Badges],
            Nameplates = [.. starter.Nameplates],
            SeasonNumber = calendar.MinorSeason,
            Division = new DivisionRecord { Games = world.Divisions[0].Games },
        };
        account.Stadium.Level = starter.ClubLevel;
        account.Club.Kit.Wear(world.Kits.First(kit => kit.ID == account.Club.Kit.HomeID));
        for (int i = 0; i < starter.ClubLevel; i++)
            account.Training.TrainingSlots.Add(new TrainingSlot());

        // The best cards go to the front, where a newcomer's goals come from.
        CardType[] types = [.. starter.Cards.OrderByDescending(entry => entry.Key)
            .SelectMany(entry => Enumerable.Repeat(entry.Key, entry.Value))];
        int[] lineUpPositions = Positions.LineUp(0);
        int[] positions = [.. lineUpPositions.Take(Starters).Reverse(), .. lineUpPositions.Skip(Starters), .. Others];
        for (int i = 0; i < types.Length; i++)
        {
            Footballer footballer = Draw(world, account, types[i], positions[i % positions.Length]);
            account.Cards.Add(footballer.PlayerID, new Card { PlayerID = footballer.PlayerID });
        }
        int[] lineUp = BestLineUp(world, account);
        int taker = lineUp[TakerSlot];
        account.Tactics = Json.From(new
        {
            lineUp,
            inst = new
            {
                formationid = 0,
                captainid = taker,
                penaltytakerid = taker,
                deadballtakerleftid = taker,
                deadballtakerrightid = taker,
                cornertakerleftid = taker,
                cornertakerrightid = taker,
            },
        });
        return account;
    }

    private static int[] BestLineUp(World world, Account account)
    {
        List<Footballer> free =
            [.. account.Cards.Keys.Select(id => world.Footballer(id)!).OrderByDescending(man => man.ShownRating)];
        List<int> lineUp = [];
        foreach (int position in Positions.LineUp(0))
        {
            Footballer best = free.First(man => man.Position == position);
            lineUp.Add(best.PlayerID);
            free.Remove(best);
        }
        return [.. lineUp];
    }

    private static Footballer Draw(World world, Account account, CardType type, int position)
    {
        // Neither the same man twice nor two whom the commentary calls the same.
        string[] surnames = [.. account.Cards.Keys.Select(id => world.Footballer(id)!.Surname)];
        Footballer[] possible =
        [
            .. world.Footballers(type).Where(
                footballer => footballer.Position == position && !surnames.Contains(footballer.Surname)),
        ];
        return possible[world.Chance.Next(possible.Length)];
    }
}
