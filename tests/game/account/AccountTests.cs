using Zavo;
using static Zavo.CardConstants;
using static Zavo.ZavoConstants;

public class AccountTests : OwnedClub
{
    [Fact]
    public void Money_is_set_to_the_new_total_and_the_change_is_raised()
    {
        Hear<CurrencyValueChanged>();
        Account.ZavoCash = 1000;
        Account.ZavoCredits = 100;
        Account.UpdateFreeCurrency(1500, "test");
        Account.UpdateFreeCurrency(1500, "test");
        Account.UpdatePremiumCurrency(70, "test");
        Assert.Equal((1500, 70), (Account.ZavoCash, Account.ZavoCredits));
        Assert.Equal([(0, -500), (0, 0), (30, 0)],
            raised.Cast<CurrencyValueChanged>().Select(change => (change.creditsChanged, change.cashChanged)));
    }

    /// <summary>It pays also where a server's pass ends at the level that is reached.</summary>
    [Theory]
    [InlineData(51, 2)]
    [InlineData(2, 1)]
    public void A_won_match_pays_its_cash_and_pack_and_raises_the_level(int levels, int reached)
    {
        Hear<UpdateSeasonPass>();
        Hear<UpdateDivisionInfo>();
        Hear<UpdateMatchPacks>();
        OfferSeasonPass(levels);
        (Account.battlePassData.Level, Account.battlePassData.XP, Account.ZavoCash) = (1, 190, 500);
        Account.UpdateAccountAfterMatch(new PostMatchRewardsData
        {
            ResultRewards = new ResultData
            {
                cashAmount = 2500, battlePassData = new BattlePassData { BPXPAdded = 10, BPLevelUpAmt = 1 },
                divisionUpdate = new DivisionUpdate { reward = "Gold#Division#1" },
            },
        });
        Assert.Equal((3000, reached, 200L, 1),
            (Account.ZavoCash, Account.battlePassData.Level, Account.battlePassData.XP, Account.Packs["Gold#Division#1"]));
        Assert.Equal([typeof(UpdateSeasonPass), typeof(UpdateDivisionInfo), typeof(UpdateMatchPacks)],
            raised.Select(update => update.GetType()));
    }

    [Fact]
    public void The_last_level_stays_and_points_never_lower_one()
    {
        OfferSeasonPass();
        (Account.battlePassData.Level, Account.battlePassData.XP) = (50, 5000);
        Account.UpdateAccountAfterMatch(new PostMatchRewardsData
        {
            ResultRewards = new ResultData { battlePassData = new BattlePassData { BPXPAdded = 100, BPLevelUpAmt = 1 } },
        });
        Assert.Equal((50, 5100L), (Account.battlePassData.Level, Account.battlePassData.XP));
        (Account.battlePassData.Level, Account.battlePassData.XP) = (7, 0);
        Account.UpdateLevel(1, levelup: true);
        Assert.Equal(7, Account.battlePassData.Level);
    }

    [Fact]
    public void A_reply_replaces_an_owned_card_and_keeps_the_order_of_the_others()
    {
        Own(1);
        Own(2);
        Own(3);
        ZavoMetaData.MetaData.AllStickerBook = new() { [1] = [4] };
        Account.RemovePlayersWithID([1]);
        Account.UpdateUsersPlayers(new Dictionary<int, Player>
        {
            [2] = new() { PlayerID = 2, GamesPlayed = 9 },
            [4] = new() { PlayerID = 4 },
        });
        Assert.Equal([2, 3, 4], Account.Players.Keys);
        Assert.Equal(9, Account.Players[2].GamesPlayed);
        Assert.Equal([4], Account.StickerBook);
    }

    [Fact]
    public void Selling_a_player_frees_his_training_place()
    {
        Own(1);
        Account.Training.TrainingSlots = [new() { PlayerID = 1, DrillState = 1 }];
        Assert.True(Account.IsPlayerInTraining(1));
        Account.RemovePlayersWithID([1, 99]);
        Assert.Equal((-1, 0), (Account.Training.TrainingSlots[0].PlayerID, Account.GetFirstAvailableTrainingSlotIndex()));
    }

    [Fact]
    public void New_footballers_are_marked_once_and_keep_the_names_of_a_data_pack()
    {
        Account.Players[1] = new Player { PlayerID = 1 };
        Account.PopulateUsersPlayerData([new PlayerData { PlayerID = 1, Surname = "Server" }, new PlayerData { PlayerID = 2 }],
            isUserSetup: false);
        Assert.Equal([1], Account.newPlayersIDsList);
        StaticData.PlayerDataDict[1].Surname = "Pack";
        Account.PopulateUsersPlayerData([new PlayerData { PlayerID = 1, Surname = "Server", Rating = 90 }], isUserSetup: false);
        Assert.Equal(("Pack", 90), (StaticData.PlayerDataDict[1].Surname, StaticData.PlayerDataDict[1].Rating));
        Assert.Single(Account.newPlayersIDsList);
    }

    [Fact]
    public void Objectives_are_replaced_until_they_are_collected()
    {
        Account.DailyObjectives = [new() { ID = 1 }, new() { ID = 2, complete = true, claimed = true }];
        Account.UpdateObjectives([new() { ID = 2 }, new() { ID = 1, complete = true }, new() { ID = 3 }],
            ChallengeCategory.Daily);
        Assert.Equal([1, 2], Account.DailyObjectives.Select(challenge => challenge.ID));
        Assert.True(Account.DailyObjectives[0] is { complete: true, updated: true } && Account.DailyObjectives[1].claimed);
        Assert.Equal(1, Account.GetNumberOfUnclaimedObjectives());
    }

    [Theory]
    [InlineData(new[] { 74, 75 }, 74)]
    [InlineData(new[] { 75, 76 }, 76)]
    [InlineData(new int[0], 0)]
    public void Team_rating_rounds_halves_to_the_even_number(int[] ratings, int expected)
    {
        Account.Tactics.lineUp = [.. Enumerable.Repeat(-1, 16)];
        for (int i = 0; i < ratings.Length; i++)
            Account.Tactics.lineUp[i] = Own(i + 1, ratings[i]).PlayerID;
        Assert.Equal(expected, Account.GetTeamRating());
        Assert.Equal(11, Account.GetPlayerDataSortedFromLineuFromPitch().Count);
    }

    [Fact]
    public void Captain_is_the_captains_card_or_else_the_best()
    {
        Own(1, 70, surname: "Low");
        Own(2, 90, surname: "First");
        Own(3, 90, surname: "Second");
        Assert.Equal("First", Account.GetCaptainName());
        Own(4, 60, PlayerCardType.CaptainCard, "Leader");
        Assert.Equal("Leader", Account.GetCaptainName());
    }

    [Fact]
    public void Season_pass_rewards_wait_until_they_are_taken()
    {
        OfferSeasonPass();
        (Account.battlePassData.Level, Account.battlePassData.ClaimedFree) = (4, [1]);
        Assert.Equal(4, Account.UserHasUnclaimedSeasonPassRewards());
        Assert.Equal((3, 2),
            (Account.GetNumberOfUnclaimedFreeSeasonPassRewards(), Account.GetNumberOfUnclaimedPremiumSeasonPassRewards()));
        Account.battlePassData.IsPremium = true;
        Assert.Equal(7, Account.UserHasUnclaimedSeasonPassRewards());
        (Account.battlePassData.Level, Account.battlePassData.XP) = (50, MaxOverflowXP - 1);
        Assert.False(Account.HasUnclaimedOverflowReward());
        Account.battlePassData.XP++;
        Assert.True(Account.HasUnclaimedOverflowReward());
    }

    [Fact]
    public void Times_are_reached_at_their_very_millisecond()
    {
        SetClock(5000);
        Account.FreePackNextAvailable = 5000;
        Assert.True(Account.CanOpenFreePack());
        Account.FreePackNextAvailable = 5001;
        Assert.False(Account.CanOpenFreePack());
    }

    [Fact]
    public void A_new_account_answers_every_question()
    {
        Assert.False(Account.CheckIfFreePlayerIsAvailable() || Account.UserHasUnclaimedDailyLoginRewards()
            || Account.UserHasGroup());
        Assert.Null(Account.GetRandomPlayer() ?? Account.GetTopScorer());
        Assert.Empty(Account.StickerBook);
        Account.AddPlayerByID(8);
        Assert.Empty(Account.Players);
    }
}
