using Newtonsoft.Json.Linq;
using Platform;
using static Zavo.BattlePassConstants;

namespace Zavo.Tests;

/// <summary>What the calls do to the account, with the game's own server at the other end.</summary>
public sealed class CallTests : PlayingTest
{
    private readonly List<string> asked = [];

    private readonly Dictionary<string, object?> home = new() { ["goals"] = 2, ["players"] = new { } };
    private readonly Dictionary<string, object?> away = new() { ["goals"] = 1 };

    private sealed class Done : EventBase;

    public CallTests() => ZavoController.Instance.Events.AddListener<Done>(_ => asked.Add("done"));

    private static ResultData LastResult => ZavoController.Instance.PostMatchController!.PostMatchRewards.ResultRewards!;

    private static string Token => MatchKey.SignToken(SignInService.Instance.CurrentUser!.UserId, awayUID: null);

    [Fact]
    public void A_club_is_founded_and_still_there_after_a_restart()
    {
        Account.Club.Name = "Harrow Vale";
        Account.Stadium.Name = "Mill Lane";
        Account.Club.BadgeID = User.Cosmetics_Badges[1];
        Do(new CreateClub(isOver18: true, gdprAccepted: true, () => asked.Add("founded")));
        Do(new SaveGameStateClient(13, 2, new { Seen = true }, saved => asked.Add($"stage {saved}")));
        Assert.Equal(["founded", "stage True"], asked);

        int badge = Account.Club.BadgeID;
        Account.Club.Name = "";
        Restart();
        Assert.Equal(("Harrow Vale", "Mill Lane", badge), (Account.Club.Name, Account.Stadium.Name, Account.Club.BadgeID));
        Assert.Equal((13, 2, true),
            (Account.GameStage!.State, Account.GameStage.StateStep, (bool)((JObject)Account.GameStage.Data!)["Seen"]!));
    }

    /// <summary>It began at the same moment in a new folder, and has not seen this one's login.</summary>
    [Fact]
    public void A_founded_club_comes_back_although_a_second_window_wrote_over_its_login()
    {
        string file = Path.Combine(server.Folder, "logins.json");
        Logins.Open(file);
        Restart();
        string login = Logins.For(server.Address)[0];
        File.WriteAllText(file, $$"""{"{{server.Address}}": ["other"]}""");
        Account.Club.Name = Account.Stadium.Name = "Harrow Vale";
        Do(new CreateClub(isOver18: true, gdprAccepted: true, null));
        Logins.Open(file);
        Assert.Equal([login, "other"], Logins.For(server.Address));
    }

    [Fact]
    public void Sold_players_leave_for_cash()
    {
        int sold = Account.GetNoneLineupPlayers()[0].PlayerID;
        long cash = Account.ZavoCash;
        Do(new SellPlayers([sold], new Done()));
        Assert.False(Account.HasPlayer(sold));
        Assert.True(Account.ZavoCash > cash);
        Assert.Equal(["done"], asked);
        Assert.Throws<ServerCallException>(() => Do(new SellPlayers([sold], null)));
    }

    [Fact]
    public void What_the_server_refuses_is_told_and_nothing_changes()
    {
        int[] all = [.. Account.Players.Keys];
        Do(new SellPlayers(all, new Done()));
        Assert.Equal(all, Account.Players.Keys);
        Assert.Empty(asked);
        Assert.Equal(Translation.GetServerText("Your squad needs 16 players and a goalkeeper."),
            UIController.Instance.OverlayCanvas.Find<Text>("Toast/Text")!.Value);
    }

    [Fact]
    public void The_free_pack_and_the_daily_reward_are_given_once()
    {
        int before = Account.Players.Count;
        Do(new OpenFreePack());
        Assert.True(Account.Players.Count > before);
        Assert.Throws<ServerCallException>(() => Do(new OpenFreePack()));

        long next = Account.FreePackNextAvailable;
        Account.FreePackNextAvailable = 0;
        Do(new OpenFreePack());
        Assert.Equal(next, Account.FreePackNextAvailable);

        Do(new ClaimDailyLoginReward(1, null, 0, BattlePassRewardType.FreeCurrency));
        Assert.Equal([1], Account.DailyLogin.ClaimedDayRewards);
        long cash = Account.ZavoCash;
        Do(new ClaimDailyLoginReward(1, null, 0, BattlePassRewardType.FreeCurrency));
        Assert.Equal(cash, Account.ZavoCash);
    }

    [Fact]
    public void A_player_on_offer_is_bought_and_the_others_keep_the_names_of_a_data_pack()
    {
        SpotlightPlayer offer = Account.SpotlightPlayer.Where(static offer => offer.Cost > 0).MinBy(static offer => offer.Cost)!;
        Assert.Equal(Account.SpotlightPlayer.OrderByDescending(static player => player.PlayerData!.AdjustedRating),
            Account.SpotlightPlayer);
        long credits = Account.ZavoCredits;
        Assert.True(offer.Cost <= credits, "the starter's credits buy the cheapest player");
        foreach (PlayerData player in StaticData.PlayerDataDict.Values)
            player.Surname = "Renamed";
        Do(new PurchaseSpotlightPlayers(offer.Cost, offer.PlayerID, isCashPlayer: false, null));
        Assert.All(Account.SpotlightPlayer, static other => Assert.Equal("Renamed", other.PlayerData!.Surname));
        Assert.True(Account.HasPlayer(offer.PlayerID));
        Assert.Equal(credits - offer.Cost, Account.ZavoCredits);
        Assert.Throws<ServerCallException>(() => Do(new PurchaseSpotlightPlayers(int.MaxValue, 1, isCashPlayer: false, null)));
    }

    [Fact]
    public void A_match_is_prepared_and_its_result_booked_once()
    {
        Do(new PrematchServerCall(Token, isBot: true, _ => asked.Add("ready")));
        Assert.Equal(["ready"], asked);
        TeamData[] sides = OfflineMatchLoader.instance.teamData;
        Assert.Equal((16, 16), (sides[0].PlayerData!.Length, sides[1].PlayerData!.Length));

        PlayerData best = Account.GetPlayerDataSortedFromLineup()[0];
        Do(new MatchEndServerCall(Token, best, home, away, seed: 7));
        ResultData first = LastResult;
        Do(new MatchEndServerCall(Token, best, home, away, seed: 7));
        Assert.Equal(best.PlayerID, first.momPlayerID);
        Assert.Equal((first.cashAmount, true), (LastResult.cashAmount, first != LastResult));

        Do(new GetMatchReadyData(() => asked.Add("up to date")));
        Assert.Equal(["ready", "up to date"], asked);
        Assert.Equal((1, 3), (Account.Club.TotalWins, Account.Division.TotalPoints));
        Assert.Single(Account.LastFixtures);

        var unknown = Do(new MatchEndServerCall(Token, best, home, away, seed: 8));
        Assert.True(unknown.failed);
    }
}
