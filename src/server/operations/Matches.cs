using Newtonsoft.Json;
using Newtonsoft.Json.Linq;

namespace Server;

/// <summary>
/// The match itself runs on the client. The server picks the opponent, takes one result for each match and pays for it.
/// </summary>
public static class Matches
{
    private const int Starters = 11;
    private const int MostGoals = 30;
    private const int HighestRating = 10;
    private const int FixturesKept = 10;
    private const int PercentOfFullCash = 100;

    /// <summary>The ball alone rolls so long. Whoever plays also sees the sides line up, the interval and the goals.</summary>
    private static readonly TimeSpan ShortestMatch =
        TimeSpan.FromMinutes(WorldFiles.Read<JObject>("remote.json").Value<double>("MatchTime"));

    private static readonly Dictionary<string, float>[] Bots = WorldFiles.Read<Dictionary<string, float>[]>("bots.json");

    public static object Begin(Call call)
    {
        LineUps.Complete(call);
        call.Ledger.MatchObjectives.Clear();
        call.Ledger.ExpiredInHostedMatch = null;
        Club opponent = Opponents.Next(call);
        call.Ledger.OpenMatch = new OpenMatch(opponent.ID, call.Account.LineUp) { Begun = call.Now };
        return new
        {
            homeData = Teams.Of(call.User, call.Account, call.World),
            awayData = Teams.Of(opponent, call.World, against: call.Account.Club.Kit),
            botLogic = Bots[opponent.Division],
        };
    }

    public static object End(Call call)
    {
        JObject home = call.Body.Record("homeData");
        int scored = new Fields(home).Number("goals");
        int conceded = new Fields(call.Body.Record("awayData")).Number("goals");
        int seed = call.Body.Number("seed");
        string fingerprint = $"{seed}:{scored}:{conceded}";
        // Also when the next match has begun meanwhile, or it would be paid as that one's result. Simulated matches all have
        // the seed 0, so of them only one that isn't open any more can be a repeated report.
        if (call.Ledger.LastMatch is { } last && last.Fingerprint == fingerprint && (seed != 0 || call.Ledger.OpenMatch == null))
            return Json.Read(last.Reply);
        OpenMatch match = call.Ledger.OpenMatch ?? throw new Refusal("There is no match to end.");
        // The client sends it again, so whoever has won early loses nothing, whatever the clock does. Five goals against
        // end a match much sooner, but bring no points. On his own server a player cheats nobody.
        if (call.World.IsShared && scored >= conceded
            && call.Now >= match.Begun && call.Now < match.Begun + ShortestMatch.TotalMilliseconds)
            throw new Refusal("This match can't be over yet.", Refusal.TooEarly);
        Dictionary<int, MatchStatistics> players = ReadPlayers(match, home, scored, conceded);

        JObject reply = Json.From(new { resultData = Book(call, match, players, scored, conceded) });
        call.Ledger.OpenMatch = null;
        call.Ledger.LastMatch = new BookedMatch(fingerprint, reply.ToString(Formatting.None));
        return reply;
    }

    /// <summary>What the client needs when it comes back from a match.</summary>
    public static object Ready(Call call)
    {
        Account account = call.Account;
        JObject related = Json.From(new
        {
            updatedDivisionData = account.DivisionHistory,
            updatedClub = account.Club,
            updateDivision = account.Division,
            updatedFixtures = account.LastFixtures,
            updatedSeasonalData = account.Season,
            updatedBattlePass = account.SeasonPass,
            updatedTacticsPlayers = account.LineUp.Where(account.Cards.ContainsKey).Select(id => account.Cards[id]),
            updatedPlayerExchangeChallenges = Challenges.Current(call.World, call.Calendar),
            completedChallenges = account.CompletedChallenges,
            squadAfterHostedMatch = HostedMatches.SquadAfter(call),
        });
        related.Merge(Objectives.NewsOfMatch(call));
        return new
        {
            updatedData = new
            {
                Zavo_Cash = account.Cash,
                account.Credits,
                Zavo_Packs = account.Packs,
                Zavo_Players = new { },
                Cosmetics_Kits = account.Kits,
                Cosmetics_Badges = account.Badges,
                Cosmetics_Banners = account.Nameplates,
            },
            newPlayerData = new { },
            updateMatchedRelatedData = related,
            Zavo_Clan = new { },
        };
    }

    /// <summary>A result that can't have happened is refused.</summary>
    internal static Dictionary<int, MatchStatistics> ReadPlayers(OpenMatch match, JObject side, int scored, int conceded)
    {
        Dictionary<int, MatchStatistics> players;
        Dictionary<int, float> ratings;
        try
        {
            players = side["players"]?.ToObject<Dictionary<int, MatchStatistics>>() ?? [];
            ratings = side["ratings"]?.ToObject<Dictionary<int, float>>() ?? [];
        }
        catch (Exception unreadable) when (unreadable is JsonException or OverflowException or ArgumentException)
        {
            throw new Refusal("The players' statistics can't be read.", Refusal.Unreadable);
        }
        bool isPossible = scored is >= 0 and <= MostGoals && conceded is >= 0 and <= MostGoals
            && players.Keys.All(match.LineUp.Contains)
            && players.Values.All(player => player is { Assists: >= 0 and <= MostGoals, GoalsScored: >= 0 and <= MostGoals })
            && players.Values.Sum(player => player.GoalsScored) <= scored
            && players.Values.Sum(player => player.Assists) <= scored
            && players.Values.Count(player => player.ManOfTheMatch != 0) <= 1;
        if (!isPossible)
            throw new Refusal("This result is not possible.");
        foreach ((int id, float rating) in ratings)
            if (rating is >= 0 and <= HighestRating && players.TryGetValue(id, out MatchStatistics? player))
                players[id] = player with { Rating = rating };
        return players;
    }

    internal static object Book(
        Call call, OpenMatch match, Dictionary<int, MatchStatistics> players, int scored, int conceded)
    {
        Account account = call.Account;
        Rules.MatchRules rules = call.Rules.Match;
        (MatchOutcome outcome, int cash, int resultExperience) = Math.Sign(scored - conceded) switch
        {
            > 0 => (MatchOutcome.Win, rules.Win, rules.Experience.Win),
            0 => (MatchOutcome.Draw, rules.Draw, rules.Experience.Draw),
            _ => (MatchOutcome.Lose, rules.Loss, 0),
        };
        cash = cash * CashPercent(account.ClubLevel) / PercentOfFullCash;
        account.Cash += cash;
        call.Ledger.MatchCashToDouble = cash;

        int factor = account.SeasonPass.IsPremium ? 2 : 1;
        var experience = new
        {
            playGameXP = factor * rules.Experience.Played,
            matchResultXP = factor * resultExperience,
            cleanSheetXP = conceded == 0 ? factor * rules.Experience.CleanSheet : 0,
            goalXP = factor * scored * rules.Experience.Goal,
        };
        int added = experience.playGameXP + experience.matchResultXP + experience.cleanSheetXP + experience.goalXP;
        int levels = SeasonPass.AddExperience(call, added);

        // The first match has its pack however it ends: the player is shown next how to open one.
        bool earnsPack = outcome == MatchOutcome.Win || !account.LastFixtures.Any();
        Progress(call, match, outcome, scored, conceded);
        Reward win = call.World.Divisions[account.Division.DivisionID].Win;
        string? pack = earnsPack ? Packs.AddUnopened(call, win, "Match") : null;
        List<int> expired = PlayCards(call, match, players);
        object? divisionUpdate = DivisionSeason.BookMatch(call, outcome);
        Opponents.GoOn(call, match.Club);
        LineUps.Complete(call);
        return new
        {
            homeRewards = new
            {
                matchReward = pack == null ? null : new
                {
                    packData = new { PackID = pack, PackOpenTime = -1, ExpirationTime = -1 },
                    slotAvailable = true,
                },
                divisionUpdate,
                momPlayerID = players.FirstOrDefault(player => player.Value.ManOfTheMatch != 0, new(-1, new())).Key,
                cashAmount = cash,
                creditsAmount = 0,
                staminaReward = 0,
                packStaminaTime = 0,
                battlePassData = new { BPXPAdded = added, BPLevelUpAmt = levels, BPXPDetailed = experience },
            },
            UpdatedPlayerData = match.LineUp.Where(account.Cards.ContainsKey).Select(id => account.Cards[id]),
            DeletedPlayerIds = expired,
            nextOpponent = Opponents.Show(call),
            TacticsLineUp = account.LineUp,
        };
    }

    /// <summary>From the third level on, every second one pays a tenth more.</summary>
    private static int CashPercent(int clubLevel) => PercentOfFullCash + 10 * ((clubLevel - 1) / 2);

    private static void Progress(Call call, OpenMatch match, MatchOutcome outcome, int scored, int conceded)
    {
        Objectives.Progress(call, ObjectiveTask.Play, 1);
        Objectives.Progress(call, ObjectiveTask.Goals, scored);
        if (outcome == MatchOutcome.Win)
            Objectives.Progress(call, ObjectiveTask.Win, 1);
        if (conceded == 0)
            Objectives.Progress(call, ObjectiveTask.CleanSheets, 1);

        ClubRecord club = call.Account.Club;
        club.TotalGoals += scored;
        club.TotalGoalsConceded += conceded;
        PastFixture fixture = new()
        {
            OpponentName = match.OpponentName ?? call.World.Clubs[match.Club - 1].Name,
            Result = outcome,
            GoalsScored = scored,
            GoalsConceded = conceded,
            Division = call.Account.Division.DivisionID,
        };
        call.Account.LastFixtures = [fixture, .. call.Account.LastFixtures.Take(FixturesKept - 1)];
    }

    /// <summary>Books what the players did and what wears off; returns the cards whose last match this was.</summary>
    private static List<int> PlayCards(Call call, OpenMatch match, Dictionary<int, MatchStatistics> players)
    {
        OrderedDictionary<int, Card> cards = call.Account.Cards;
        foreach ((int id, MatchStatistics done) in players)
            if (cards.TryGetValue(id, out Card? card))
            {
                card.GoalsScored += done.GoalsScored;
                card.Assists += done.Assists;
                card.CleanSheets += done.CleanSheets > 0 ? 1 : 0;
                card.ManOfTheMatch += done.ManOfTheMatch != 0 ? 1 : 0;
                card.LastMatchRating = done.Rating ?? card.LastMatchRating;
            }
        // It was for this match, and whoever has moved to the bench since would else keep the next one from being offered.
        foreach (int id in match.LineUp.Where(cards.ContainsKey))
            cards[id].PreMatchBoost = false;
        List<int> expired = [];
        foreach (int id in match.LineUp.Take(Starters).Where(cards.ContainsKey))
        {
            Card card = cards[id];
            card.GamesPlayed++;
            foreach (TrainedAbility ability in card.TrainedAbilities.Where(ability => ability.Duration > 0))
                ability.Duration--;
            if (call.World.Footballer(id)!.CardType.IsShiny() && --card.Duration <= 0)
                expired.Add(id);
        }
        Squad.Remove(call.Account, expired);
        return expired;
    }
}
