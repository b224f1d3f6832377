using ME;
using ME.Data;
using Platform;
using Zavo;

namespace Desktop;

/// <summary>A match of which only the figures are seen, and its goals.</summary>
public sealed class QuickMatchScene : TestScene
{
    public QuickMatchScene()
    {
        Step("read the first name", static driver =>
        {
            driver.SkipUntil("a goal or a card",
                static () => QuickMatchEventsParent.Instance?.Children.Any(static side => side.Children.Count > 0) == true);
            driver.Wait(0.3);
            driver.Expect(driver.Sees("ShowGoals") && !driver.Sees("Resume"), "there is no pitch to go back to");
        });
        Step("leave out its goals", static driver =>
        {
            // While a goal is shown, the figures take no press.
            driver.SkipUntil("the figures", static () => OverviewParent.Instance!.isOpen());
            driver.Wait(0.3);
            driver.Press("ShowGoals");
            driver.Expect(!SeController.instance.quickMatchHighlightsEnabled && !driver.Sees("ShowReplay"),
                "without them there are no replays");
        });
    }

    public override void Build(Scene scene)
    {
        GameStart.RegisterContent();
        Settings.Set(MatchdayConstants.PREFS_MATCH_QUICK_GOALS, 1);
        scene.Add(new SceneObject("Rules")).Add(new Rule(static isOn => Settings.Set(
            MatchdayConstants.PREFS_HIGHLIGHT_MODE, isOn ? SeController.HIGHLIGHT_NONE : SeController.HIGHLIGHT_KEY)));
        MatchSceneBuilder.BuildFriendly(scene, seed: 11, minutes: 20);
    }
}
