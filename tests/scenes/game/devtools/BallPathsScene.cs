/*
 * Drives the ball along paths from a generator, and checks it against a figure that plays the
 * movements to go with them. The maker fills the timeline in ways, the timer says which moment of
 * it is shown, and RAnimBall is the ball that follows. A step sets the maker's switches and then
 * generate, lets a few frames pass, and may move the timer to the moment it wants to look at. The
 * last step uses a second ball, moved by the time in thrown alone.
 */
using System.Numerics;
using Desktop;
using ME.Data;
using Platform;
using VisualEngine;

namespace Zavo;

/// <summary>A ball on made-up ways, on the way of the kick-ups, and in a flight that ends in a roll.</summary>
public sealed class BallPathsScene : TestScene
{
    private readonly GenerateDebugBallPositions maker = new();
    private readonly RAnimationBallMoniter ways = new();
    private readonly GameTimer timer = new();
    private readonly BallPathTest thrown = new();
    private readonly Debug_PlayAnimationAtTime character = new();

    public BallPathsScene()
    {
        Step("let it wander", driver =>
        {
            maker.randomPoints = maker.generate = true;
            driver.Wait(2);
            driver.Expect(ways.PositionTimeline.Count == 11, "it has ten ways to go");
            driver.Expect(RAnimBall.Instance!.Object.Position != default, "it is on the first");
        });
        Step("keep it up", driver =>
        {
            // The paths of the step before are still in the timeline, and would be mixed with the
            // new ones.
            Restart();
            maker.animatedPath = maker.generate = true;
            driver.Step(2);
            driver.Expect(character.toPlay?.Name == "Kick Ups", "the figure plays the kick-ups");
            // Jumps half a second into the last movement instead of waiting for the ball to get
            // there.
            timer.GameTime = ways.GetLastBallMovement()!.StartTime + 0.5f;
            driver.Step(2);
            // The height is left out, since a ball kept up may be well above his feet and still be
            // his; the distance over the ground is what counts.
            Vector3 gap = (RAnimBall.Instance!.Object.Position - character.Object.Position) with { Y = 0 };
            driver.Expect(gap.Length() < 1.5f, $"the ball is at his feet, not {gap.Length()} m away");
        });
        Step("receive it and send it on", driver =>
        {
            Restart();
            (maker.animatedPath, maker.queryTest, maker.generate) = (false, true, true);
            driver.Step(3);
            driver.Expect(!maker.generate && maker.results!.m_results.Count > 0, "the library has movements for it");
            timer.GameTime = ways.GetLastBallMovement()!.StartTime;
            driver.Step(2);
            Vector3 gap = (RAnimBall.Instance!.Object.Position - character.Object.Position) with { Y = 0 };
            driver.Expect(gap.Length() < 1.5f, $"he meets the ball, not {gap.Length()} m away");
        });
        Step("throw another, which rolls on", driver =>
        {
            thrown.time = 0.5f;
            driver.Step();
            driver.Expect(thrown.ball!.Position.Y > 1, "it flies");
            thrown.time = 1.5f;
            driver.Step();
            // ContactsScene puts a ball on the ground at a height of 0.11, so 0.12 leaves a
            // hundredth to spare, too little for a bounce.
            driver.Expect(thrown.ball.Position.Y < 0.12f, "it rolls");
        });
    }

    public override void Build(Scene scene)
    {
        GameStart.RegisterContent();
        SceneObject ball = PlaybackStage.PutUp(scene);
        _ = new VisualEngineManager();
        // Makes the timer's GameTime the time that the handler gives out, so setting the timer in
        // a step moves the playback too.
        MatchdayData.instance.GetSeControllerTimeHandler.Register(() => timer.GameTime);
        PlaybackStage.AddFigure(scene, "Duarte", TeamID.HOME, 10, default).Add(character);
        SceneObject tools = scene.Add(new SceneObject("Ball paths"));
        tools.Add(timer);
        tools.Add(ways);
        tools.Add(maker);
        maker.tags = AnimationLibraryTag.Control;
        ball.Add<RAnimBall>();
        SceneObject other = Resources.Instantiate("MatchBall", scene.Root)!;
        other.Name = "ball";
        tools.Add(thrown);
        DebugLineView.Open();
        scene.Add(new Widget { Content = [new Inspector(tools)] });
    }

    /// <summary>
    /// Empties the timeline and goes back to its start, time and index together, as an old index
    /// would point into paths that are gone. Of the maker's switches it resets randomPoints alone.
    /// </summary>
    private void Restart()
    {
        maker.randomPoints = false;
        ways.PositionTimeline.Clear();
        (timer.GameTime, ways.CurrentIndex) = (0, 0);
    }
}
