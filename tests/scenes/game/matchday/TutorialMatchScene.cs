using MatchTutorial;
using Platform;
using Zavo;

namespace Desktop;

/// <summary>The match of lessons by itself, from the menus and back to them.</summary>
public sealed class TutorialMatchScene : ClubScene
{
    public TutorialMatchScene()
    {
        Step("leave the menus for it", static driver =>
        {
            WaitUntilSaved(driver);
            driver.Press(PadButton.Down);
            ResourceController.LoadTutorialScene();
            driver.SkipUntil("the controls", static () => AnalogInputController.Instance.Exists());
            driver.Expect(InputDevice.IsGamepad, "it begins with the names of the gamepad's buttons");
            driver.ReachKickOff();
            driver.Expect(Scenes.FindFirst<MatchTutorialController>() != null, "it teaches");
        });
        Step("play to the end and go back", static driver =>
        {
            long cash = ZavoController.Zavoaccount.ZavoCash;
            PlayToTheEnd(driver);
            WaitFor(driver, () => driver.Sees("ContinueButton"));
            driver.Press("ContinueButton");
            WaitForLanding(driver);
            driver.Expect(ZavoController.Zavoaccount.ZavoCash == cash, "it counts for nothing");
            driver.Expect(Errors.Count == 0, $"the log has no error, not {string.Join(", ", Errors)}");
        });
    }
}
