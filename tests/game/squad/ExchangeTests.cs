using Platform;
using Zavo;
using static Zavo.CardConstants;

public sealed class ExchangeTests : MenusTest
{
    private const int Keeper = 1, LeftBack = 2, LeftMidfield = 128, LeftWing = 8192;

    private static readonly PlayerExchangeRequirementsInfo silverForGreen =
        new(PlayerExchangeChallengeType.Standard, PlayerCardType.Green, PlayerCardType.Silver);

    [Theory]
    [InlineData(20, 6, false, "size")]
    [InlineData(21, 6, true, "size")]
    [InlineData(22, 6, true, null)]
    [InlineData(30, 5, false, "empty")]
    public void Six_cards_can_go_where_enough_stay(int cards, int silver, bool isOpen, string? obstacle)
    {
        List<Player> handedIn = Squad(cards, silver);
        Account.Players[cards].PlayerData.Position = Keeper;
        Own(900, type: PlayerCardType.GreyShiny);
        Assert.Equal(isOpen, ExchangeRules.VerifyUserCanUpcycle(silverForGreen));
        string? told = ExchangeRules.FindObstacle(silverForGreen, handedIn);
        Assert.Equal(obstacle is "size" ? Translation.GetText("zavo-player-exchange-squad-size")
            : obstacle is "empty" ? Translation.WithNumber("zavo-squad-building-selection-minimum", 6) : null, told);
    }

    [Theory]
    [InlineData(21, GeneralPlayerExchangeScreen.PlayerExchangeState.SquadSizeLocked)]
    [InlineData(22, GeneralPlayerExchangeScreen.PlayerExchangeState.CardTypeLocked)]
    public void Nobody_is_invited_to_an_exchange_that_would_leave_too_few(
        int cards, GeneralPlayerExchangeScreen.PlayerExchangeState state)
    {
        StaticData.ExchangeFeatureUnlocks = new() { [Account.ClubLevel] = new() { FeatureObject = new ExchangeFeature() } };
        Squad(cards, silver: 5);
        Assert.Equal(state, GeneralPlayerExchangeScreen.GetState(PlayerCardType.Silver));
    }

    [Theory]
    [InlineData(20, 6, "zavo-player-exchange-not-enough-players")]
    [InlineData(30, 5, "zavo-not-enough-players")]
    public void A_page_that_is_closed_says_what_is_missing(int cards, int silver, string reason)
    {
        Squad(cards, silver);
        BeMainThread();
        PlayerExchangeScreen.Open(silverForGreen);
        Step(5);
        Assert.Equal(Translation.GetText(reason),
            ui.ScreensDict[UIConstants.Screen.PlayerExchange].Find("InnerContainer/SelectCardsContainer")!
                .Find<Text>("HeaderTextBlue")!.Value);
    }

    [Theory]
    [InlineData(1, 0)]
    [InlineData(3, 2)]
    public void The_weakest_go_but_never_the_last_keeper(int keepers, int taken)
    {
        Squad(30, silver: 10);
        for (int id = 1; id <= keepers; id++)
            Account.Players[id].PlayerData.Position = Keeper;
        // The weakest of all but keepers plays, and goes all the same.
        Account.Tactics.lineUp = [keepers + 1];
        List<Player> picked = ExchangeRules.PickWeakest(PlayerCardType.Silver);
        Assert.Equal(Enumerable.Range(1, taken).Concat(Enumerable.Range(keepers + 1, 6 - taken)),
            picked.Select(static card => card.PlayerID));
    }

    [Fact]
    public void The_last_keepers_cannot_be_handed_in()
    {
        List<Player> handedIn = Squad(30, silver: 6);
        handedIn[0].PlayerData.Position = Keeper;
        // He runs out.
        Own(900, type: PlayerCardType.GreyShiny).PlayerData.Position = Keeper;
        Assert.Equal(Translation.GetText("zavo-player-exchange-gk-count"), ExchangeRules.FindObstacle(silverForGreen, handedIn));
        Account.Players[30].PlayerData.Position = Keeper;
        Assert.Null(ExchangeRules.FindObstacle(silverForGreen, handedIn));
    }

    [Theory]
    [InlineData(84, 85, 84)]
    [InlineData(85, 86, 86)]
    public void An_average_halfway_goes_to_the_even_rating(int one, int other, int average) =>
        Assert.Equal(average, ExchangeRules.AverageRating([Own(1, one), Own(2, other)]));

    /// <summary>Somebody who plays anywhere on the left wing counts for all of it, but not for the defence behind it.</summary>
    [Fact]
    public void Each_criterion_of_a_challenge_is_counted_by_itself()
    {
        List<Player> cards = [Own(1, 60), Own(2, 60), Own(3, 60)];
        (cards[0].PlayerData.Position, cards[1].PlayerData.Position, cards[2].PlayerData.Position) =
            (LeftMidfield, LeftWing, LeftBack);
        cards.ForEach(static card => card.PlayerData.CountryDataID = 7);
        var challenge = new PlayerExchangeRequirementsInfo
        {
            MinRating = 61, Nationality = new() { [7] = 2, [8] = 1 }, Position = new() { [LeftWing] = 2, [LeftBack] = 2 },
        };
        Assert.Equal(
            [("RatingCriteria0", false), ("NationalityCriteria0", true), ("NationalityCriteria1", false),
                ("PositionCriteria0", true), ("PositionCriteria1", false)],
            ExchangeRules.Criteria(challenge, cards).Select(static criterion => (criterion.Name, criterion.IsMet)));
    }

    /// <summary>Cards 1 to <paramref name="cards"/>, the weakest first. Gives the silver ones.</summary>
    private static List<Player> Squad(int cards, int silver)
    {
        for (int id = 1; id <= cards; id++)
            Own(id, 50 + id, id <= silver ? PlayerCardType.Silver : PlayerCardType.Gold);
        return [.. Account.Players.Values.Take(silver)];
    }
}
