using ME;
using Platform;
using Zavo;
using Choice = ME.Data.MatchdayConstants.CameraMode;

namespace Desktop;

/// <summary>One match through the four play cameras, and a goal from its celebration to the next kick-off.</summary>
public sealed class CamerasScene : TestScene
{
    public CamerasScene()
    {
        Step("watch from the usual place", static driver =>
        {
            driver.ReachKickOff();
            driver.Pass(9);
        });
        foreach (Choice choice in (Choice[])[Choice.Panoramic, Choice.TV, Choice.Stadium, Choice.Sideline])
        {
            Step($"choose the camera {choice}", driver =>
            {
                Cameras.SelectedCameraMode = choice;
                driver.Pass(2);
                driver.Expect(Camera.Shown.Count == 1 && Framing.SeesBall(Camera.Main!), "one camera draws, and it has the ball");
            });
        }

        float goalTime = 0;
        Step("see a goal celebrated", driver =>
        {
            driver.WaitFor("a goal", static () => Match.match.engineStateVal == engineStates.GOAL);
            goalTime = Match.match.time;
            driver.Pass(6);
        });
        Step("see it again", driver =>
        {
            driver.WaitFor("the replay", static () => Match.IsInReplay);
            driver.Expect(MathF.Abs(goalTime - 6 - Match.time) < 0.1f, "it begins 6 s before the goal");
            driver.Pass(4);
            driver.Expect(driver.Sees(Translation.GetText("broadcast-replay")), "it is marked as a replay");
        });
        Step("slowly at the shot", driver =>
        {
            driver.WaitFor("slow motion", static () => Match.timeScaleVal < 0.11f);
            driver.Pass(0.7);
            float shot = Match.match.stateHistory.Find(state => state.time == goalTime)!.lastShotTime;
            driver.Expect(MathF.Abs(Match.time - shot) < 0.5f && Framing.SeesBall(Camera.Main!), "the shot is what is seen");
        });
        Step("and into the net", driver => driver.WaitFor("the goal", () => Match.time > goalTime + 0.2f));
        Step("skip the rest", static driver =>
        {
            driver.Press(Key.Space);
            driver.Pass(2);
            driver.Expect(!Match.IsInReplay && Cameras.currentCam == Cameras.Vorn_CAM_SIDELINE, "play is back on its camera");
        });
    }

    private static SeController Match => SeController.instance;

    private static MatchCameraController Cameras => MatchCameraController.instance!;

    public override void Build(Scene scene)
    {
        GameStart.RegisterContent();
        MatchSceneBuilder.BuildFriendly(scene, PlayedMatch.SeedWithGoals());
    }
}
