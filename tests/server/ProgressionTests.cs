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
    public void A_ladder_step_with_a_price_is_only_bought_and_only_in_its_turn(
        int lastTaken, string path, int step, int credits, bool isTaken)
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
    public void Who_sells_a_player_hears_at_once_how_that_helps()
    {
        using var server = new RunningServer();
        Player player = server.NewPlayer();
        server.Change(static account => account.ObjectivesDaily =
            [new Objective { ID = 900, Category = ObjectiveKind.Daily, Type = ObjectiveTask.Sell, Value = [2, 0, 0] }]);

        int[] cards = player.Cards;
        foreach (int progress in (int[])[1, 2])
        {
            JObject sold = player.Do("SellPlayersZavo", new { playerData = new[] { cards[^progress] } });
            Assert.Equal(progress, (int)sold["objectiveNews"]!["updatedDailyObjectiveData"]!.Single()["ProgressValue"]!);
        }
        // Once is enough.
        Assert.Null(player.Do("SellPlayersZavo", new { playerData = new int[0] })["objectiveNews"]);
    }

    [Fact]
    public void A_finished_objective_of_an_earlier_day_waits_until_it_is_claimed()
    {
        using var server = new RunningServer();
        Player player = server.NewPlayer();
        int[] finished = [.. Daily().Take(2)];
        server.Change(account => account.ObjectivesDaily.ForEach(objective =>
            objective.Reach(finished.Contains(objective.ID) ? objective.Value[0] : 0)));
        for (int day = 0; day < 7; day++)
        {
            server.Clock.Pass(TimeSpan.FromDays(1));
            player = server.Return(player);
            int[] now = Daily();
            Assert.Equal(finished, now[..2]);
            Assert.Equal(5, now.Distinct().Count());
        }
        foreach (int id in finished)
            player.Do("ClaimCompletedObjective", new { objectiveId = id, objectiveCategory = 4 });

        Assert.Equal((HttpStatusCode.OK, 5), (player.Status, Daily().Length));
        server.Clock.Pass(TimeSpan.FromDays(1));
        player = server.Return(player);
        Assert.Equal(3, Daily().Length);

        int[] Daily() => [.. player.Account["ObjectivesDaily"]!.Select(objective => (int)objective["ID"]!)];
    }

    [Fact]
    public void Finished_objectives_leave_room_for_three_new_ones_however_many_wait()
    {
        using var server = new RunningServer();
        Player player = server.NewPlayer();
        for (int day = 1; day <= 4; day++)
        {
            Assert.Equal(3, player.Account["ObjectivesDaily"]!.Count(static objective => !(bool)objective["complete"]!));
            server.Change(static account => account.ObjectivesDaily.ForEach(static done => done.Reach(done.Value[0])));
            server.Clock.Pass(TimeSpan.FromDays(1));
            player = server.Return(player);
        }
        long cash = (long)player.Account["Zavo_Cash"]!, credits = (long)player.Account["Credits"]!;
        List<Objective> waiting = [];
        server.Change(account => waiting = [.. account.ObjectivesDaily.Where(static objective => objective.IsComplete)]);
        Assert.Equal(12, waiting.Count);
        foreach (Objective objective in waiting)
        {
            player.Do("ClaimCompletedObjective", new { objectiveId = objective.ID, objectiveCategory = 4 });
            Assert.Equal(HttpStatusCode.OK, player.Status);
        }
        long paid = (long)player.Account["Zavo_Cash"]! - cash + ((long)player.Account["Credits"]! - credits);
        Assert.Equal(waiting.Sum(static objective => (long)JObject.FromObject(objective.Reward!).Last!.First!), paid);
    }

    [Theory]
    [InlineData(2, false, 2_500, 1)]
    [InlineData(3, false, 2_750, 1)]
    [InlineData(2, true, 2_500, 2)]
    public void A_win_pays_more_to_a_bigger_club_and_twice_the_points_to_a_premium_pass(
        int clubLevel, bool isPremium, int cash, int factor)
    {
        using var server = new RunningServer();
        Player player = server.NewPlayer();
        server.Change(account => (account.ClubLevel, account.SeasonPass.IsPremium) = (clubLevel, isPremium));
        JToken rewards = player.PlayMatch(1, 0)["resultData"]!["homeRewards"]!;
        JToken points = rewards["battlePassData"]!["BPXPDetailed"]!;
        Assert.Equal(cash, rewards["cashAmount"]);
        Assert.Equal(factor * 2_500, points["playGameXP"]);
    }

    /// <summary>The win is also the title, but the pack isn't yet that of the division above.</summary>
    [Theory]
    [InlineData(3, "Bronze")]
    [InlineData(8, "Silver")]
    [InlineData(9, "Gold")]
    public void A_win_brings_the_pack_of_the_division_it_was_played_in(int division, string pack)
    {
        using var server = new RunningServer();
        Player player = server.NewPlayer();
        server.Change(account => account.Division =
            new DivisionRecord { DivisionID = division, Games = 10, PlayedGames = 9, TotalPoints = 20 });
        JToken rewards = player.PlayMatch(1, 0)["resultData"]!["homeRewards"]!;
        Assert.Equal(3, rewards["divisionUpdate"]!["promoType"]);
        Assert.StartsWith(pack, (string)rewards["matchReward"]!["packData"]!["PackID"]!);
    }

    [Fact]
    public void Club_value_won_on_the_season_pass_is_added_to_the_clubs()
    {
        using var server = new RunningServer();
        Player player = server.NewPlayer();
        server.Change(static account =>
            (account.ClubValue, account.SeasonPass) = (100, new SeasonPassRecord { Level = 8, IsPremium = true }));
        player.Do("ClaimReward", new { method = "SEASONPASS", level = 8, claimPremium = true, claimOverflow = false });
        Assert.Equal(1_000, player.Account["Club_Value"]);
    }

    [Theory]
    [InlineData(1, 0, 10_400)]
    [InlineData(1, 10_399, 20_799)]
    [InlineData(4, 46_100, 67_900)]
    [InlineData(49, 1_999_999, 2_064_599)]
    public void A_bought_level_keeps_the_points_earned_towards_it(int level, long xp, long xpThen)
    {
        using var server = new RunningServer();
        Player player = server.NewPlayer();
        server.Change(account => (account.Credits, account.SeasonPass) = (40, new SeasonPassRecord { Level = level, XP = xp }));

        JObject reply = player.Do("ZavoBuyNonIapItems", new { productID = 1102, purchaseType = 0, shownLevel = level });

        foreach (JToken pass in (JToken[])[reply.SelectToken("$..Zavo_BattlePass")!, player.Account["Zavo_BattlePass"]!])
            Assert.Equal((level + 1, xpThen), ((int)pass["Level"]!, (long)pass["XP"]!));
    }

    [Theory]
    [InlineData(true, 2_049_999, 0)]
    [InlineData(true, 2_050_000, 1)]
    [InlineData(true, 2_100_000, 2)]
    [InlineData(false, 2_100_000, 0)]
    public void The_gold_pass_pays_a_bonus_for_each_full_bucket(bool isPremium, long xp, int bonuses)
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
    public void Only_a_developer_ends_a_season_or_raises_the_club_at_will(bool isDeveloper)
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
    public void Only_objectives_that_moved_are_reported_and_those_of_a_match_as_often_as_asked()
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
    public void Rewards_that_were_never_fetched_outlive_the_next_seasons()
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
    public void An_open_group_is_shared_by_those_who_join_and_led_by_none_of_them()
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

    [Fact]
    public void A_group_counts_the_points_of_the_season_and_the_results_and_goals_of_all_for_every_club()
    {
        using var server = new RunningServer();
        Player player = server.NewPlayer();
        server.Change(static account => (account.Club.TotalWins, account.Club.TotalDraws, account.Season) =
            (40, 9, new SeasonResults { Wins = 2, Draws = 1, Losses = 3 }));
        player.Do("GroupAPI", new { method = "JOIN", groupId = "SUNDAY" });
        JToken[] before = Members();
        Assert.Equal(7, before[^1]["TotalPoints"]);
        Assert.Contains(before.SkipLast(1), static rival => (int)rival["TotalPoints"]! > 0);

        server.Clock.Pass(TimeSpan.FromDays(28));
        player = server.Return(player);
        JToken[] after = Members();
        Assert.Equal(0, after[^1]["TotalPoints"]);
        Assert.Equal((40, 9), (Of(after[^1], "Wins"), Of(after[^1], "Draws")));
        Assert.All(after.SkipLast(1).Zip(before), static rival =>
        {
            (JToken now, JToken then) = rival;
            int pointsSince = 3 * (Of(now, "Wins") - Of(then, "Wins")) + Of(now, "Draws") - Of(then, "Draws");
            Assert.InRange((int)now["TotalPoints"]!, 0, pointsSince);
            Assert.True((int)now["GoalsScored"]! >= (int)then["GoalsScored"]!);
            Assert.True((int)now["TopScorer"]!["GoalsScored"]! >= (int)then["TopScorer"]!["GoalsScored"]!);
        });

        static int Of(JToken member, string results) => (int)member["SeasonalData"]![results]!;

        JToken[] Members() =>
            [.. player.Do("GroupAPI", new { method = "GET_GROUP", groupId = "SUNDAY" })["data"]!["Group"]!["Users"]!];
    }

    [Fact]
    public void A_new_season_begins_in_a_group_also_for_who_stays_away()
    {
        using var server = new RunningServer();
        (Player away, Player player) = (server.NewPlayer(), server.NewPlayer());
        away.Do("GroupAPI", new { method = "JOIN", groupId = "SUNDAY" });
        server.Change(static account => account.Season = new SeasonResults { Wins = 2, Draws = 1 }, away.User);
        Assert.Equal(7, Points());

        server.Clock.Pass(TimeSpan.FromDays(28));
        player = server.Return(player);
        Assert.Equal(0, Points());

        // Whose clock was ahead plays on in the season that he has reached.
        server.Change(static account => account.SeasonNumber += 2, away.User);
        Assert.Equal(7, Points());

        int Points() => (int)player.Do("GroupAPI", new { method = "GET_GROUP", groupId = "SUNDAY" })
            ["data"]!["Group"]!["Users"]!.Last!["TotalPoints"]!;
    }
}
