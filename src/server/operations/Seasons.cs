using Newtonsoft.Json.Linq;

namespace Server;

/// <summary>A club's season in its division lasts some matches; the season of the world ends for all on one day.</summary>
public static class Seasons
{
    /// <summary>Returns what the division season's last match brought, and nothing before it.</summary>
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
        return division.PlayedGames < call.World.Divisions[division.DivisionID].Games ? null : EndDivisionSeason(call);
    }

    /// <summary>The first sign-in after the day: the old season is recapped and rewarded, the new one starts.</summary>
    public static void RollOver(Call call)
    {
        Account account = call.Account;
        if (account.SeasonNumber == call.Calendar.MinorSeason)
            return;
        Rewards.SeasonEndTier tier = call.World.Rewards.SeasonEnd.Last(tier => account.ClubValue >= tier.ClubValue);
        string pack = Packs.AddUnopened(call, new Reward(RewardKind.Pack, 1, tier.Pack), "Division");
        if (Leaderboard.LastPlace(call) is { } place)
            account.LeaderboardResult = new LeaderboardResult
            {
                Position = place,
                Rewards = [.. Shapes.Of(call.World.Rewards.Leaderboard[Leaderboard.Tier(place)], call)],
            };
        // A player who is still being shown around meets the new season without the recap.
        if (account.GameStage.State == GameStage.Idle)
            account.GameStage = new GameStage { State = GameStage.SeasonEnded, Data = Recap(account, pack) };

        account.Season = new SeasonResults();
        account.SeasonPass = new SeasonPassRecord();
        account.RewardLadderIndex = -1;
        account.ObjectivesSeasonal.Clear();
        account.SeasonNumber = call.Calendar.MinorSeason;
    }

    private static JToken Recap(Account account, string pack) => JToken.FromObject(new
    {
        endSeasonData = new
        {
            Stats = account.Season,
            DivisionData = new
            {
                Highest = account.DivisionHistory.Keys.Append(account.Division.DivisionID).Max(),
                Current = account.Division.DivisionID,
            },
            BattlePassLevel = account.SeasonPass.Level,
            Reward = pack,
            RewardedPack = pack,
            RewardedDraftPoints = 0,
        },
    });

    private static object EndDivisionSeason(Call call)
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

        long cash = rewards.Where(reward => reward.Kind == RewardKind.Cash).Sum(reward => reward.Amount);
        account.Cash += cash;
        Reward? pack = rewards.FirstOrDefault(reward => reward.Kind == RewardKind.Pack);
        return new { reward = pack == null ? "" : Packs.AddUnopened(call, pack, "Division"), promoType = outcome, cash };
    }
}
