using Newtonsoft.Json.Linq;

namespace Server.Tests;

/// <summary>
/// A player claims all that waits for him, while the server's process is ended by force. What wasn't answered is asked for again,
/// and each reward must be there once.
/// </summary>
public sealed class KilledClaimsTests : IDisposable
{
    private const int Seasons = 8, MostMilliseconds = 30, GoalsObjective = 103;

    private static readonly (string Path, object Fields)[] claims =
    [
        ("ClaimReward", new { method = "DAILYLOGIN", day = 1 }), ("ClaimReward", new { method = "LEADERBOARD" }),
        ("ClaimReward", new { method = "SEASONPASS", level = 1, claimPremium = false }),
        ("ClaimReward", new { method = "SEASONPASS", claimOverflow = true }),
        ("ClaimReward", new { method = "REWARDLADDER", rewardIndex = 0 }),
        ("ClaimCompletedObjective", new { objectiveId = GoalsObjective, objectiveCategory = 1 }),
        ("PacksAPI", new { method = "OPEN_PACK", packID = "Gold#Match#3" }),
    ];

    private readonly ServerProcess server = new();
    private Player player;

    public KilledClaimsTests()
    {
        player = new Player(server.Start());
        // Only now the objectives are there.
        _ = player.Account;
    }

    [Fact]
    [Trait("Category", "Slow")]
    public void Each_reward_comes_once()
    {
        for (int season = 0; season < Seasons; season++)
        {
            server.End();
            (long cash, long credits, int cards) = LetEverythingWait();
            player = new Player(server.Start(), player.Login);
            using var killer = new Timer(_ => server.Kill(), null, Random.Shared.Next(MostMilliseconds), Timeout.Infinite);
            foreach (((string path, object fields), int i) in claims.Select((claim, i) => (claim, i)))
            {
                JObject reply = Ask(path, fields, $"{season} {i}");
                Assert.True((bool)reply["success"]!, $"{path} {fields}: {reply["error"]}");
                cash += (long)reply["addedItems"]!["FreeCurrency"]!;
                credits += (long)reply["addedItems"]!["PremiumCurrency"]!;
                cards += ((JObject)reply["newPlayerData"]!).Count;
                Assert.False((bool)Ask(path, fields, $"{season} {i} again")["success"]!, $"{path} {fields} came twice");
            }
            JToken account = Ask("RetrieveUserData", null, "")["userdata"]!;
            Assert.Equal((cash, credits, cards),
                ((long)account["Zavo_Cash"]!, (long)account["Credits"]!, account["Zavo_Players"]!.Count()));
        }
    }

    public void Dispose() => server.Dispose();

    private JObject Ask(string path, object? fields, string key)
    {
        try
        {
            return player.Do(path, fields, key);
        }
        catch (HttpRequestException)
        {
            server.WaitForExit();
            player = new Player(server.Start(), player.Login);
            return player.Do(path, fields, key);
        }
    }

    private (long Cash, long Credits, int Cards) LetEverythingWait()
    {
        using var store = new Store(server.Folder);
        string user = store.Users().Single();
        (Account account, Ledger ledger) = store.Read(user)!.Value;
        account.DailyLogin = new DailyLogin { LoggedInDays = 1 };
        account.LeaderboardResult = new LeaderboardResult { Position = 1 };
        account.SeasonPass = new SeasonPassRecord { Level = 50, XP = 2_050_000, IsPremium = true };
        account.RewardLadderIndex = -1;
        account.Packs = new Dictionary<string, int> { ["Gold#Match#3"] = 1 };
        Objective goals = account.ObjectivesSeasonal.Single(static objective => objective.ID == GoalsObjective);
        goals.IsClaimed = false;
        goals.Reach(99);
        store.Save(user, account, ledger);
        return (account.Cash, account.Credits, account.Cards.Count);
    }
}
