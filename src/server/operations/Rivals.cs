namespace Server;

/// <summary>The clubs of the world play too, each at a pace of its own that is the same for all who look.</summary>
public static class Rivals
{
    public static double DaysPlayed(Call call) =>
        call.Rules.Season.Days - (call.Calendar.MinorSeasonEnd - call.Calendar.Now).TotalDays;

    /// <summary>Most play now and then, a few every day for hours.</summary>
    public static SeasonResults Results(Rules rules, Club club, int season, double days)
    {
        var chance = new Random(season * 1000 + club.ID * 7919);
        double matches = days * rules.Season.MostRivalMatchesPerDay * (0.02 + 0.98 * Math.Pow(chance.NextDouble(), 4));
        double wins = 0.35 + 0.2 * chance.NextDouble();
        return new SeasonResults
        {
            Wins = (int)(matches * wins), Draws = (int)(matches * 0.25), Losses = (int)(matches * (0.75 - wins))
        };
    }

    /// <summary>As much of an account as a group shows of its members.</summary>
    public static Account AccountOf(Call call, Club club)
    {
        SeasonResults season = Results(call.Rules, club, call.Calendar.MinorSeason, DaysPlayed(call));
        int goals = 2 * season.Wins + season.Draws;
        var account = new Account
        {
            Season = season,
            Division = { DivisionID = club.Division },
            Club =
            {
                Name = club.Name, BadgeID = club.Badge, BannerID = club.Nameplate, Kit = { HomeID = club.Kit },
                TotalWins = season.Wins, TotalDraws = season.Draws, TotalGoals = goals,
            },
        };

        int striker = club.Squad[10].PlayerID;
        account.Cards[striker] = new Card { PlayerID = striker, GoalsScored = goals * 2 / 5 };
        for (int below = 0; below < club.Division; below++)
            account.DivisionHistory[below] = (club.ID + below) % 3 == 0 ? new() { Champions = 1 } : new() { Promotions = 1 };

        return account;
    }
}
