namespace Server;

/// <summary>The clubs of the world play too, each at a pace of its own that is the same for all who look.</summary>
public static class Rivals
{
    private const double ShareOfDraws = 0.25;

    public static double DaysPlayed(Call call) =>
        call.Rules.Season.Days - (call.Calendar.MinorSeasonEnd - call.Calendar.Now).TotalDays;

    /// <summary>Most play now and then, a few every day for hours, and those are found in the higher divisions.</summary>
    public static SeasonResults Results(Rules rules, Club club, int season, double days)
    {
        var chance = new Random(season * 1000 + club.ID * 7919);
        double eagerness = (0.2 + 0.8 * club.Division / Division.Top) * Math.Pow(chance.NextDouble(), 3);
        double matches = days * rules.Season.MostRivalMatchesPerDay * (0.02 + 0.98 * eagerness);
        double wins = ShareOfWins(club);
        return new SeasonResults
        {
            Wins = (int)(matches * wins), Draws = (int)(matches * ShareOfDraws),
            Losses = (int)(matches * (1 - ShareOfDraws - wins)),
        };
    }

    public static MatchOutcome DrawResult(Club club, Random chance)
    {
        double wins = ShareOfWins(club), place = chance.NextDouble();
        return place < wins ? MatchOutcome.Win : place < wins + ShareOfDraws ? MatchOutcome.Draw : MatchOutcome.Lose;
    }

    /// <summary>As much of an account as a group shows of its members.</summary>
    public static Account AccountOf(Call call, Club club)
    {
        SeasonResults season = Results(call.Rules, club, call.Calendar.MinorSeason, DaysPlayed(call));
        SeasonResults ever = Enumerable.Range(1, call.Calendar.MinorSeason - 1)
            .Select(past => Results(call.Rules, club, past, call.Rules.Season.Days))
            .Aggregate(season, static (sum, past) => sum + past);
        int goals = 2 * ever.Wins + ever.Draws;
        var account = new Account
        {
            Season = season,
            SeasonNumber = call.Calendar.MinorSeason,
            Division = { DivisionID = club.Division },
            Club =
            {
                Name = club.Name, BadgeID = club.Badge, BannerID = club.Nameplate, Kit = { HomeID = club.Kit },
                TotalGoals = goals, TotalWins = ever.Wins, TotalDraws = ever.Draws, TotalLosses = ever.Losses,
            },
        };

        int striker = club.Squad[10].PlayerID;
        account.Cards[striker] = new Card { PlayerID = striker, GoalsScored = goals * 2 / 5 };
        for (int below = 0; below < club.Division; below++)
            account.DivisionHistory[below] = (club.ID + below) % 3 == 0 ? new() { Champions = 1 } : new() { Promotions = 1 };

        return account;
    }

    private static double ShareOfWins(Club club) =>
        0.35 + 0.1 * club.Division / Division.Top + 0.1 * new Random(club.ID * 7919).NextDouble();
}
