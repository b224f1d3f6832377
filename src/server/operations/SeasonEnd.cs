using Newtonsoft.Json.Linq;

namespace Server;

/// <summary>The season of the world ends for all on one day; each player meets that with his next request.</summary>
public static class SeasonEnd
{
    private const int ClubValuePerCredit = 20;
    private const int OffersPerPick = 3;

    /// <summary>The old season is recapped and rewarded, the new one starts.</summary>
    public static void Pass(Call call)
    {
        Account account = call.Account;
        int season = call.Calendar.MinorSeason;
        // A clock that was set back does not bring an old season back.
        if (account.SeasonNumber >= season)
            return;
        bool endsMajor = call.Calendar.MajorOf(account.SeasonNumber) != call.Calendar.MajorOf(season);
        // First, since it may still raise the club's value.
        object[] unclaimed = Unclaimed.HandOut(call);
        Ledger ledger = call.Ledger;
        ledger.MajorSeason += account.Season;
        SeasonResults results = endsMajor ? ledger.MajorSeason : account.Season;
        // Whoever stayed away has nothing to look back on, and has earned nothing. A developer wants to see it all the same.
        if (results.Matches > 0 || unclaimed.Length > 0 || endsMajor && account.ClubValue > 0 || call.IsDeveloper)
            Reward(call, endsMajor, results, unclaimed);

        if (endsMajor)
            (ledger.MajorSeason, ledger.HighestDivision) = (new SeasonResults(), account.Division.DivisionID);
        account.Season = new SeasonResults();
        account.SeasonPass = new SeasonPassRecord();
        account.RewardLadderIndex = -1;
        account.ObjectivesSeasonal.Clear();
        account.SeasonNumber = season;
    }

    private static void Reward(Call call, bool endsMajor, SeasonResults results, object[] unclaimed)
    {
        (Account account, Ledger ledger) = (call.Account, call.Ledger);
        Rewards.SeasonEndTier tier = call.World.Rewards.SeasonEnd.Last(tier => account.ClubValue >= tier.ClubValue);
        string pack = endsMajor ? "" : Packs.AddUnopened(call, new Reward(RewardKind.Pack, 1, tier.Pack), "Division");
        if (endsMajor)
            AwardTier(call, tier);
        if (Leaderboard.LastPlace(call) is { } place)
            AwardPlace(call, place);

        JObject recap = Recap(call, results, pack, unclaimed);
        ledger.SeasonRecap = recap;
        if (endsMajor)
            ledger.MajorSeasonRecap = recap;
        // A player who is still being shown around meets the new season without the recap.
        ledger.HasMissedSeasonEnd = account.GameStage.State is GameStage.Idle or GameStage.PostMatch;
        if (ledger.HasMissedSeasonEnd)
            account.GameStage = endsMajor
                ? new GameStage { State = GameStage.MajorSeasonEnded }
                : new GameStage { State = GameStage.MinorSeasonEnded, Data = recap };
    }

    /// <summary>For a player who was in the middle of something when the major season ended.</summary>
    public static void OfferWaitingReward(Call call)
    {
        if (call.Account is { EndOfSeason: not null, GameStage.State: GameStage.Idle })
            call.Account.GameStage = new GameStage { State = GameStage.MajorSeasonEnded };
    }

    public static object Picks(Call call) => new { data = new { updatedEndOfSeason = Waiting(call) } };

    /// <summary>The chosen footballer comes with the pack.</summary>
    public static object Pick(Call call)
    {
        int id = call.Body.Number("playerID");
        if (Waiting(call).PlayerPicks.ElementAtOrDefault(call.Body.Number("pickIndex")) is not { } pick
            || pick.PlayerData.All(offered => offered.PlayerID != id))
            throw new Refusal("This player is not on offer.");
        if (pick.Picked && pick.PickedID != id)
            throw new Refusal("You have made this pick.");

        pick.PickedID = id;
        return Picks(call);
    }

    /// <summary>A major season's reward; the client replaces its whole account by the reply's.</summary>
    public static object OpenReward(Call call)
    {
        Rewards.SeasonEndTier tier = Reached(call);
        List<EndOfSeason.Pick> picks = Waiting(call).PlayerPicks;
        if (picks.Any(pick => !pick.Picked))
            throw new Refusal("Make your picks first.");

        // Only now, because the price of a better reward is reckoned from the old season's value.
        call.Account.ClubValue = 0;
        call.Account.EndOfSeason = null;
        var haul = new Haul(call);
        haul.AddCash(tier.Cash);
        // Before the pack, which then holds others.
        foreach (EndOfSeason.Pick pick in picks)
            haul.Add(call.World.Footballer(pick.PickedID!.Value)!);
        haul.Open(call.World.Pack(tier.Pack)!);
        // A game that is ended before all was seen shows it again.
        if (call.Ledger.MajorSeasonRecap?["endSeasonData"] is JObject recap)
            recap.Merge(Json.From(new { RewardedPack = tier.Name, RewardedCash = tier.Cash, haul.Newcomers }));
        return new
        {
            data = new
            {
                updatedPlayers = haul.Received.ToDictionary(footballer => footballer.PlayerID),
                updatedUserData = call.Account,
                updatedCurrency = call.Account.Money,
                seasonResetData = call.Ledger.MajorSeasonRecap,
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
        if (Waiting(call).PlayerPicks.Any(pick => pick.Picked))
            throw new Refusal("You have made this pick.");

        call.SpendCredits(Math.Max(0, better.ClubValue - account.ClubValue) / ClubValuePerCredit);
        account.ClubValue = Math.Max(account.ClubValue, better.ClubValue);
        account.EndOfSeason = RewardOf(call, better);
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

    private static EndOfSeason Waiting(Call call) =>
        call.Account.EndOfSeason ?? throw new Refusal("There is no season reward to open.");

    private static Rewards.SeasonEndTier Reached(Call call) =>
        call.World.Rewards.SeasonEnd.First(tier => tier.Name == Waiting(call).PackAchieved);

    /// <summary>While an earlier reward is unopened the club value has not begun anew, so that reward stands for both.</summary>
    private static void AwardTier(Call call, Rewards.SeasonEndTier tier)
    {
        if (call.Account.EndOfSeason == null || Reached(call).ClubValue < tier.ClubValue)
            call.Account.EndOfSeason = RewardOf(call, tier);
    }

    private static EndOfSeason RewardOf(Call call, Rewards.SeasonEndTier tier)
    {
        HashSet<int> known = [.. call.Account.Cards.Keys];
        return new EndOfSeason
        {
            PackAchieved = tier.Name,
            PlayerPicks = [.. tier.Picks.Select(type => new EndOfSeason.Pick { PlayerData = [.. Offers(type)] })],
        };

        IEnumerable<Footballer> Offers(CardType type)
        {
            for (int i = 0; i < OffersPerPick; i++)
            {
                Footballer offered = call.World.Draw(type, known.Contains);
                known.Add(offered.PlayerID);
                yield return offered;
            }
        }
    }

    /// <summary>A prize that was never claimed is put into the club before the new one takes its place.</summary>
    private static void AwardPlace(Call call, int place)
    {
        Reward[][] prizes = call.World.Rewards.Leaderboard;
        if (call.Account.LeaderboardResult is { Claimed: false } old)
            foreach (Reward prize in prizes[Leaderboard.Tier(old.Position)])
                Unclaimed.Put(call, new Haul(call), prize);

        call.Account.LeaderboardResult =
            new LeaderboardResult { Position = place, Rewards = [.. Shapes.Of(prizes[Leaderboard.Tier(place)], call)] };
    }

    private static JObject Recap(Call call, SeasonResults results, string pack, object[] unclaimed) => Json.From(new
    {
        endSeasonData = new
        {
            Stats = results,
            DivisionData = new
            {
                Highest = Math.Max(call.Ledger.HighestDivision, call.Account.Division.DivisionID),
                Current = call.Account.Division.DivisionID,
            },
            BattlePassLevel = call.Account.SeasonPass.Level,
            Reward = pack,
            RewardedPack = pack,
            RewardedDraftPoints = 0,
            Unclaimed = unclaimed,
        },
    });
}
