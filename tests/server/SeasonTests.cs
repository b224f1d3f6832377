using System.Net;
using Newtonsoft.Json.Linq;

namespace Server.Tests;

public class SeasonTests
{
    [Fact]
    public void TenWinsMakeAChampionWhoGoesUpAndOpensAPack()
    {
        using var server = new RunningServer();
        Player player = server.NewPlayer();
        long credits = (long)player.Account["Credits"]!;
        for (int match = 1; match < 10; match++)
            Assert.Equal(JTokenType.Null, player.PlayMatch(1, 0)["resultData"]!["homeRewards"]!["divisionUpdate"]!.Type);
        JToken update = player.PlayMatch(1, 0)["resultData"]!["homeRewards"]!["divisionUpdate"]!;

        Assert.Equal(3, update["promoType"]);
        JObject ready = player.Do("ZavoGetMatchReadyData", new { callLoc = 0 });
        Assert.Equal(1, ready["updateMatchedRelatedData"]!["updateDivision"]!["DivisionID"]);
        Assert.Equal(1, ready["updateMatchedRelatedData"]!["updatedDivisionData"]!["0"]!["Champions"]);
        JObject pack = player.Do("PacksAPI", new { method = "OPEN_PACK", packID = update["reward"] });
        Assert.Equal(0, pack["updatedData"]!["Zavo_Packs"]![(string)update["reward"]!]);
        Assert.NotEmpty(pack["addedItems"]!["playerRecievedAmount"]!);
        Assert.Equal(credits, player.Account["Credits"]);
    }

    [Fact]
    public void AnEndedSeasonIsRecappedRewardedAndStartsAnew()
    {
        using var server = new RunningServer();
        Player player = server.NewPlayer();
        player.Do("UpdateGameStageClient", new { stageNumber = 1, subStageNumber = 0 });
        for (int match = 0; match < 60; match++)
            player.PlayMatch(5, 0);
        int level = (int)player.Account["Zavo_BattlePass"]!["Level"]!;
        Assert.True(level > 5);

        server.Clock.Pass(TimeSpan.FromDays(28));
        player = server.Return(player);
        JObject download = player.Do("RetrieveUserData");
        JToken account = download["userdata"]!, recap = download["seasonResetData"]!["endSeasonData"]!;
        Assert.Equal([60, level], [(int)recap["Stats"]!["Wins"]!, (int)recap["BattlePassLevel"]!]);
        Assert.Equal(11, account["GameStage"]!["State"]);
        Assert.Equal([0, 1], [(int)account["SeasonalData"]!["Wins"]!, (int)account["Zavo_BattlePass"]!["Level"]!]);
        player.Do("PacksAPI", new { method = "OPEN_PACK", packID = recap["Reward"] });
        Assert.Equal(HttpStatusCode.OK, player.Status);
        player.Do("ClaimReward", new { method = "LEADERBOARD" });
        Assert.Equal(HttpStatusCode.OK, player.Status);
        Assert.True((bool)player.Account["PreviousLeaderboardResults"]!["Claimed"]!);
    }
}
