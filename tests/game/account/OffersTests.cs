using Zavo;

public class OffersTests : OwnedClub
{
    [Fact]
    public void The_lowest_rated_of_the_spotlight_is_free_until_he_is_taken()
    {
        Account.SpotlightPlayer = [Offer(1, 70), Offer(2, 90), Offer(3, 80)];
        Assert.Equal(1, Account.GetFreeSpotlightPlayer()!.PlayerID);
        Assert.Equal([2, 3, 1], Account.SpotlightPlayer.Select(static offer => offer.PlayerID));
        Assert.True(Account.CheckIfFreePlayerIsAvailable());
        Own(1);
        Assert.False(Account.CheckIfFreePlayerIsAvailable());

        Account.Players.Clear();
        Account.SpotlightPlayer[^1].Purchased = true;
        Assert.False(Account.CheckIfFreePlayerIsAvailable());
    }

    [Fact]
    public void A_new_challenge_is_new_until_it_was_seen()
    {
        StaticData.PlayerExchangeChallengeData = [new() { PK = "done", PlayerID = 7 }, new() { PK = "open", PlayerID = 8 }];
        Account.CompletedExchangeChallenges = ["done"];
        StaticData.GetUpdatedChallengeExchangeList();
        Assert.Equal(["open", "done"], StaticData.PlayerExchangeChallengeData.Select(static challenge => challenge.PK));
        Assert.True(Account.UserHasNewChallengeExchange());
        Account.CompletedExchangeChallenges = ["done", "open"];
        Assert.False(Account.UserHasNewChallengeExchange());
        Account.CompletedExchangeChallenges = ["done"];
        Account.SetExchangePlayerPrefs();
        Assert.False(Account.UserHasNewChallengeExchange());
    }

    [Theory]
    [InlineData(999, true, false)]
    [InlineData(1000, false, false)]
    [InlineData(1001, false, true)]
    public void A_contest_ends_at_its_time(long now, bool isOn, bool isOver)
    {
        SetClock(now);
        var contests = new UserClanData();
        Assert.False(contests.HasCurrentActiveClanEvent() || contests.HasCurrentEventFinished()
            || contests.CanClaimClanEventReward());
        contests.SetClanEvent(new ClanEventData { EndTime = 1000, Participating = true });
        Assert.Equal((isOn, isOver), (contests.HasCurrentActiveClanEvent(), contests.HasCurrentEventFinished()));
        Assert.True(contests.CanClaimClanEventReward());
    }

    [Fact]
    public void Picks_of_a_season_are_taken_in_their_order()
    {
        var season = new EndOfSeasonData { PlayerPicks = [new() { Picked = true }, new(), new()] };
        Assert.Equal((true, false, 1),
            (season.HasStartedPlayerPicks(), season.HasPickedAllPlayers(), season.NextPlayerPickIndex()));
        season.PlayerPicks.ForEach(static pick => pick.Picked = true);
        Assert.Equal((true, -1), (season.HasPickedAllPlayers(), season.NextPlayerPickIndex()));
    }

    private static SpotlightPlayer Offer(int id, int rating) => new() { PlayerID = id, PlayerData = Know(id, rating) };
}
