using Platform;
using Zavo;

public sealed class AnnouncingTests : OwnedClub
{
    [Theory]
    [InlineData("", "running promo")]
    [InlineData("not JSON", "running promo")]
    [InlineData("""["running promo"]""", "popup")]
    [InlineData("""["running promo", "popup"]""", null)]
    public void The_first_unseen_item_that_runs_pops_up(string seen, string? expected)
    {
        SetClock(1_000_000);
        Settings.Set(NewsfeedController.ViewedSetting, seen);
        var news = new NewsfeedController(
        [
            new() { ItemID = "notice", DisplaySetting = 1, EndTime = 9_000_000 },
            new() { ItemID = "popup", DisplaySetting = 2, EndTime = 9_000_000 },
            new() { ItemID = "ended promo", DisplaySetting = 3, EndTime = 5 },
            new() { ItemID = "coming promo", DisplaySetting = 3, StartTime = 8_000_000, EndTime = 9_000_000 },
            new() { ItemID = "running promo", DisplaySetting = 3, EndTime = 9_000_000 },
        ]);
        Assert.Equal(expected, news.GetPriorityNewsfeedItem()?.ItemID);
    }

    [Fact]
    public void News_of_tomorrow_pops_up_though_that_of_today_was_seen()
    {
        SetClock(1_000_000);
        List<NewsfeedData> items = CustomerDataController.Instance.CustomerDataHolder.NewsfeedData =
        [
            new() { ItemID = "today", DisplaySetting = 2, EndTime = 9_000_000 },
            new() { ItemID = "also today", DisplaySetting = 2, EndTime = 9_000_000 },
            new() { ItemID = "tomorrow", DisplaySetting = 2, StartTime = 8_000_000, EndTime = 9_000_000 },
        ];
        var news = new NewsfeedController(items);
        news.DisplayNewsfeedPopup();
        Assert.False(news.HasNewsfeedUpdate());

        SetClock(8_000_000);
        Assert.Equal("tomorrow", news.GetPriorityNewsfeedItem()?.ItemID);
    }

    [Theory]
    [InlineData(0, 0, true, false, true)]
    [InlineData(1, 1, true, false, false)]
    [InlineData(2, 2, true, false, true)]
    [InlineData(0, 0, false, false, false)]
    [InlineData(0, 0, true, true, false)]
    public void An_interstitial_is_due_by_its_rule(int played, int sinceLast, bool hasReturned, bool isPremium, bool isDue)
    {
        RemoteDefaults.InterstitialConfigValues = new InterstitialConfig { Trigger = 1, Frequency = 2 };
        if (hasReturned)
            Settings.Set(ZavoController.SessionNumberSetting, 1);
        Account.battlePassData.IsPremium = isPremium;
        for (int i = 0; i < played; i++)
            ZavoController.Instance.MatchPlayed();
        Assert.Equal(isDue, new AdsController { matchesSinceLastInterstitial = sinceLast }.ShouldShowInterstitial());
    }

    [Fact]
    public void What_was_seen_of_a_promotion_outlasts_the_run()
    {
        var first = new PromoAdvertInteractionManager();
        first.IncrementNumberOfAdViews(4);
        first.IncrementNumberOfAdViews(4);
        first.DontShowAdvertAgain(5);

        var later = new PromoAdvertInteractionManager();
        Assert.Equal(
            (2, false, 0, true),
            (later.GetNumberOfAdViews(4), later.IsAdDisabledByUser(4), later.GetNumberOfAdViews(5), later.IsAdDisabledByUser(5)));
    }
}
