using Zavo;
using static Zavo.CardConstants;

public class CardTests : OwnedClub
{
    [Theory]
    [InlineData(PlayerCardType.Silver, 60)]
    [InlineData(PlayerCardType.Green, 65)]
    [InlineData(PlayerCardType.Blue, 70)]
    [InlineData(PlayerCardType.Purple, 75)]
    [InlineData(PlayerCardType.Gold, 80)]
    [InlineData(PlayerCardType.CaptainCard, 80)]
    public void Colour_takes_points_off_a_rating_of_80(PlayerCardType colour, int shown)
    {
        Player card = Own(1, 80, colour);
        Assert.Equal(shown, card.PlayerData.AdjustedRating);
        card.PreMatchBoost = true;
        Assert.Equal(shown + 1, card.GetAdjustedRatingWithTraining());
    }

    [Theory]
    [InlineData("TOPRAKÇI")]
    [InlineData("toprakci")]
    [InlineData("GÖRKEM")]
    [InlineData("ronnevik")]
    [InlineData("สมชย")]
    public void A_player_is_found_however_his_name_is_typed(string typed)
    {
        Player[] squad =
        [
            new(Know(1, surname: "Toprakçı", forename: "Görkem")), new(Know(2, surname: "Rønnevik")),
            new(Know(4, surname: "สมชัย")), Own(3),
        ];
        Assert.Single(AdvancedSearchModal.SearchByName([.. squad], typed));
    }

    [Fact]
    public void Unknown_footballer_has_a_placeholder()
    {
        var card = new Player { PlayerID = 77 };
        Assert.Equal((77, -1, -20, PlayerCardType.Silver),
            (card.PlayerData.PlayerID, card.PlayerDataID, card.PlayerData.AdjustedRating, card.CardType));
        Assert.DoesNotContain(77, Zavo.StaticData.PlayerDataDict.Keys);
    }

    [Fact]
    public void Namesakes_are_told_apart_by_an_initial()
    {
        PlayerData ada = Know(1), ben = Know(2, forename: "Ben"), nameless = Know(3, forename: ""), other =
            Know(4, surname: "Moretti");
        Assert.Equal(["A. Okafor", "B. Okafor", "Okafor", "Moretti"],
            new[] { ada, ben, nameless, other }.Select(player => player.GetSurname(true)));
        Assert.Equal("Okafor", ada.GetSurname(false));
        Assert.Equal("5", new PlayerData { PlayerID = 5, PlayerDataID = 5 }.GetSurname(false));
    }

    [Theory]
    [InlineData(2, 500, new[] { 9, 8 }, new[] { 2, 9 })]
    [InlineData(2, 7, new[] { 9 }, new[] { 2, 7 })]
    [InlineData(500, 500, new[] { 9, 8, 3 }, new[] { 9, 8 })]
    public void A_footballer_plays_with_two_abilities_his_own_first(int main, int secondary, int[] trained, int[] active)
    {
        Player card = Own(1);
        (card.PlayerData.MainAbility, card.PlayerData.SecondaryAbility) = (main, secondary);
        card.TrainedAbilities = [.. trained.Select(id => new TrainedAbility { AbilityID = id, Duration = 3 })];
        Assert.Equal(active, card.GetActiveAbilitiesIDs());
    }

    [Fact]
    public void A_used_up_ability_no_longer_acts()
    {
        Player card = Own(1);
        card.TrainedAbilities =
            [new() { AbilityID = 3 }, new() { AbilityID = 4, Duration = 1 }, new() { AbilityID = 5, Duration = -1 }];
        Assert.Equal([4, 5], card.GetActiveAbilitiesIDs());
    }

    [Fact]
    public void Learns_while_there_is_room_or_an_ability_is_used_up()
    {
        Player card = Own(1);
        Assert.True(card.CanTrainSlot(card.CardType));
        card.TrainedAbilities = [new() { Duration = 2 }, new() { Duration = 1 }];
        Assert.False(card.CanTrainSlot(card.CardType));
        card.TrainedAbilities[1].Duration = 0;
        Assert.True(card.CanTrainSlot(card.CardType));
        Assert.False(card.CanTrainSlot(PlayerCardType.Legend));
    }

    [Fact]
    public void Who_knows_all_that_is_taught_to_his_position_is_not_offered_for_training()
    {
        const int Keeper = 1, OnlyDrill = 13;
        foreach (int id in (int[])[1, 2])
            Own(id).PlayerData.Position = Keeper;
        Account.Players[1].PlayerData.MainAbility = OnlyDrill;
        Assert.True(Account.Players[1].CanTrainSlot(PlayerCardType.Gold));
        Assert.Equal([1], new TrainningSelectionSquadModalOpts(static (_, _) => { }, 0).excludedPlayersIDs);
    }

    [Theory]
    [InlineData("GOLD#Division#2", PackType.DivisionGold)]
    [InlineData("Silver#SeasonPass#1", PackType.Silver)]
    [InlineData("silver-bronze", PackType.Bronze)]
    [InlineData("Custom", PackType.Diamond)]
    public void Pack_type_is_read_from_its_key(string key, PackType type) => Assert.Equal(type, CardData.GetPackType(key));

    [Theory]
    [InlineData(PlayerCardType.Silver, PlayerCardType.GreyShiny, PlayerCardType.None)]
    [InlineData(PlayerCardType.Gold, PlayerCardType.GoldShiny, PlayerCardType.PurpleShiny)]
    [InlineData(PlayerCardType.CaptainCard, PlayerCardType.None, PlayerCardType.None)]
    [InlineData(PlayerCardType.Legend, PlayerCardType.Legend, PlayerCardType.None)]
    public void Shiny_counterparts(PlayerCardType type, PlayerCardType same, PlayerCardType byExchange)
    {
        Assert.Equal(same, CardData.GetShinyCardEquivalntToType(type));
        Assert.Equal(byExchange, CardData.GetShinyCardEquivalntToTypeExchange(type));
    }

    [Theory]
    [InlineData(234, SquadCapState.AccountPlayerCapState.Undercap, "zavo-squad-undercap")]
    [InlineData(235, SquadCapState.AccountPlayerCapState.Under400, "zavo-squad-warning")]
    [InlineData(274, SquadCapState.AccountPlayerCapState.CapBuffer, "zavo-squad-full")]
    [InlineData(275, SquadCapState.AccountPlayerCapState.Full, "zavo-squad-full")]
    public void Warns_before_the_squad_is_full(int cards, SquadCapState.AccountPlayerCapState state, string warning)
    {
        for (int id = 0; id < cards; id++)
            Account.Players[id] = new Player { PlayerID = id };
        Assert.Equal((warning, state), SquadCapState.GetAccountPlayerCountState());
    }
}
