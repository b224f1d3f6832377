using System.Net;
using Newtonsoft.Json;
using Newtonsoft.Json.Linq;

namespace Server.Tests;

public class SeasonTests
{
    [Fact]
    public void Ten_wins_make_a_champion_who_goes_up_and_opens_a_pack()
    {
        using var server = new RunningServer();
        Player player = server.NewPlayer();
        long credits = (long)player.Account["Credits"]!;
        for (int match = 1; match < 10; match++)
            Assert.Null(player.PlayMatch(1, 0)["resultData"]!["homeRewards"]!["divisionUpdate"]);
        long cash = (long)player.Account["Zavo_Cash"]!;
        JToken rewards = player.PlayMatch(1, 0)["resultData"]!["homeRewards"]!, update = rewards["divisionUpdate"]!;

        Assert.Equal(3, update["promoType"]);
        Assert.Equal(cash + (long)rewards["cashAmount"]! + 5_000, player.Account["Zavo_Cash"]);
        JObject ready = player.Do("ZavoGetMatchReadyData", new { callLoc = 0 });
        Assert.Equal(1, ready["updateMatchedRelatedData"]!["updateDivision"]!["DivisionID"]);
        Assert.Equal(1, ready["updateMatchedRelatedData"]!["updatedDivisionData"]!["0"]!["Champions"]);
        JObject pack = player.Do("PacksAPI", new { method = "OPEN_PACK", packID = update["reward"] });
        Assert.Equal(0, pack["updatedData"]!["Zavo_Packs"]![(string)update["reward"]!]);
        Assert.NotEmpty(pack["addedItems"]!["playerRecievedAmount"]!);
        Assert.Equal(credits, player.Account["Credits"]);
    }

    [Fact]
    public void A_minor_season_is_recapped_rewarded_and_starts_anew()
    {
        using var server = new RunningServer();
        server.Clock.Pass(TimeSpan.FromDays(28));
        Player player = PlayAndEndSeason(server, wins: 5);

        JObject download = player.Do("RetrieveUserData");
        JToken account = download["userdata"]!, recap = download["seasonResetData"]!["endSeasonData"]!;
        Assert.Equal([5, 4], [(int)recap["Stats"]!["Wins"]!, (int)recap["BattlePassLevel"]!]);
        Assert.Equal(11, account["GameStage"]!["State"]);
        Assert.Equal([0, 1], [(int)account["SeasonalData"]!["Wins"]!, (int)account["Zavo_BattlePass"]!["Level"]!]);
        player.Do("PacksAPI", new { method = "OPEN_PACK", packID = recap["Reward"] });
        Assert.Equal(HttpStatusCode.OK, player.Status);
    }

    [Fact]
    public void What_was_left_unclaimed_comes_with_the_new_season_and_is_named()
    {
        using var server = new RunningServer();
        server.Clock.Pass(TimeSpan.FromDays(28));
        Player player = server.NewPlayer();
        player.Do("UpdateGameStageClient", new { stageNumber = 1, subStageNumber = 0 });
        server.Change(account =>
        {
            account.SeasonPass = new SeasonPassRecord
            {
                Level = 9, XP = 200_000, IsPremium = true, ClaimedFree = [1], ClaimedPrem = [2, 8],
            };
            account.ObjectivesSeasonal.Find(objective => objective.ID == 103)!.Reach(60);
        });
        (long cash, long credits) = ((long)player.Account["Zavo_Cash"]!, (long)player.Account["Credits"]!);
        int[] cards = player.Cards;
        server.Clock.Pass(TimeSpan.FromDays(28));

        JObject account = server.Return(player).Account;
        JToken recap = account["GameStage"]!["Data"]!["endSeasonData"]!;
        Assert.Equal((cash + 3_600, credits + 75), ((long)account["Zavo_Cash"]!, (long)account["Credits"]!));
        Assert.Equal((1, 2), ((int)account["Zavo_Packs"]!["Bronze#Match#1"]!, (int)account["Zavo_Packs"]!["Silver#Match#2"]!));
        Assert.Equal(
            [
                """{"itemID":1,"PremiumCurrencyAmount":75,"number":2}""",
                """{"itemID":2,"PackType":1,"PackID":"Bronze","number":1}""",
                """{"itemID":0,"FreeCurrencyAmount":3600,"number":1}""",
                """{"itemID":2,"PackType":2,"PackID":"Silver","number":2}""",
            ],
            recap["Unclaimed"]!.SkipLast(1).Select(reward => reward.ToString(Formatting.None)));
        int newcomer = (int)recap["Unclaimed"]!.Last!["PlayerID"]!;
        Assert.Contains($"{newcomer}", ((JObject)account["Zavo_Players"]!).Properties().Select(card => card.Name));
        Assert.Equal(1, (int)account["Zavo_BattlePass"]!["Level"]!);
    }

    [Fact]
    public void For_a_kit_of_the_pass_that_the_club_has_comes_its_price()
    {
        using var server = new RunningServer();
        server.Clock.Pass(TimeSpan.FromDays(28));
        Player player = server.NewPlayer();
        player.Do("UpdateGameStageClient", new { stageNumber = 1, subStageNumber = 0 });
        server.Change(static account =>
        {
            int[] levels = [.. Enumerable.Range(1, 44)];
            account.Kits.AddRange([8, 16, 24]);
            account.SeasonPass = new SeasonPassRecord
            {
                Level = 44, XP = 1_700_000, IsPremium = true,
                ClaimedFree = [.. levels], ClaimedPrem = [.. levels.Except([12, 28, 44])],
            };
        });
        JToken shown = player.Do("RetrieveUserData")["BattlePassRewards"]!;
        Assert.Equal(7_500, shown[12]!["PremiumReward"]!["FreeCurrencyAmount"]);
        Assert.Equal(90, shown[44]!["PremiumReward"]!["PremiumCurrencyAmount"]);
        var claim = new { method = "SEASONPASS", level = 12, claimPremium = true, claimOverflow = false };
        JToken added = player.Do("ClaimReward", claim)["addedItems"]!;
        Assert.Equal((7_500, 0), ((int)added["FreeCurrency"]!, added["Cosmetics_Kits"]!.Count()));

        (long cash, long credits) = ((long)player.Account["Zavo_Cash"]!, (long)player.Account["Credits"]!);
        server.Clock.Pass(TimeSpan.FromDays(28));
        JObject account = server.Return(player).Account;
        Assert.Equal((cash + 7_500, credits + 90), ((long)account["Zavo_Cash"]!, (long)account["Credits"]!));
        Assert.Equal(
            [
                """{"itemID":0,"FreeCurrencyAmount":7500,"number":1}""",
                """{"itemID":1,"PremiumCurrencyAmount":90,"number":1}""",
            ],
            account["GameStage"]!["Data"]!["endSeasonData"]!["Unclaimed"]!.Select(static one => one.ToString(Formatting.None)));
    }

    [Fact]
    public void The_major_seasons_recap_counts_all_of_it_and_one_without_a_match_has_none()
    {
        using var server = new RunningServer();
        Player player = PlayAndEndSeason(server, wins: 2);
        player.Do("UpdateGameStageClient", new { stageNumber = 1, subStageNumber = 0 });
        server.Change(account => (account.EndOfSeason, account.GameStage.State) = (null, GameStage.Idle));
        for (int season = 0; season < 2; season++)
        {
            player.PlayMatch(1, 0);
            server.Clock.Pass(TimeSpan.FromDays(28));
            player = server.Return(player);
            player.Do("RetrieveUserData");
            player.Do("UpdateGameStageClient", new { stageNumber = 1, subStageNumber = 0 });
        }
        server.Clock.Pass(TimeSpan.FromDays(28));
        player = server.Return(player);
        JObject download = player.Do("RetrieveUserData");
        Assert.Equal((2, 2), ((int)download["userdata"]!["GameStage"]!["State"]!,
            (int)download["seasonResetData"]!["endSeasonData"]!["Stats"]!["Wins"]!));

        player.Do("UpdateGameStageClient", new { stageNumber = 1, subStageNumber = 0 });
        server.Change(account => (account.EndOfSeason, account.ClubValue) = (null, 0));
        server.Clock.Pass(TimeSpan.FromDays(28));
        Assert.Equal(1, (int)server.Return(player).Account["GameStage"]!["State"]!);
    }

    [Theory]
    [InlineData(5, 2, 1, 10, 2, 216)]
    [InlineData(5, 2, 1, 9, 2, 16)]
    [InlineData(0, 0, 0, 10, 2, 0)]
    public void Titles_of_the_top_division_count_for_who_has_been_in_all(
        int wins, int draws, int losses, int divisions, int titles, int score)
    {
        using var server = new RunningServer();
        Player player = server.NewPlayer();
        server.Change(account =>
        {
            account.Season = new SeasonResults { Wins = wins, Draws = draws, Losses = losses };
            for (int division = 0; division < divisions; division++)
                account.DivisionHistory[division] = new DivisionHistory { Champions = titles };
        });
        JToken board = player.Do("GetLeaderboard")["data"]!;
        Assert.Equal(score, board["ownScore"]);
        Assert.Equal(score,
            board["leaderboard"]!.Where(entry => (string?)entry["Uid"] == player.User).Sum(own => (int)own["Score"]!));
    }

    [Fact]
    public void A_major_seasons_reward_can_be_raised_for_credits_and_is_opened_once()
    {
        using var server = new RunningServer();
        Player player = PlayAndEndSeason(server, wins: 3);
        Assert.Equal((2, "Bronze"),
            ((int)player.Account["GameStage"]!["State"]!, (string?)player.Account["End_of_Season"]!["packAchieved"]));

        server.Change(account => (account.ClubValue, account.Credits) = (3_000, 49));
        ExpectRefusal("PurchaseNextEOSPack", new { packID = "Silver" });
        server.Change(account => account.Credits = 100_000);
        JToken raised = player.Do("PurchaseNextEOSPack", new { packID = "Silver" })["data"]!;
        Assert.Equal(99_950, raised["updatedCurrency"]!["Credits"]);

        int[] offered =
            [.. raised["updatedEndOfSeason"]!["PlayerPicks"]![0]!["PlayerData"]!.Select(man => (int)man["PlayerID"]!)];
        ExpectRefusal("OpenEOSRewardPack");
        ExpectRefusal("AddPlayerPick", new { pickIndex = 0, playerID = player.Cards[0] });
        player.Do("AddPlayerPick", new { pickIndex = 0, playerID = offered[1] });
        ExpectRefusal("AddPlayerPick", new { pickIndex = 0, playerID = offered[2] });
        ExpectRefusal("PurchaseNextEOSPack", new { packID = "Gold" });

        JToken opened = player.Do("OpenEOSRewardPack")["data"]!;
        Assert.Contains(offered[1], player.Cards);
        JToken recap = opened["seasonResetData"]!["endSeasonData"]!;
        Assert.Equal(15_000, recap["RewardedCash"]);
        Assert.Contains(offered[1], recap["Newcomers"]!.Values<int>());
        Assert.Equal(opened["updatedUserData"]!["Zavo_Cash"], player.Account["Zavo_Cash"]);
        Assert.InRange((long)player.Account["Club_Value"]!, 0, 3_999);
        ExpectRefusal("OpenEOSRewardPack");

        void ExpectRefusal(string path, object? fields = null)
        {
            player.Do(path, fields);
            Assert.Equal(HttpStatusCode.Conflict, player.Status);
        }
    }

    [Fact]
    public void Who_stays_over_the_seasons_end_pays_and_plays_for_the_new_one()
    {
        using var server = new RunningServer();
        server.Clock.Pass(TimeSpan.FromDays(28));
        Player player = PlayAndEndSeason(server, wins: 2);
        server.Change(account => account.Credits = 400);

        player.Do("ZavoBuyNonIapItems", new { productID = 1101, purchaseType = 0 });
        player.PlayMatch(1, 0);
        player.Do("UpdateGameStageClient", new { stageNumber = 1, subStageNumber = 0 });

        Assert.Equal((1, 11), ((int)player.Account["SeasonalData"]!["Wins"]!, (int)player.Account["GameStage"]!["State"]!));
        server.Change(account => Assert.True(account.SeasonPass.IsPremium));
    }

    [Fact]
    public void Each_place_of_an_ended_season_is_paid_once()
    {
        using var server = new RunningServer();
        Player[] players = [server.NewPlayer(), server.NewPlayer()];
        for (int match = 0; match < 120; match++)
            players[match % 2].PlayMatch(1, 0);
        server.Clock.Pass(TimeSpan.FromDays(28));
        int[] places =
            [.. players.Select(player => (int)server.Return(player).Account["PreviousLeaderboardResults"]!["Position"]!)];
        Assert.Equal(places[0] + 1, places[1]);

        Player winner = server.Return(players[0]);
        winner.Do("ClaimReward", new { method = "LEADERBOARD" });
        Assert.Equal(HttpStatusCode.OK, winner.Status);
        winner.Do("ClaimReward", new { method = "LEADERBOARD" });
        Assert.Equal(HttpStatusCode.Conflict, winner.Status);
    }

    [Fact]
    public void A_clock_that_was_once_a_year_ahead_blocks_nothing()
    {
        using var server = new RunningServer();
        Player player = server.NewPlayer();
        JToken season = player.Account["SeasonNumber"]!;
        server.Change(account => account.Cash = 15_000);
        server.Clock.Pass(TimeSpan.FromDays(365));
        Player early = server.Return(player);
        early.Do("PacksAPI", new { method = "GIVE_FREE_PACK" });
        early.Do("FacilitiesAPI", new { method = "UPGRADE_FACILITY", paymenttype = 1, upgradelevel = 3 });
        server.Change(account => account.Training.TrainingSlots[0] = new TrainingSlot
        {
            PlayerID = account.LineUp[1], AbilityID = 4, DrillCompleteTime = account.Stadium.BuildTime,
        });
        server.Clock.Pass(TimeSpan.FromDays(-365));
        Assert.Equal(season, server.Return(player).Account["SeasonNumber"]);

        server.Clock.Pass(TimeSpan.FromDays(1));
        Player now = server.Return(player);
        Assert.NotNull(now.Do("PacksAPI", new { method = "GIVE_FREE_PACK" })["addedItems"]);
        now.Do("FacilitiesAPI", new { method = "COMPLETE_FACILITY", payToFinish = false });
        Assert.Equal(HttpStatusCode.OK, now.Status);
        now.Do("FacilitiesAPI", new { method = "COMPLETE_TRAINING", payToFinish = false, trainingSlotId = 0 });
        Assert.Equal(HttpStatusCode.OK, now.Status);
    }

    [Fact]
    public void A_clock_that_once_began_years_ago_ends_no_season()
    {
        using var server = new RunningServer();
        server.Clock.Pass(TimeSpan.FromDays(28));
        Player player = server.NewPlayer();
        server.Change(account => account.Credits = 400);
        player.Do("ZavoBuyNonIapItems", new { productID = 1101, purchaseType = 0 });
        player.PlayMatch(1, 0);
        JToken before = server.Return(player).Account;

        server.Clock.Pass(TimeSpan.FromDays(-20 * 365));
        server.Return(player).Do("RetrieveUserData");
        server.Clock.Pass(TimeSpan.FromDays(20 * 365));
        JToken after = server.Return(player).Account;
        foreach (string kept in (string[])["Zavo_BattlePass", "SeasonalData", "GameStage", "DailyLogin"])
            Assert.Equal(before[kept]!, after[kept]!);
    }

    [Fact]
    public void Only_a_later_day_counts_as_a_login()
    {
        using var server = new RunningServer();
        Player player = server.NewPlayer();
        foreach (int days in (int[])[0, 1, -1, 1, -1, 1])
        {
            server.Clock.Pass(TimeSpan.FromDays(days));
            server.Return(player).Do("RetrieveUserData");
        }
        server.Change(account => Assert.Equal(2, account.DailyLogin.LoggedInDays));
    }

    private static Player PlayAndEndSeason(RunningServer server, int wins)
    {
        Player player = server.NewPlayer();
        player.Do("UpdateGameStageClient", new { stageNumber = 1, subStageNumber = 0 });
        for (int match = 0; match < wins; match++)
            player.PlayMatch(1, 0);
        server.Clock.Pass(TimeSpan.FromDays(28));
        return server.Return(player);
    }
}
