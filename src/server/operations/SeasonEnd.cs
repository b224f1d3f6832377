using Newtonsoft.Json.Linq;

namespace Server;

/// <summary>The season of the world ends for all on one day; each player meets that with his next request.</summary>
public static class SeasonEnd
{
    private const int ClubValuePerCredit = 20;

    /// <summary>The old season is recapped and rewarded, the new one starts.</summary>
    public static void Pass(Call call)
    {
        Account account = call.Account;
        int season = call.Calendar.MinorSeason;
        // A clock that was set back does not bring an old season back.
        if (account.SeasonNumber >= season)
            return;
        bool endsMajor = call.Calendar.MajorOf(account.SeasonNumber) != call.Calendar.MajorOf(season);
        Rewards.SeasonEndTier tier = call.World.Rewards.SeasonEnd.Last(tier => account.ClubValue >= tier.ClubValue);
        string pack = endsMajor ? "" : Packs.AddUnopened(call, new Reward(RewardKind.Pack, 1, tier.Pack), "Division");
        if (endsMajor)
            account.EndOfSeason = new EndOfSeason { PackAchieved = tier.Name };
        if (Leaderboard.LastPlace(call) is { } place)
            account.LeaderboardResult = new LeaderboardResult
            {
                Position = place,
                Rewards = [.. Shapes.Of(call.World.Rewards.Leaderboard[Leaderboard.Tier(place)], call)],
            };

        call.Ledger.SeasonRecap = Recap(account, pack);
        // A player who is still being shown around meets the new season without the recap.
        call.Ledger.HasMissedSeasonEnd = account.GameStage.State is GameStage.Idle or GameStage.PostMatch;
        if (call.Ledger.HasMissedSeasonEnd)
            account.GameStage = endsMajor
                ? new GameStage { State = GameStage.MajorSeasonEnded }
                : new GameStage { State = GameStage.MinorSeasonEnded, Data = call.Ledger.SeasonRecap };
        account.Season = new SeasonResults();
        account.SeasonPass = new SeasonPassRecord();
        account.RewardLadderIndex = -1;
        account.ObjectivesSeasonal.Clear();
        account.SeasonNumber = season;
    }

    /// <summary>A major season's reward; the client replaces its whole account by the reply's.</summary>
    public static object OpenReward(Call call)
    {
        Rewards.SeasonEndTier tier = Reached(call);
        call.Account.EndOfSeason = null;
        var haul = new Haul(call);
        haul.AddCash(tier.Cash);
        haul.Open(call.World.Pack(tier.Pack)!);
        return new
        {
            data = new
            {
                updatedPlayers = haul.Received.ToDictionary(footballer => footballer.PlayerID),
                updatedUserData = call.Account,
                updatedCurrency = call.Account.Money,
            },
        };
    }

    /// <summary>Credits make up for the club value that a better reward would have taken.</summary>
    public static object RaiseReward(Call call)
    {
        Account account = call.Account;
        string name = call.Body.Text("packID");
        Rewards.SeasonEndTier reached = Reached(call);
        Rewards.SeasonEndTier better = call.World.Rewards.SeasonEnd.FirstOrDefault(tier => tier.Name == name)
            ?? throw new Refusal("There is no such reward.");
        if (better.ClubValue <= reached.ClubValue)
            throw new Refusal("You have reached this reward.");

        account.SpendCredits(Math.Max(0, better.ClubValue - account.ClubValue) / ClubValuePerCredit);
        account.ClubValue = Math.Max(account.ClubValue, better.ClubValue);
        account.EndOfSeason!.PackAchieved = better.Name;
        return new
        {
            data = new
            {
                updatedCurrency = account.Money,
                updatedEndOfSeason = account.EndOfSeason,
                updatedClubValue = account.ClubValue,
            },
        };
    }

    private static Rewards.SeasonEndTier Reached(Call call)
    {
        string name = call.Account.EndOfSeason?.PackAchieved ?? throw new Refusal("There is no season reward to open.");
        return call.World.Rewards.SeasonEnd.First(tier => tier.Name == name);
    }

    private static JObject Recap(Account account, string pack) => Json.From(new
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
}
