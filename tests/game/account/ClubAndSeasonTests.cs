using Zavo;

public class ClubAndSeasonTests : OwnedClub
{
    [Theory]
    [InlineData(1, 3000)]
    [InlineData(8, 128000)]
    [InlineData(10, 128000)]
    public void Stands_grow_with_the_stadium(int level, int capacity)
    {
        var stadium = new ClubStadium { Level = level };
        stadium.AddDefaultStadiumPieces();
        stadium.AddDefaultStadiumPieces();
        stadium.SetStadiumCapacity();
        Assert.Equal((8, capacity), (stadium.StadiumPieces.Count, stadium.Capacity));
    }

    [Fact]
    public void Building_costs_the_sum_of_its_levels()
    {
        var stadium = new ClubStadium();
        Assert.Equal(175, stadium.GetStartStadiumCost(ZavoController.PurchaseTypeZavo.premiumCurrency, 4));
        Assert.Equal(1_250_000, stadium.GetStartStadiumCost(ZavoController.PurchaseTypeZavo.FreeCurrency, 3));
        Assert.Equal(0, stadium.GetStartStadiumCost(ZavoController.PurchaseTypeZavo.FreeCurrency, 0));
        Assert.Throws<InvalidOperationException>(
            () => stadium.GetStartStadiumCost(ZavoController.PurchaseTypeZavo.EntirelyFree, 2));
    }

    [Fact]
    public void Changing_the_kit_changes_the_clubs_kit()
    {
        StaticData.MetaDataCosmeticKitData =
            [new() { imageReference = 5, MetaData = new() { shirtColour = "112233", socksColour = "FFFFFF", style = "Hoops" } }];
        new Kit().UpdateKit(5);
        new Kit().UpdateKit(6);
        Kit worn = Account.Club.Kit;
        Assert.Equal((5, "112233", "FFFFFF", "FFFFFF", "Hoops"),
            (worn.HomeID, worn.HomePrimaryColour, worn.HomeSecondaryColour, worn.HomeTertiaryColour, worn.HomeKitStyle));
        Assert.Equal(["Zavo.Kit() - ID '6' not found in JSON."], logged);
    }

    [Theory]
    [InlineData(new[] { 3, 0, 4, 1, 0, 2 }, "3-0", "2-0")]
    [InlineData(new[] { 0, 1, 0, 3 }, "-", "3-0")]
    [InlineData(new[] { 1, 1 }, "-", "-")]
    public void The_widest_results_are_the_records(int[] goals, string win, string loss)
    {
        PastFixture[] fixtures =
            [.. goals.Chunk(2).Select(score => new PastFixture { goalsScored = score[0], goalsConceded = score[1] })];
        var stats = new DivisionStats(new Dictionary<int, DivisionHistory>());
        Assert.Equal((win, loss), (stats.GetBiggestWin(fixtures), stats.GetBiggestLoss(fixtures)));
    }

    [Fact]
    public void A_title_below_the_top_is_a_promotion_too()
    {
        var stats = new DivisionStats(new Dictionary<int, DivisionHistory>
        {
            [9] = new() { Champions = 2, Promotions = 1 },
            [3] = new() { Champions = 1, Promotions = 2 },
        });
        Assert.Equal((3, 4, 1), (stats.GetUserNumberOfTitles(), stats.GetNumberOfPromotions(), stats.GetUserHighestDivision()));
    }

    [Theory]
    [InlineData(1, 8, TimedPack.PackState.Opening)]
    [InlineData(30 * 60_000 + 1, 16, TimedPack.PackState.Opening)]
    [InlineData(70 * 60_000, 24, TimedPack.PackState.Opening)]
    [InlineData(0, 0, TimedPack.PackState.Opened)]
    public void Opening_early_costs_each_half_hour_begun(int millisecondsLeft, int credits, TimedPack.PackState state)
    {
        ZavoMetaData.MetaData.PackOpenEarlyCostPer30Mins = 8;
        SetClock(100_000_000);
        var pack = new TimedPack("Gold#1", 100_000_000 + millisecondsLeft);
        Assert.Equal((credits, state), (pack.GetCreditOpenCost(), pack.GetTimedPackState()));
    }

    [Theory]
    [InlineData("Gold#x", 120)]
    [InlineData("Bronze", 20)]
    [InlineData("Mystery", 0)]
    public void A_pack_whose_clock_stands_costs_its_most(string id, int credits)
    {
        SetClock(100_000_000);
        Assert.Equal((credits, credits), (new TimedPack(id, 0).GetCreditOpenCost(), new TimedPack(id, -1).GetCreditOpenCost()));
    }

    [Theory]
    [InlineData(1, LeaderBoardsdata.LeaderBoardRewardTier.First)]
    [InlineData(4, LeaderBoardsdata.LeaderBoardRewardTier.Top10)]
    [InlineData(11, LeaderBoardsdata.LeaderBoardRewardTier.Top50)]
    [InlineData(100, LeaderBoardsdata.LeaderBoardRewardTier.Top100)]
    [InlineData(101, LeaderBoardsdata.LeaderBoardRewardTier.Unranked)]
    public void Places_bring_their_tier(int place, LeaderBoardsdata.LeaderBoardRewardTier tier)
    {
        CustomerDataController.Instance.CustomerDataHolder.LeaderBoardsdataList =
            [.. Enumerable.Range(1, 101).Select(number => new LeaderBoardEntry { UID = $"user{number}" })];
        Assert.Equal(tier, LeaderBoardsdata.GetPositionTierForUser($"user{place}"));
        Assert.Equal(LeaderBoardsdata.LeaderBoardRewardTier.Unranked, LeaderBoardsdata.GetPositionTierForUser("nobody"));
    }

    [Fact]
    public void A_formation_knows_its_positions()
    {
        FormationHelper helper = FormationHelperFactory.GetFormationHelper(0);
        Assert.Same(helper, FormationHelperFactory.GetFormationHelper(0));
        Assert.Equal((1, 11), (helper.formationPosCount[1], helper.formationPosCount.Values.Sum()));
        Assert.Equal(helper.formationPositions.Distinct(), helper.uniqueFormationPositions);
    }

    [Theory]
    [InlineData(3, 12)]
    [InlineData(84, 29)]
    [InlineData(0, 1)]
    public void Injuries_of_a_length(int days, int count) => Assert.Equal(count, InjuriesData.GetInjuryIDsFromLength(days).Count);
}
