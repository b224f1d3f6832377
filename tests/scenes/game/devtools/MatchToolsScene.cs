/*
 * Works the developers' panels over a friendly that is really running, from kick-off to a forced
 * win. The steps share one match through the static controller and must run in order: the first
 * brings it to open play, and each puts its panel or speed back so that the next finds the match
 * running as usual. Most steps press a button and then read the controller's state; Passed
 * measures how match time moves while a key is held.
 */
using Desktop;
using ME;
using ME.Data;
using Platform;

namespace Zavo;

/// <summary>The developers' panels over a running match.</summary>
public sealed class MatchToolsScene : TestScene
{
    private static SeController Scene => SeController.instance;

    public override string Name => "match-tools";

    public MatchToolsScene()
    {
        Step("open the match's switches, and slow it down", driver =>
        {
            driver.ReachKickOff();
            driver.SkipUntil("open play", static () => Scene.match.engineStateVal == engineStates.PLAYER_IN_CONTROL);
            driver.Press("Open Match");
            driver.Expect(driver.Sees("Use aheadTime"), "the switches are listed");
            Scene.debugOptions!.Find<Slider>("Scroll View/Viewport/Content/DebugSliderRow(Clone)/Slider")!.Value = 0.5f;
            driver.Step(2);
            driver.Expect(Scene.debugGameSpeed == 0.5f, "the match runs at half speed");
            // Full speed is needed again because the next step measures match time against the
            // window's.
            Scene.debugOptions!.Find<Slider>("Scroll View/Viewport/Content/DebugSliderRow(Clone)/Slider")!.Value = 1;
            driver.Press("Open Match");
        });
        Step("take the time in hand, slow it down and turn it back", driver =>
        {
            driver.Press(Key.Space);
            // While the match is paused, a held second may move its time by less than 0.01.
            driver.Expect(MathF.Abs(Passed(driver, Key.Digit0)) < 0.01f, "the match stands");
            driver.Press(Key.Space);
            // One held second should give about 0.1 seconds of match time, and with Backspace
            // about -1. The ranges leave room for the length of a frame.
            driver.Expect(Passed(driver, Key.Digit3) is > 0.05f and < 0.15f, "it runs at a tenth of its speed");
            driver.Expect(Passed(driver, Key.Backspace) is > -1.1f and < -0.9f, "it runs backwards");
        });
        Step("look at the second panel, and kick the ball out", driver =>
        {
            driver.Press("Open Debug");
            driver.Press("Kick out of play");
            // The comparison takes in OUT_OF_PLAY and the states numbered after it, so the wait
            // still ends if the match has already moved on to a later one.
            driver.SkipUntil("a restart", static () => Scene.match.engineStateVal >= engineStates.OUT_OF_PLAY);
            driver.Press("Open Debug");
        });
        Step("stop at the editor, and go on", driver =>
        {
            driver.Press("Open Editor");
            driver.Wait(0.5);
            driver.Expect(Scene is { inEditMode: true, matchPaused: true }, "the match stands");
            driver.Press("Open Editor");
            driver.Wait(0.5);
            driver.Expect(Scene is { inEditMode: false, matchPaused: false }, "it goes on");
        });
        Step("look through the free camera, and move it", driver =>
        {
            driver.Press("Open Camera");
            driver.Press("Open Match");
            SceneObject camera = MatchCameraController.instance!.CUSTOM_CAM!.Object;
            float place = camera.Position.X;
            // The slider has no telling name of its own, so it is reached through the row it
            // shares with its label.
            var slider = (Slider)driver.Find("Debug Cam X").Parent!.Find("Slider")!;
            slider.Value = 20;
            driver.Wait(2);
            // The slider's value is added to where the camera stood: from 3.5, a value of 20 leads
            // to 23.5. The two seconds give it time to get there.
            driver.Expect(MathF.Abs(camera.Position.X - place - 20) < 0.01f, "it stands twenty metres on");
        });
        Step("read what the controller tells of itself", driver =>
        {
            driver.Press("Open Match");
            driver.Press("Open Camera");
            driver.Press(Key.Semicolon);
            driver.Wait(0.1);
            driver.Expect(driver.Read("DebugReadout").Contains("speedLevel: "), "its times are listed");
            driver.Expect(driver.Read("DebugReadoutStates").Contains("A: ["), "so are the stored states");
        });
        Step("press every rule twice", driver =>
        {
            // The second press of the key puts the readout away before the rules are opened.
            driver.Press(Key.Semicolon);
            driver.Press("Open Rules");
            var menu = Scenes.FindFirst<MatchSettingsDebugMenu>()!;
            foreach (SceneObject row in menu.TemplateToggleRow.Parent!.Children)
            {
                string label = row.Find<Text>("Label")!.Value;
                // Hidden rows and rows without a button can't be pressed. The three Force rows are
                // left out because they would decide the match before the next step does.
                if (!row.IsActive || row.Find<Button>("Button") is not { } button
                    || label is "Force Win" or "Force Draw" or "Force Loss")
                    continue;
                driver.Press(button);
                if (label == "Ball Path Markers:")
                    driver.Expect(!Scene.match.ball.EnableBallPath, "the ball's path isn't drawn any more");
                // The second press turns the rule back, so the match goes on with the rules it
                // had.
                driver.Press(button);
            }
            menu.DoubleTapSlider.Value = 0.5f;
            driver.Expect(driver.Sees("0.5  Double Tap Time:"), "the slider tells its value");
        });
        Step("win at once", driver =>
        {
            driver.Press(driver.Find<Text>("Force Win").Parent!.Find<Button>("Button")!);
            TeamID user = Scene.homeAway;
            // The goals are read for the side the user plays, which may be home or away.
            driver.Expect(Scene.match.matchStats.teams[user].score == 4, "the user has four goals");
            driver.SkipUntil("the end", static () => Scene.matchFinished);
        });
    }

    /// <summary>The match's seconds in one of the window's, while a key is held.</summary>
    private static float Passed(Driver driver, Key held)
    {
        // The difference is signed, so a match running backwards gives a negative result.
        float before = Scene.time;
        driver.Hold(held, 1);
        return Scene.time - before;
    }

    public override void Build(Scene scene)
    {
        // The tools are switched on before the match is built. The fixed seed makes the same match
        // each time.
        DeveloperTools.AreOnWithoutAccount = true;
        MatchDriving.BuildFriendly(scene, seed: 4);
    }
}
