namespace Engine.Tests.Core;

public class HeadlessMatchTests
{
    private static HeadlessMatch Play(int seed, float frameSeconds)
    {
        var match = new HeadlessMatch(FixtureMaker.Make(seed));
        match.Play(frameSeconds);
        return match;
    }

    [Fact]
    public void A_match_ends_without_an_error_and_is_the_same_at_every_frame_rate()
    {
        using var log = new LoggedLines();
        var first = Play(7, 1f / 30f);
        Assert.True(first.IsOver);
        Assert.True(first.Stats.teams[TeamID.HOME].pass + first.Stats.teams[TeamID.AWAY].pass > 10);
        Assert.Equal(first.Hash, Play(7, 1f / 144f).Hash);
        Assert.Equal(first.Hash, Play(7, 0.25f).Hash);
        Assert.Empty(log.Errors);
    }
}
