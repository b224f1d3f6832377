namespace Server;

/// <summary>A club's season in its division lasts a number of matches, whenever they are played.</summary>
public static class DivisionSeason
{
    /// <summary>Returns what the season brought after its last match, and nothing before it.</summary>
    public static object? BookMatch(Call call, MatchOutcome outcome)
    {
        Account account = call.Account;
        DivisionRecord division = account.Division;
        division.PlayedGames++;
        division.MatchHistory.Add(outcome);
        switch (outcome)
        {
            case MatchOutcome.Win:
                division.TotalPoints += 3;
                division.Wins++;
                account.Season.Wins++;
                account.Club.TotalWins++;
                break;
            case MatchOutcome.Draw:
                division.TotalPoints++;
                division.Draws++;
                account.Season.Draws++;
                account.Club.TotalDraws++;
                break;
            default:
                division.Losses++;
                account.Season.Losses++;
                account.Club.TotalLosses++;
                break;
        }
        return division.PlayedGames < call.World.Divisions[division.DivisionID].Games ? null : End(call);
    }

    private static object End(Call call)
    {
        Account account = call.Account;
        int id = account.Division.DivisionID;
        Division division = call.World.Divisions[id];
        long points = account.Division.TotalPoints;
        if (!account.DivisionHistory.TryGetValue(id, out DivisionHistory? history))
            account.DivisionHistory[id] = history = new DivisionHistory();

        (SeasonOutcome outcome, Reward[] rewards) =
            points >= division.Champions ? (SeasonOutcome.Champions, division.ChampionsRewards)
            : points >= division.Promotion && id < Division.Top ? (SeasonOutcome.Promotion, division.PromotionRewards)
            : points >= division.Stay ? (SeasonOutcome.NoChange, division.StayRewards)
            : (SeasonOutcome.Relegation, []);
        switch (outcome)
        {
            case SeasonOutcome.Champions: history.Champions++; break;
            case SeasonOutcome.Promotion: history.Promotions++; break;
            case SeasonOutcome.NoChange: history.MidTables++; break;
            case SeasonOutcome.Relegation: history.Relegations++; break;
        }
        int next = outcome switch
        {
            SeasonOutcome.Champions or SeasonOutcome.Promotion => Math.Min(id + 1, Division.Top),
            SeasonOutcome.Relegation => Math.Max(id - 1, 0),
            _ => id,
        };
        account.Division = new DivisionRecord { DivisionID = next, Games = call.World.Divisions[next].Games };
        call.Ledger.HighestDivision = Math.Max(call.Ledger.HighestDivision, next);

        long cash = rewards.Where(reward => reward.Kind == RewardKind.Cash).Sum(reward => reward.Amount);
        account.Cash += cash;
        Reward? pack = rewards.FirstOrDefault(reward => reward.Kind == RewardKind.Pack);
        return new { reward = pack == null ? "" : Packs.AddUnopened(call, pack, "Division"), promoType = outcome, cash };
    }
}
