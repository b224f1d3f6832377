using Desktop;
using ME;
using Platform;
using Xunit.Abstractions;
using Zavo;

public sealed class BroadcastTests(ITestOutputHelper output)
{
    [Theory]
    [InlineData(30)]
    [InlineData(60)]
    public void The_usual_view_keeps_the_ball_and_shows_its_man_large(int framesPerSecond)
    {
        var framing = new Framing();
        foreach (int seed in (int[])[11, 12, 13])
        {
            Showing.Open(new Friendly(seed)).WaitFor("the kick-off", static () => SeController.instance.matchStarted);
            framing.Watch(1f / framesPerSecond);
        }

        output.WriteLine(framing.ToString());
        Assert.True(framing.BallInPicture >= 0.995f && framing.ManPixels(0.5f) >= 70 && framing.Stands(0.95f) <= 1 / 6f,
            $"{framing}");
    }

    private sealed class Friendly(int seed) : TestScene
    {
        public override void Build(Scene scene) => MatchSceneBuilder.BuildFriendly(scene, seed);
    }
}
