using ME;
using ME.Data;
using Platform;

namespace Desktop;

/// <summary>A short final with half time switched on, so that the match itself calls for the break and the cup.</summary>
public sealed class CupFinalScene : TestScene
{
    public CupFinalScene()
    {
        Step("go in at half time", static driver =>
        {
            driver.ReachKickOff();
            MatchdayData.matchFixture!.finalCompetitionFixture = true;
            driver.WaitFor("half time", static () => Cutscenes.Current == eCutScene.HalfTime);
            driver.Pass(3);
        });
        Step("play the second half on the chosen camera", static driver =>
        {
            driver.WaitFor("the second half",
                static () => Match is { currentPeriod: 1, engineStateVal: engineStates.PLAYER_IN_CONTROL });
            driver.Pass(2);
            MatchCameraController cameras = MatchCameraController.instance!;
            driver.Expect(cameras.currentCam == cameras.Vorn_CAM_SIDELINE && Framing.SeesBall(Camera.Main!), "it has the ball");
        });
        Step("lift the cup", static driver =>
        {
            // So short a match is mostly drawn.
            Match.matchStats.teams[TeamID.AWAY].score += 3;
            driver.WaitFor("the cup", static () => Cutscenes.Current == eCutScene.TrophyCelebration);
            driver.Pass(4.5);
            driver.Expect(driver.Read("Headline") == Match.AwayTeam.teamInfo.name, "the winners have it");
        });
        Step("see the match end", static driver => driver.WaitFor("the scene's end", static () => !Cutscenes.IsCutscenePlaying));
    }

    private static CutScenesController Cutscenes => CutScenesController.instance!;

    private static cMatch Match => SeController.instance.match;

    public override void Build(Scene scene)
    {
        GameStart.RegisterContent();
        scene.Add(new SceneObject("Rules")).Add(new Rule(static isOn => MatchFeaturePlaceholder.UseHalfTime = isOn));
        Zavo.MatchSceneBuilder.BuildFriendly(scene, seed: 11, minutes: 1);
    }
}
