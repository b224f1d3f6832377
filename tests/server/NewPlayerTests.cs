using Newtonsoft.Json.Linq;

namespace Server.Tests;

public class NewPlayerTests
{
    [Fact]
    public void ANewPlayerFoundsAClubPlaysAMatchAndFindsItAllAfterARestart()
    {
        using var server = new RunningServer();
        var player = new Player(server.Address);
        JObject download = player.Do("RetrieveUserData");
        Assert.True((bool)download["success"]!);

        player.Do("InitialiseUserZavo", new { clubName = "Harbour Lights", stadiumName = "Harbour Lights", badgeID = 3, kitID = 57, bannerID = 43 });
        player.Do("UpdateGameStageClient", new { stageNumber = 0, subStageNumber = 2, stageObject = (string?)null });
        long cashBefore = player.Cash;
        JObject result = player.PlayMatch(scored: 2, conceded: 1);
        var rewards = (JObject)result["resultData"]!["homeRewards"]!;
        server.Restart();

        JObject account = new Player(server.Address, player.Login).Account;
        Assert.Equal("Harbour Lights", account["Zavo_Club"]!["Name"]);
        Assert.Equal("1D4ED8", account["Zavo_Club"]!["Kit"]!["HomePrimaryColour"]);
        Assert.Equal(2, account["GameStage"]!["StateStep"]);
        Assert.Equal(cashBefore + (long)rewards["cashAmount"]!, account["Zavo_Cash"]);
        Assert.Equal(1, account["Zavo_Packs"]![(string)rewards["matchReward"]!["packData"]!["PackID"]!]);
        Assert.Equal(3, account["Zavo_Division"]!["TotalPoints"]);
    }
}
