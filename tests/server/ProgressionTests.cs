using System.Net;
using Newtonsoft.Json.Linq;

namespace Server.Tests;

public class ProgressionTests
{
    [Theory]
    [InlineData(1, "ClaimReward", 2, 100, false)]
    [InlineData(1, "ZavoBuyNonIapItems", 2, 100, true)]
    [InlineData(1, "ZavoBuyNonIapItems", 2, 39, false)]
    [InlineData(0, "ZavoBuyNonIapItems", 2, 100, false)]
    [InlineData(2, "ZavoBuyNonIapItems", 2, 100, false)]
    public void ALadderStepWithAPriceIsOnlyBoughtAndOnlyInItsTurn(int lastTaken, string path, int step, int credits, bool isTaken)
    {
        using var server = new RunningServer();
        Player player = server.NewPlayer();
        server.Change(account => (account.RewardLadderIndex, account.Credits) = (lastTaken, credits));

        JObject fields = JObject.FromObject(path == "ClaimReward"
            ? new { method = "REWARDLADDER", rewardIndex = step }
            : (object)new { productID = RewardLadder.ProductID(step), purchaseType = 0 });
        player.Do(path, fields);

        JObject account = player.Account;
        Assert.Equal(isTaken ? (step, credits - 40) : (lastTaken, credits),
            ((int)account["RewardLadderIndex"]!, (int)account["Credits"]!));
    }

    [Fact]
    public void WhoSellsAPlayerHearsAtOnceHowThatHelps()
    {
        using var server = new RunningServer();
        Player player = server.NewPlayer();
        server.Change(static account => account.ObjectivesDaily =
            [new Objective { ID = 900, Category = ObjectiveKind.Daily, Type = ObjectiveTask.Sell, Value = [2, 0, 0] }]);

        JObject sold = player.Do("SellPlayersZavo", new { playerData = player.Cards.TakeLast(1) });

        Assert.Equal(1, (int)sold["objectiveNews"]!["updatedDailyObjectiveData"]!.Single()["ProgressValue"]!);
        // Once is enough.
        Assert.Null(player.Do("SellPlayersZavo", new { playerData = new int[0] })["objectiveNews"]);
    }

    [Theory]
    [InlineData(true, 2_049_999, 0)]
    [InlineData(true, 2_050_000, 1)]
    [InlineData(true, 2_100_000, 2)]
    [InlineData(false, 2_100_000, 0)]
    public void TheGoldPassPaysABonusForEachFullBucket(bool isPremium, long xp, int bonuses)
    {
        using var server = new RunningServer();
        Player player = server.NewPlayer();
        server.Change(account => account.SeasonPass = new SeasonPassRecord { Level = 50, XP = xp, IsPremium = isPremium });

        Assert.Equal(bonuses, Enumerable.Range(0, 3).Count(_ =>
        {
            player.Do("ClaimReward", new { method = "SEASONPASS", level = 50, claimPremium = true, claimOverflow = true });
            return player.Status == HttpStatusCode.OK;
        }));
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void OnlyADeveloperEndsASeasonOrRaisesTheClubAtWill(bool isDeveloper)
    {
        using var server = new RunningServer(Announcements.None, hasDeveloper: true);
        Player player = server.NewPlayer();
        server.Running.KeepOwnGuest(isDeveloper ? player.User : server.NewPlayer().User);

        player.Do("DevModifyUserAccount", new { clubLevel = 7 });
        player.Do("SeasonResetNuvraTempTest");

        JObject account = player.Account;
        Assert.Equal((isDeveloper ? 7 : 2, isDeveloper), ((int)account["FacilityLevel"]!, account["End_of_Season"] is JObject));
        Assert.Equal(isDeveloper ? 7 : 2, account["Zavo_Training"]!["TrainingSlots"]!.Count());
    }

    [Fact]
    public void OnlyObjectivesThatMovedAreReportedAndThoseOfAMatchAsOftenAsAsked()
    {
        using var server = new RunningServer();
        Player player = server.NewPlayer();
        player.PlayMatch(0, 1);

        for (int time = 0; time < 2; time++)
        {
            JToken news = player.Do("ZavoGetMatchReadyData")["updateMatchedRelatedData"]!;
            Assert.Equal([101], news["updatedSeasonObjectiveData"]!.Select(objective => (int)objective["ID"]!));
        }
    }

    [Fact]
    public void RewardsThatWereNeverFetchedOutliveTheNextSeasons()
    {
        using var server = new RunningServer();
        Player player = server.NewPlayer();
        server.Change(account => (account.Season.Wins, account.Credits) = (500, 0));
        server.Clock.Pass(TimeSpan.FromDays(28));
        player = server.Return(player);

        // A new player is still being shown around when the season ends.
        Assert.Equal(0, player.Account["GameStage"]!["State"]);
        player.Do("UpdateGameStageClient", new { stageNumber = 1, subStageNumber = 0 });
        Assert.Equal(2, player.Account["GameStage"]!["State"]);

        server.Change(account => account.Season.Wins = 500);
        server.Clock.Pass(TimeSpan.FromDays(28));
        JObject later = server.Return(player).Account;
        Assert.Equal((2, 300), ((int)later["GameStage"]!["State"]!, (int)later["Credits"]!));
        Assert.False((bool)later["PreviousLeaderboardResults"]!["Claimed"]!);
    }

    [Fact]
    public void AnOpenGroupIsSharedByThoseWhoJoinAndLedByNoneOfThem()
    {
        using var server = new RunningServer();
        (Player first, Player second) = (server.NewPlayer(), server.NewPlayer());
        first.Do("GroupAPI", new { method = "JOIN", groupId = "sunday" });
        JToken members =
            second.Do("GroupAPI", new { method = "JOIN", groupId = "SUNDAY" })["data"]!["Group"]!["Group"]!["Users"]!;
        Assert.Equal([first.User, second.User], members.TakeLast(2).Select(member => (string?)member["UID"]));

        first.Do("GroupAPI", new { method = "REMOVE", memberUID = second.User });
        Assert.Equal(HttpStatusCode.Conflict, first.Status);
    }
}
