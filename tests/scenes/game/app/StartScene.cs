/*
 * Walks through what can hold a user up before the game, with steps that share one scene and run
 * in order. Build puts up a loading picture and a version modal; the third step removes both, adds
 * the UIController and goes on by changing its screen. The version and the maintenance record are
 * set in CustomerDataController before the part that shows them is opened.
 */
using Platform;
using Zavo;
using Screen = Zavo.UIConstants.Screen;

namespace Desktop;

/// <summary>What stands between a user and the game: loading, an old version, a server that is being looked after.</summary>
public sealed class StartScene : TestScene
{
    public StartScene()
    {
        Step("fill the bar", static driver =>
        {
            var picture = (LoadingPicture)driver.Find("Canvas");
            (picture.Words.Value, picture.Fill) = (Translation.GetText("loading-players"), 0.6f);
            driver.Expect(driver.Sees(Writing.Percent(60)), "it says how far it is");
        });
        Step("have too old a version", static driver =>
        {
            CustomerDataController.Instance.CustomerDataHolder.Metadata.Version.Android = ["2.0.0"];
            Scenes.Find("VersionControlModal")!.SetActive(true);
            driver.Wait(0.5);
            driver.Expect(driver.Sees("Primary"), "there is a way to a newer one");
        });
        Step("meet the introduction", static driver =>
        {
            // Both were put up by Build; they go before the UIController comes, so that its
            // screens don't share the view with them.
            driver.Find("Canvas").Destroy();
            driver.Find("VersionControlModal").Destroy();
            UIController.AddTo(Scenes.Active!);
            UIController.Instance.ChangeScreen(Screen.TemporaryOnboarding);
            driver.Wait(0.5);
        });
        Step("come while the server is looked after", static driver =>
        {
            CustomerDataController.Instance.maintenance = new Maintenance { Enabled = true, Reason = "qev-back-soon" };
            UIController.Instance.ChangeScreen(Screen.MaintenanceMode);
            driver.Wait(0.5);
            driver.Expect(driver.Sees("ReasonText"), "the reason is given");
        });
    }

    public override void Build(Scene scene)
    {
        GameStart.RegisterContent();
        GameObjects.Make();
        // CurrentScreen is static, so a screen left from an earlier scene would otherwise still
        // count here.
        UIController.CurrentScreen = Screen.None;
        scene.Add(new LoadingPicture("Text") { Name = "Canvas" });
        scene.Add(VersionControlModal.Make());
    }
}
