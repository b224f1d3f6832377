using Newtonsoft.Json.Linq;
using Platform;
using static Zavo.ZavoController;

namespace Zavo.Tests;

/// <summary>Building, training and groups, with the game's own server at the other end.</summary>
public sealed class ClubCallTests : PlayingTest
{
    private static string Toast => UIController.Instance.OverlayCanvas.Find<Text>("Toast/Text")!.Value;

    private static string Me => SignInService.Instance.CurrentUser!.UserId;

    [Fact]
    public void An_upgrade_that_is_waited_out_costs_only_its_cash()
    {
        Assert.Equal("User does not have enough cash for this purchase", Refusal(Upgrade(3)));
        Assert.Equal("User has not started a stadium upgrade yet", Refusal(new CompleteFacilityLevelUpgrade(false, null)));
        ComeBackWith(cash: 20_000, credits: 0);
        Assert.Equal("Invalid stadium upgrade level", Refusal(Upgrade(0)));
        Assert.Equal("Stadium already max level!", Refusal(Upgrade(21)));
        Assert.Equal("Trying to level up stadium to a level you are already or lesser", Refusal(Upgrade(2)));
        Assert.Equal("Incorrect purchase Type", Refusal(new StartFacilityLevelUpgrade(PurchaseTypeZavo.EntirelyFree, 3)));
        Do(Upgrade(4));
        Assert.Equal((20_000, false), (Account.ZavoCash, Account.Stadium.BuildStarted()));

        Do(Upgrade(3));
        Assert.Equal((5_000, 3), (Account.ZavoCash, Account.Stadium.UpgradeTargetLevel));
        Assert.Equal("Stadium upgrade already in progress", Refusal(Upgrade(3)));
        Assert.Equal("Stadium upgrade not finished yet", Refusal(new CompleteFacilityLevelUpgrade(false, null)));
        Scenes.FindFirst<Zavo.Toast>()?.HideToast();
        Assert.Equal("Insufficient funds", Refusal(new CompleteFacilityLevelUpgrade(true, null)));
        Assert.Equal(Translation.GetText("zavo-insufficient-funds"), Toast);

        server.Clock.Pass(TimeSpan.FromMinutes(60));
        Restart();
        (int Level, int Places) heard = default;
        Instance.Events.AddListener<StadiumUpgradeComplete>(
            _ => heard = (Account.ClubLevel, Account.Training.TrainingSlots.Count));
        Do(new CompleteFacilityLevelUpgrade(false, new StadiumUpgradeComplete(false, 3)));
        Assert.Equal((3, 3), heard);
        Assert.Equal((false, 16_000), (Account.Stadium.BuildStarted(), Account.Stadium.Capacity));
        Restart();
        Assert.Equal((3, 3, 5_000), (Account.ClubLevel, Account.Training.TrainingSlots.Count, Account.ZavoCash));
    }

    [Theory]
    [InlineData(1, 40)]
    [InlineData(31, 20)]
    [InlineData(61, 1)]
    public void Finishing_early_takes_the_price_that_the_game_names(int minutesWaited, int price)
    {
        ComeBackWith(cash: 15_000, credits: 100);
        Do(Upgrade(3));
        server.Clock.Pass(TimeSpan.FromMinutes(minutesWaited));
        Restart();
        Assert.Equal(price, MapController.CalculateFacilityCreditsCost());
        Do(new CompleteFacilityLevelUpgrade(true, null));
        Assert.Equal((3, 100 - price), (Account.ClubLevel, Account.ZavoCredits));
    }

    [Fact]
    public void A_drill_teaches_its_ability_when_its_time_is_up_or_paid_for()
    {
        (int first, int second) = (Trainable(0).PlayerID, Trainable(1).PlayerID);
        (int firstDrill, int secondDrill) = (DrillFor(first), DrillFor(second));
        Do(new StartTrainingDrill(first, 0, firstDrill, null));
        Do(new StartTrainingDrill(second, 0, secondDrill, null));
        Do(new StartTrainingDrill(second, 2, secondDrill, null));
        Do(new StartTrainingDrill(first, 1, firstDrill, null));
        Do(new CompleteTrainingDrill(0, payToFinish: false, null));
        Assert.Equal([first, -1], Account.Training.TrainingSlots.Select(static slot => slot.PlayerID));
        Assert.Equal(7_500, Account.ZavoCash);

        Do(new StartTrainingDrill(second, 1, secondDrill, null));
        Do(new CompleteTrainingDrill(1, payToFinish: true, null));
        server.Clock.Pass(TimeSpan.FromMinutes(30));
        Do(new CompleteTrainingDrill(0, payToFinish: false, null));
        Assert.Equal((5_000, 190), (Account.ZavoCash, Account.ZavoCredits));
        var matches = (int)StaticData.TrainingFeatureUnlocks![Account.ClubLevel].FeatureObject.AbilityDuration;
        Assert.Equal([(firstDrill, matches), (secondDrill, matches)], Account.GetPlayers([first, second])
            .SelectMany(static card => card.TrainedAbilities).Select(static ability => (ability.AbilityID, ability.Duration)));

        Do(new StartTrainingDrill(first, 0, firstDrill, null));
        Assert.Equal((5_000, false), (Account.ZavoCash, Account.IsPlayerInTraining(first)));
    }

    [Fact]
    public void Who_is_sold_leaves_his_drill_the_line_up_and_the_armband()
    {
        Player captain = Trainable(0);
        Account.Tactics.inst.captainid = captain.PlayerID;
        Do(new StartTrainingDrill(captain.PlayerID, 0, DrillFor(captain.PlayerID), null));
        Assert.Contains(ZavoConstants.NotificationID.TrainingComplete, NotificationController.scheduledNotificationsDict.Keys);
        Do(new SellPlayers([captain.PlayerID], null));
        Assert.Equal(0, Account.GetFirstAvailableTrainingSlotIndex());
        Assert.DoesNotContain(
            ZavoConstants.NotificationID.TrainingComplete, NotificationController.scheduledNotificationsDict.Keys);
        TacticsController.GetInstance().RemovePlayerFromTactics(captain);
        Assert.DoesNotContain(captain.PlayerID, Account.Tactics.lineUp);
        Assert.True(Account.HasPlayer(Account.Tactics.inst.captainid));
    }

    [Fact]
    public void The_training_ground_follows_the_club_level_and_nobody_sets_that_himself()
    {
        Do(new SetClubLevel(10, null));
        Do(new CompleteTrainingUpgrade(null));
        Do(new CompleteTrainingUpgrade(null));
        Assert.Equal((2, 2), (Account.ClubLevel, Account.TrainingFacilityLevel));

        server.Change(static account => account.ClubLevel = 3);
        Assert.Equal("Insufficient funds", Refusal(new BuyCompeleteTrainingUpgrade(201, null)));
        Do(new BuyCompeleteTrainingUpgrade(0, null));
        Assert.Equal((3, 200), (Account.TrainingFacilityLevel, Account.ZavoCredits));
    }

    [Theory]
    [InlineData(5)]
    [InlineData(1)]
    public void A_level_set_by_a_developers_server_brings_its_places(int level)
    {
        new SetClubLevel(level, null).ServerCallBack(
            JObject.FromObject(new { updatedFacilityLevel = level, updatedFacilityObj = new { Level = level } }), "");
        Assert.Equal((level, level), (Account.ClubLevel, Account.Training.TrainingSlots.Count));
    }

    [Fact]
    public void Stands_bought_at_once_need_a_server_that_sells_them()
    {
        Assert.Equal("Data title has not been set.", Refusal(Stands(price: 200)));
        Assert.Equal(200, Account.ZavoCredits);

        Stands(price: 150).ServerCallBack(
            JObject.FromObject(new { updatedCredits = 50, upgradedStadiumPieces = new[] { new { Capacity = 700 } } }), "");
        Assert.Equal((50, 700), (Account.ZavoCredits, Assert.Single(Account.Stadium.StadiumPieces).Capacity));

        static PurchaseInstantStadiumUpgrade Stands(int price) => new(price, [0], 2, null);
    }

    [Fact]
    public void A_made_up_report_of_an_offer_wall_is_answered_and_pays_nothing()
    {
        bool isAnswered = false;
        Do(new OfferwallCallbackServerCall(RewardVideoType.DefaultRewardedVideo, _ => isAnswered = true));
        Assert.True(isAnswered);
        Restart();
        Assert.Equal(200, Account.ZavoCredits);
    }

    [Fact]
    public void The_founder_of_a_group_pays_for_it_and_may_send_others_away()
    {
        GroupData group = Ask(static answer => new CreateGroup(answer))!;
        Assert.Equal((group.GroupID, 5_000), (Account.GroupID, Account.ZavoCash));
        Server.Tests.Player friend = server.NewPlayer();
        friend.Do("GroupAPI", new { method = "JOIN", groupId = group.GroupID });

        group = Ask(answer => new GetGroupByID(group.GroupID, answer))!;
        Assert.Equal([Me, friend.User], group.GetAllUserUIDs());
        Assert.Equal([true, false], group.Users.Select(static member => member.IsAdmin));
        Assert.True(Account.HasPlayer(group.GetMemberByUID(Me)!.TopScorer.PlayerData!.PlayerID));

        Assert.Equal([Me], Ask(answer => new RemoveGroupMember(friend.User, answer))!.GetAllUserUIDs());
        Assert.Equal("", (string?)friend.Account["GroupID"]);
    }

    [Fact]
    public void A_member_joins_by_the_code_sends_nobody_away_and_leaves()
    {
        Server.Tests.Player founder = server.NewPlayer();
        string code = (string)founder.Do("GroupAPI", new { method = "CREATE" }).SelectToken("data.Group.Group.GroupID")!;
        Assert.Null(Ask(static answer => new JoinGroup("NOBODY", answer)));
        Assert.Equal(Translation.GetText("qev-unable-to-find-group"), Toast);

        Assert.Equal([founder.User, Me], Ask(answer => new JoinGroup(code.ToLowerInvariant(), answer))!.GetAllUserUIDs());
        Assert.Equal(code, Account.GroupID);
        Assert.Null(Ask(answer => new RemoveGroupMember(founder.User, answer)));

        Do(new LeaveGroup(null));
        Assert.Equal([founder.User], Ask(answer => new GetGroupByID(code, answer))!.GetAllUserUIDs());
        Restart();
        Assert.False(Account.UserHasGroup());
    }

    private static StartFacilityLevelUpgrade Upgrade(int level) => new(PurchaseTypeZavo.FreeCurrency, level);

    private static Player Trainable(int place) => Account.Players.Values.Where(static card => card.CanTrainSlot(card.CardType))
        .OrderByDescending(static card => card.PlayerData.AdjustedRating).ElementAt(place);

    private static int DrillFor(int playerID) => Account.GetTrainingDrillPositionBasedOnPlayerPosition(playerID)
        .Intersect(ZavoConstants.ActiveAbilities).Except(Account.GetPlayer(playerID)!.GetActiveAbilitiesIDs()).First();

    private string Refusal(ServerCallBase call) => Assert.Throws<ServerCallException>(() => Do(call)).Message.Split(": ")[^1];

    private void ComeBackWith(long cash, long credits)
    {
        server.Change(account => (account.Cash, account.Credits) = (cash, credits));
        Restart();
    }

    /// <summary>Nothing when the call failed.</summary>
    private GroupData? Ask(Func<Action<object>, ServerCallBase> call)
    {
        GroupData? group = null;
        Do(call(answer => group = (GroupData)answer));
        return group;
    }
}
