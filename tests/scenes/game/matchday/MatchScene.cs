using System.Numerics;
using ME;
using Platform;
using Zavo;

namespace Desktop;

/// <summary>A match of two computer sides with everything that its viewer can do.</summary>
public sealed class MatchScene : TestScene
{
    public MatchScene()
    {
        Step("skip the line-up and watch the kick-off", driver =>
        {
            driver.ReachKickOff();
            driver.Wait(8);
            driver.Expect(driver.Read("Clock") != "3:00", "the clock runs");
        });
        Step("follow a lofted ball along its path", driver =>
        {
            driver.SkipUntil("a lofted ball", () => Scenes.FindFirst<BallTravelPath>() is { Object.IsActive: true });
            driver.Wait(0.5);
            driver.Expect(Scenes.FindFirst<BallTargetPoint>() is { Object.IsActive: true }, "its landing place is marked");
            Vector3 ball = SeController.instance.ballVisual!.Position;
            driver.Expect(Scenes.FindFirst<BallTravelPath>()!.Object.Children.Count(dot => dot.ActiveSelf
                && Vector3.Distance(dot.Position, ball) > 2) > 3, "dots lead there");
        });
        Step("see a goal again, and the net give way", driver =>
        {
            SeController scene = SeController.instance;
            scene.debugGameSpeed = 10;
            driver.SkipUntil("a goal", () => scene.match.engineStateVal == engineStates.GOAL);
            scene.debugGameSpeed = 1;
            driver.SkipUntil("its replay", () => scene.IsInReplay);
            while (scene.IsInReplay && scene.time < scene.replayEndTime - SeController.REPLAY_START_DELAY + 0.25f)
                driver.Step();
            driver.Expect(Scenes.FindAll<NetCloth>(includeHidden: false).Count == 1, "the net at that end moves");
        });
        Step("play the home side yourself", driver =>
        {
            driver.SkipUntil("the restart", () => SeController.instance.IsInKickOff());
            driver.Wait(3);
            driver.ReachKickOff();
            driver.Press("Play");
            driver.Hold(Key.D, 0.5);
            driver.Expect(driver.Sees(Translation.GetText("match-watch")), "the computer can be asked back");
        });
        Step("stop the time", driver =>
        {
            driver.Press("Pause");
            driver.Wait(0.5);
            float stopped = SeController.instance.time;
            driver.Wait(0.5);
            driver.Expect(SeController.instance.time == stopped, "the match stands still");
        });
    }

    public override void Build(Scene scene) => MatchDriving.BuildFriendly(scene, PlayedMatch.SeedWithGoals());
}
