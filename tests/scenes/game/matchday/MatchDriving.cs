using Assets.Character;
using ME;
using ME.Data;
using Platform;
using VisualEngine;

namespace Desktop;

/// <summary>Ways through the parts of a match that a scene is not about.</summary>
public static class MatchDriving
{
    private const int MostFrames = 60 * 200, MostLoadingFrames = 12000;

    public static SideHandover Handover => SwipeKickInputController.Instance.Handover;

    /// <param name="minutes">More for whoever waits for what a short match may not bring.</param>
    public static void BuildFriendly(Scene scene, int seed, float minutes = Zavo.OfflineMatchLoader.UsualMinutes)
    {
        GameStart.RegisterContent();
        Zavo.MatchSceneBuilder.BuildFriendly(scene, seed, minutes);
    }

    /// <summary>Loads one to its end without a window, in the same frames for the same seed.</summary>
    public static void LoadFriendly(int seed, float frameSeconds)
    {
        GameStart.RegisterContent();
        // Loading makes these on other threads, and waits for as many frames as that takes.
        MovementAssets.Load();
        Resources.Load<IReadOnlyList<Mesh>>(PlayerModelStaticData.CharacterMeshes);
        // So are sounds, and what follows upon one that has ended draws chance.
        Settings.Set("SFX", 1);
        Chance.Seed(seed);
        Scenes.Register("Friendly", scene => Zavo.MatchSceneBuilder.BuildFriendly(scene, seed));
        Scene? last = Scenes.Active;
        Scenes.Load("Friendly");
        for (int frame = 0; Scenes.Active == last || SeController.instance is not { MatchLoadersComplete: true }; frame++)
        {
            if (frame == MostLoadingFrames)
                throw new DriverException($"The match of seed {seed} did not load; the log above says why.");
            Thread.Sleep(10);
            GameLoop.Step(frameSeconds);
        }
    }

    /// <summary>For the next match of a club, before its interface is built.</summary>
    public static void SwitchTacticsOn(float minutes)
    {
        Scenes.SceneLoaded += SwitchOn;

        void SwitchOn(Scene loaded)
        {
            if (loaded.Name != MatchdayConstants.MATCH_SCENE)
                return;
            Scenes.SceneLoaded -= SwitchOn;
            MatchdayFeatures.Instance.AddFeature(MatchdayFeature.Tactics);
            MatchAnswers.Give(minutes);
            loaded.Add(new SceneObject("Rules")).Add(new Rule(static isOn => MatchFeaturePlaceholder.UseGoalWinCount = !isOn));
        }
    }

    /// <summary>Through the loading and the line-up, until the page offers its controls.</summary>
    public static void ReachKickOff(this Driver driver)
    {
        driver.SkipUntil("the kick-off", () => SeController.instance is { completedFirstUpdate: true } scene
            && !scene.ShouldControlsBeHidden());
        driver.Step();
    }

    /// <summary>Where a match stands that doesn't go on.</summary>
    internal static string Stand() => SeController.instance is not { match: { } match } scene
        ? "there is no match"
        : $"the match stands at {scene.time:F1} of {match.time:F1} s in state {match.engineStateVal}, paused {scene.matchPaused} "
            + $"{scene.manualPaused}, speed {scene.TimeScale}, replay {scene.IsInReplay}, "
            + $"finished {scene.matchFinished}, clock {Clock.Scale}, dialogs {Zavo.ModalController.Instance?.ModalCount}";

    /// <summary>Plays on as somebody who skips every scene and replay.</summary>
    public static void SkipUntil(this Driver driver, string awaited, Func<bool> hasCome)
    {
        for (int frame = 0; !hasCome(); frame++)
        {
            // Loading waits for other threads, which the frames of a test outrun.
            if (SeController.instance is not { MatchLoadersComplete: true })
                Thread.Sleep(5);
            driver.Expect(frame < MostFrames, $"{awaited} comes, {Stand()}");
            if (SeController.instance is { skipButtonShown: true })
                driver.Press(Key.Space);
            driver.Step();
        }
    }
}
