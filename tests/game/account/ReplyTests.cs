using Newtonsoft.Json;
using Newtonsoft.Json.Linq;
using Zavo;

public class ReplyTests : OwnedClub
{
    private const string MetaData = """
        {"InGameItems":{}, "DivisionData":{"DivisionData":[{"DivisionID":0,"TotalGames":10}], "DivisionRewards":[{"1":[{"itemID":0,"FreeCurrencyAmount":500}]}]},
         "PlayerData":{"CardTypeCriteria":{"0":{"MaxLevel":5}}}, "CardCashValues":{"0":1,"1":2,"2":3,"3":4,"4":5},
         "SeasonData":{"seasonNumber":3}, "PackOpenEarlyCostPer30Mins":8, "TrainingDrillCostPer30Mins":10, "FacilityCompleteCostPer30Mins":20,
         "ClubLevelUpgradeTimes":{"2":55}, "ClubLevelCosts":{"2":10000}, "CreateGroupCashCost":5000, "AllStickerBook":{"1":[7]}}
        """;

    [Theory]
    [InlineData("""{"itemID":0,"FreeCurrencyAmount":500}""", typeof(FreeCurrencyReward), 500)]
    [InlineData("""{"itemID":1,"premiumCurrencyAmount":20}""", typeof(PremiumCurrencyReward), 20)]
    [InlineData("""{"itemID":2,"PackID":"gold","PackType":3}""", typeof(PackReward), -1)]
    [InlineData("""{"itemID":5,"PlayerID":7}""", typeof(PlayerReward), -1)]
    [InlineData("""{"itemID":6,"packData":[{"4":1}]}""", typeof(RandomPlayerReward), -1)]
    [InlineData("""{"itemID":7,"CosmeticID":3}""", typeof(CosmeticReward), -1)]
    [InlineData("""{"itemID":8,"clubValueRewardAmount":4}""", typeof(ClubValueReward), 4)]
    [InlineData("""{"itemID":9,"XP":250}""", typeof(BattlePassXPReward), 250)]
    public void Every_reward_has_its_kind(string reply, Type kind, int amount)
    {
        var reward = JsonConvert.DeserializeObject<RewardItem>(reply, new RewardsConverter())!;
        Assert.Equal((kind, amount, kind == typeof(PlayerReward)),
            (reward.GetType(), reward.GetRewardAmount(), reward.IsPlayerReward()));
    }

    [Fact]
    public void An_unknown_reward_leaves_its_day_empty()
    {
        var days = JsonConvert.DeserializeObject<List<RewardItem?>>("""[{"itemID":0},{"itemID":11},{"itemID":3},{"itemID":1}]""",
            new RewardsConverter())!;
        Assert.Equal([false, true, true, false], days.Select(day => day == null));
    }

    [Theory]
    [InlineData(0, 5)]
    [InlineData(1, null)]
    public void Only_the_unlock_of_training_has_a_form_of_its_own(int feature, int? duration)
    {
        var unlock = JsonConvert.DeserializeObject<FeatureUnlocksBase>(
            $$$"""{"featureCategory":{{{feature}}},"FeatureObject":{"AbilityDuration":5}}""", new FeaturesUnlocksConverter());
        Assert.Equal(duration, (int?)(unlock as TrainingFeatureUnlock)?.FeatureObject.AbilityDuration);
    }

    [Fact]
    public void A_cosmetic_is_given_once()
    {
        var plate = new CosmeticReward { CosmeticType = (int)ZavoConstants.CosmeticType.Nameplate, CosmeticID = 7 };
        plate.GiveRewardToUser("test");
        plate.GiveRewardToUser("test");
        Assert.Equal([7], Account.Cosmetics_Banners);
        new CosmeticReward { CosmeticType = (int)ZavoConstants.CosmeticType.Stadium_PitchLine }.GiveRewardToUser("test");
        Assert.Single(logged, "Cosmetic type not implemented");
    }

    [Fact]
    public void Packs_are_counted_under_their_source()
    {
        var pack = new PackReward { PackID = "gold", PackType = 3 };
        Assert.Equal(("Gold#SeasonPass#3", "Gold#DailyLogin#3"), (pack.GetPackIdentifier(true), pack.GetPackIdentifier(false)));
        Assert.Equal("#SeasonPass#7", new PackReward { PackType = 7 }.GetPackIdentifier(true));
    }

    [Fact]
    public void A_badge_takes_the_id_that_its_base_has_too()
    {
        var badge = JsonConvert.DeserializeObject<TeamBadgeData>("""{"id":7,"PrimaryColour":"FF0000"}""")!;
        Assert.Equal((7, 0, "FF0000"), (badge.ID, badge.id, badge.PrimaryColour));
    }

    [Fact]
    public void What_a_reply_leaves_out_is_left_alone()
    {
        var reply = JsonConvert.DeserializeObject<RewardData>("""{"UpdatedData":{"Credits":0}, "AddedItems":{}}""")!;
        Assert.True(reply.HasPremiumCurrency());
        Assert.False(reply.HasFreeCurrency() || reply.HasClubValue() || reply.HasKits() || reply.HasBattlepassChanges());
        Assert.Null(reply.AddedItems!.PackIDS);
        Assert.False(new RewardData().HasFreeCurrency());
    }

    [Fact]
    public void The_best_new_card_is_the_first_of_the_best_rated()
    {
        Own(1, 99);
        Own(2, 85);
        Own(3, 85);
        var reply = JsonConvert.DeserializeObject<RewardData>(
            """{"UpdatedData":{"Zavo_Players":{"3":{"PlayerID":3},"2":{"PlayerID":2}}}, "AddedItems":{"playerRecievedAmount":{"2":1,"3":4}}}""")!;
        Assert.Equal((3, 2), (reply.BestPlayerFirstPack()!.PlayerID, reply.BestPurchasedPackPlayer()!.PlayerID));
    }

    [Theory]
    [InlineData("CreateGroupCashCost")]
    [InlineData("CardCashValues.3")]
    [InlineData("DivisionData")]
    public void Settings_of_the_server_must_be_complete(string missing)
    {
        JObject settings = JObject.Parse(MetaData);
        Assert.NotNull(settings.ToObject<MetaDataContainer>(Reader));
        settings.SelectToken(missing.Contains('.') ? "CardCashValues['3']" : missing)!.Parent!.Remove();
        Assert.Throws<JsonSerializationException>(() => settings.ToObject<MetaDataContainer>(Reader));
    }

    [Fact]
    public void A_later_reply_replaces_only_its_parts()
    {
        ZavoMetaData.MetaData = JObject.Parse(MetaData).ToObject<MetaDataContainer>(Reader)!;
        ZavoMetaData.UpdateMetaData(
            JObject.Parse("""{"ZavoMetaData":{"Weather":1,"PlayerData":{"CardTypeCriteria":{"0":{"MaxLevel":6}}}}}"""));
        Assert.Equal((6, 10),
            (ZavoMetaData.MetaData.PlayerData.CardTypeCriteria[0].MaxLevel, ZavoMetaData.GetDivisionDataByID(0)!.TotalGames));
        Assert.Null(ZavoMetaData.GetDivisionDataByID(4));
        Assert.Equal(["Missing data location from --> Weather"], logged);
    }

    private static JsonSerializer Reader => JsonSerializer.Create(new() { Converters = [new RewardsConverter()] });
}
