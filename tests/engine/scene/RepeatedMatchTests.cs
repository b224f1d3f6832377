namespace Engine.Tests.Scene;

public class RepeatedMatchTests
{
    /// <summary>What a window gives on a busy machine, the longest step included.</summary>
    private static readonly float[] windowFrames = [1 / 144f, 1 / 60f, 1 / 61f, 0.1f, 1 / 30f, 0.045f];

    [Fact]
    public void A_second_and_third_match_in_one_run_are_what_they_would_be_alone()
    {
        ulong first = Play(11, [1 / 30f], isWatched: false);
        ulong between = Play(12, windowFrames, isWatched: true);
        ulong again = Play(11, windowFrames, isWatched: true);

        Assert.NotEqual(first, between);
        Assert.Equal(first, again);
    }

    private static ulong Play(int seed, float[] frames, bool isWatched)
    {
        var game = new HeadlessMatch(FixtureMaker.Make(seed));
        DeedLog? log = isWatched ? new DeedLog() : null;
        for (int i = 0; !game.IsOver && game.Time < 1000; i++)
        {
            game.Step(frames[i % frames.Length]);
        }
        log?.Stop();
        Assert.True(game.IsOver);
        return game.Hash;
    }
}
