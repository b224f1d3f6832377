using Newtonsoft.Json.Linq;
using static Zavo.CardConstants;

namespace Zavo.Tests;

/// <summary>What replies may and may not do to the account.</summary>
public sealed class ReplyRulesTests : MenusTest
{
    private static ZavoController Game => ZavoController.Instance;

    [Fact]
    public void Amounts_that_a_reply_does_not_name_stay()
    {
        (Account.ZavoCash, Account.ZavoCredits) = (700, 30);
        JObject reply = JObject.Parse("""
            {"success": true, "facilityUpgradeEndTime": 5000, "facilityUpgradeTargetLevel": 3, "updatedCurrency": {"Credits": 0}, "Zavo_Training": {}}
            """);
        Game.ConfigureServerResponse(new StartTrainingResponse(reply));
        Assert.Equal((700, 30), (Account.ZavoCash, Account.ZavoCredits));
        reply["updatedCurrency"]!["Cash"] = 0;
        Game.ConfigureServerResponse(new StartTrainingResponse(reply));
        Assert.Equal(0, Account.ZavoCash);
    }

    [Fact]
    public void A_refused_reply_is_not_applied()
    {
        Own(1);
        JObject reply =
            JObject.Parse("""{"success": false, "data": {"Zavo_Players": {"2": {"PlayerID": 2}}, "deletedPlayers": [1]}}""");
        Assert.Throws<ServerResponseException>(() => Game.ConfigureServerResponse(new PlayerExchangeServerResponse(reply)));
        reply["success"] = true;
        reply["data"]!["Zavo_Players"] = new JObject();
        Assert.Throws<ServerResponseException>(() => Game.ConfigureServerResponse(new PlayerExchangeServerResponse(reply)));
        Assert.True(Account.HasPlayer(1));
    }

    [Fact]
    public void An_exchanged_captain_leaves_his_place_and_his_armband()
    {
        foreach (int id in (int[])[1, 2, 3])
            Own(id, type: PlayerCardType.Silver).PlayerData.PlayerAttributes.Leadership = id;
        Account.Tactics.lineUp = [3, 1, 2, .. new int[13]];
        Account.Tactics.inst.captainid = 3;
        Know(9, type: PlayerCardType.Green);
        var exchange = new ExchangePlayers([3], null, shinyRequested: false);
        object received = exchange.ServerCallBack(JObject.Parse("""
            {"success": true, "data": {"Zavo_Players": {"9": {"PlayerID": 9}}, "deletedPlayers": [3], "completedChallenges": ["c"]}}
            """));
        Assert.Equal(9, ((Player)received).PlayerID);
        Assert.Equal([1, 2, 9], Account.Players.Keys);
        Assert.Equal((-1, 2), (Account.Tactics.lineUp[0], Account.Tactics.inst.captainid));
        Assert.Equal(["c"], Account.CompletedExchangeChallenges);
    }

    [Theory]
    [InlineData(5, 5)]
    [InlineData(2, 2)]
    [InlineData(3, 3)]
    public void Training_places_follow_the_level_that_a_developer_sets(int level, int places)
    {
        Account.ClubLevel = 3;
        Account.Training.TrainingSlots = [new(), new(), new()];
        new SetClubLevel(level, null).ServerCallBack(
            new JObject { ["updatedFacilityObj"] = new JObject(), ["updatedFacilityLevel"] = level }, "");
        Assert.Equal((level, places), (Account.ClubLevel, Account.Training.TrainingSlots.Count));
    }

    [Fact]
    public void What_can_not_be_paid_is_not_asked_for()
    {
        SetClock(0);
        Account.ZavoCredits = 9;
        ZavoMetaData.MetaData.FacilityCompleteCostPer30Mins = ZavoMetaData.MetaData.TrainingDrillCostPer30Mins = 5;
        (Account.Stadium.BuildTime, Account.Stadium.UpgradeTargetLevel) = (31 * 60_000, 2);
        Account.Training.TrainingSlots = [new() { DrillCompleteTime = 30 * 60_000 }];
        Assert.Throws<ServerCallException>(new CompleteFacilityLevelUpgrade(payToFinish: true, null).Validate);
        new CompleteTrainingDrill(0, payToFinish: true, null).Validate();
        Assert.Throws<ServerCallException>(new CompleteFacilityLevelUpgrade(payToFinish: false, null).Validate);
    }
}
