using ME.Data;
using VelderSpace;

namespace Zavo.Tests;

/// <summary>Which stretch of a match may be passed over, and when enough players want it.</summary>
public sealed class SkipTests : Fresh
{
    private readonly List<int> told = [];

    public SkipTests()
    {
        ME.MatchStatics.Reset();
        VornSkip.Instance.OnNewMatch();
        MatchdayData.instance.events.AddListener<VornSkipEvent>(skip => told.Add(skip.ID));
    }

    [Theory]
    [InlineData(9.9f, null)]
    [InlineData(10, 0)]
    [InlineData(15, 1)]
    [InlineData(20, 1)]
    [InlineData(30, 1)]
    [InlineData(30.1f, null)]
    public void Of_the_periods_that_hold_the_one_added_last_counts(float time, int? expected)
    {
        VornSkip.Instance.AddSkip(10, 20);
        VornSkip.Instance.AddSkip(15, 30);
        Assert.Equal([0, 1], told);
        Assert.Equal(expected, VornSkip.Instance.GetCurrentSkip(time, checkFwdsOverride: false)?.ID);
    }

    [Theory]
    [InlineData(5, null)]
    [InlineData(5.1f, 0)]
    public void Ahead_of_time_the_next_one_counts_within_fifteen_seconds(float time, int? expected)
    {
        VornSkip.Instance.AddSkip(20, 21);
        VornSkip.Instance.AddSkip(20, 25);
        Assert.Equal(expected, VornSkip.Instance.GetCurrentSkip(time, checkFwdsOverride: true)?.ID);
    }

    [Fact]
    public void A_player_has_one_vote_and_the_host_hears_it_only_from_his_own_machine()
    {
        List<string> sent = [];
        MatchdayData.instance.events.AddListener<VornSkipInputEvent>(vote => sent.Add(vote.playerID));
        VornSkip.Instance.AddSkipFromServer(3, 10, 20);
        VornSkip.Instance.AddSkipFromServer(3, 50, 60);
        VornSkip.Instance.OnSkipInput("me", 3, isLocalUser: true);
        VornSkip.Instance.OnSkipInput("me", 3, isLocalUser: true);
        VornSkip.Instance.OnSkipInput("you", 3, isLocalUser: false);
        SkipPeriod period = VornSkip.Instance.GetSkipByID(3)!;
        Assert.Equal((10, 2, "me//you//"), (period.startTime, period.skipValue, period.GetWhoWantToSkip()));
        Assert.Equal(["me"], sent);
    }

    [Fact]
    public void The_question_closes_with_the_match()
    {
        Show(VornSkipUI.Create());
        VornSkipUI question = VornSkipUI.Instance!;
        question.EnableSkipUI(new SkipPeriod(0, 10, 0));
        Assert.True(question.IsVisible());
        Step();
        Assert.False(question.IsVisible());
    }
}
