using Desktop;
using ME;
using ME.Data;
using Platform;
using Xunit.Abstractions;
using Zavo;

public sealed class BroadcastTests(ITestOutputHelper output)
{
    [Theory]
    [InlineData(30)]
    [InlineData(60)]
    public void The_usual_view_keeps_the_ball_and_shows_its_man_large_and_the_goals(int framesPerSecond)
    {
        var framing = new Framing();
        foreach (int seed in (int[])[11, 12, 13])
        {
            Showing.Open(new Friendly(seed)).WaitFor("the kick-off", static () => SeController.instance.matchStarted);
            framing.Watch(1f / framesPerSecond);
        }

        output.WriteLine(framing.ToString());
        Assert.True(framing.BallInPicture >= 0.995f && framing.ManPixels(0.5f) >= 70 && framing.Stands(1) <= 1 / 6f
            && framing.GoalsInPicture >= 0.8f, $"{framing}");
    }

    [Fact]
    public void An_own_goal_is_not_celebrated_and_is_replayed_towards_the_goal_that_it_went_into()
    {
        Driver driver = Showing.Open(new Friendly(PlayedMatch.SeedWithGoals()));
        driver.ReachKickOff();
        SeController scene = SeController.instance;
        (TeamID credited, bool wasCelebrated) = (TeamID.UNDEFINED, false);
        scene.OnStateShown += state =>
        {
            if (state.goal is not { } goal)
                return;
            credited = goal.side;
            var defender = new cPlayerID(3, cSoccerEngine.otherTeam(credited));
            state.engineStateInfo.Set("players", new[] { defender, defender });
            state.engineStateInfo.Set("goalType", (int)goalTypes.OWN_GOAL);
        };

        driver.WaitFor("the replay", () =>
        {
            wasCelebrated |= CutScenesController.instance!.Current == eCutScene.Goal;
            return scene.IsInReplay;
        });

        Assert.False(wasCelebrated);
        Assert.Equal(scene.match.teams[credited].goalDirection, VornReplayCameraController.Instance!.PlayersGoalDirection);
    }

    private sealed class Friendly(int seed) : TestScene
    {
        public override void Build(Scene scene) => MatchSceneBuilder.BuildFriendly(scene, seed);
    }
}
