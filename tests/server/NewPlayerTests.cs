using Newtonsoft.Json.Linq;

namespace Server.Tests;

public class NewPlayerTests
{
    [Fact]
    public void A_new_player_founds_a_club_wins_a_match_and_finds_it_all_after_a_restart()
    {
        using var server = new RunningServer();
        Player player = server.NewPlayer();
        Assert.Equal(0, player.Account["GameStage"]!["State"]);
        player.Do("InitialiseUserZavo", new
        {
            clubName = " Harbour Lights ", stadiumName = "Harbour Lights", badgeID = 3, kitID = 57, bannerID = 43,
        });
        server.Change(account => Assert.Equal(account.ClubLevel, account.Stadium.Level));
        player.Do("UpdateGameStageClient", new { stageNumber = 0, subStageNumber = 2, stageObject = "{\"seen\": 3}" });
        long cashBefore = (long)player.Account["Zavo_Cash"]!;

        JObject match = player.BeginMatch();
        Assert.Equal("Harbour Lights", match["homeData"]!["Name"]);
        Assert.Equal("Harbour Lights", match["homeData"]!["Stadium"]!["Name"]);
        Assert.All([match["homeData"]!, match["awayData"]!], team =>
        {
            int[] cards = [.. team["Tactics"]!["Lineup"]!.Select(card => (int)card["PlayerID"]!)];
            Assert.Equal(16, cards.Length);
            Assert.Equal(cards, team["PlayerData"]!.Select(footballer => (int)footballer["PlayerID"]!));
        });
        JToken rewards = player.EndMatch(scored: 2, conceded: 1)["resultData"]!["homeRewards"]!;
        server.Restart();

        JObject account = server.Return(player).Account;
        Assert.Equal("Harbour Lights", account["Zavo_Club"]!["Name"]);
        Assert.Equal("1D4ED8", account["Zavo_Club"]!["Kit"]!["HomePrimaryColour"]);
        Assert.Equal([2, 3], [(int)account["GameStage"]!["StateStep"]!, (int)account["GameStage"]!["Data"]!["seen"]!]);
        Assert.Equal(cashBefore + 2500, account["Zavo_Cash"]);
        Assert.Equal(2500, rewards["cashAmount"]);
        Assert.Equal(1, account["Zavo_Packs"]![(string)rewards["matchReward"]!["packData"]!["PackID"]!]);
        Assert.Equal(3, account["Zavo_Division"]!["TotalPoints"]);
    }
}
