/*
 * Plays one launch against a server that fails on demand, up to a founded club, and then reloads
 * the account as banned. The constructor just lists the steps; Build makes the server fail before
 * they run, so the first load ends at TryAgainButton. The steps share one running game and one
 * server, and each starts on the page that the one before has left, so their order can't be
 * changed. FailAt with a name makes that request fail, and without one lets the next try succeed.
 * The names go through Found, and BeToldTheLength adds the check for a refused length.
 */
using Platform;
using Zavo;

namespace Desktop;

/// <summary>
/// A first start on a bad day: the loading fails, names are refused, and the server goes while the club is founded.
/// </summary>
public sealed class ArrivalScene : ClubScene
{
    public ArrivalScene() : base(isFoundedAtOnce: false)
    {
        Step("wait while the catalogue is asked for", static driver => WaitFor(driver, () => driver.Sees("LoadingSpinnerLogo")));
        Step("be offered another try", static driver => WaitFor(driver, () => driver.Sees("TryAgainButton")));
        Step("look into the settings meanwhile", static driver =>
        {
            driver.Press("Settings");
            driver.Wait(0.5);
            driver.Press("CloseButton");
            driver.Wait(0.5);
            driver.Expect(driver.Sees("TryAgainButton") && !driver.Sees("CurrencyBar"), "the page is as it was");
        });
        Step("try again when the server is well", static driver =>
        {
            FailAt();
            driver.Press("TryAgainButton");
            AcceptTerms(driver);
        });
        Step("give no name", static driver => BeToldTheLength(driver, ""));
        Step("give one of nineteen letters", static driver => BeToldTheLength(driver, "Harbour Town United"));
        Step("give one with a banned word", static driver =>
        {
            // The banned word stands behind a prefix, so the refusal shows that it is looked for
            // within the name and not just compared with the whole.
            Found(driver, "FC " + StaticData.BannedWords[0]);
            driver.Wait(0.5);
            driver.Expect(driver.Sees("BannedWordModal"), "the reason is given");
        });
        Step("give a good one while the server is gone", static driver =>
        {
            driver.Press("ContinueButton");
            StopServer();
            Found(driver, "Harbour Town");
            WaitForToast(driver, "qev-something-went-wrong");
        });
        Step("have it back, but failing", static driver =>
        {
            StartServer(failsAt: "InitialiseUserZavo");
            driver.Wait(3);
            // Pressed directly and not through Found, which would write the name again and so hide
            // whether the field had kept it.
            driver.Press("CreateButton");
            WaitForToast(driver, "qev-something-went-wrong");
            driver.Expect(driver.Find<TextField>("InputField").Value == "Harbour Town", "the name is still there");
        });
        Step("press again when it is well", static driver =>
        {
            FailAt();
            driver.Press("CreateButton");
            SkipToSummary(driver);
            CollectFirstPlayers(driver);
        });
        Step("load again as a banned user", static driver =>
        {
            // The flag is set on the account in memory, just before the load. That load isn't
            // awaited; its outcome is seen by waiting for the modal.
            ZavoController.Zavoaccount.isBanned = true;
            _ = ZavoController.Instance.LoadGameData();
            WaitFor(driver, () => driver.Sees("BannedModal"));
            driver.Expect(!driver.Sees("ContinueButton") && !driver.Sees("CloseButton"), "no button leads on");
            driver.Press(Key.Escape);
            // Escape may bring up the question about quitting, and this button answers it by
            // staying. After both, the ban must still be there and the question gone.
            driver.Press("StayButton");
            driver.Wait(0.5);
            driver.Expect(driver.Sees("BannedModal") && !driver.Sees("QuitQuestion"), "nothing closes it but leaving the game");
        });
    }

    public override void Build(Scene scene)
    {
        base.Build(scene);
        FailAt("GetUpdatedPacks");
    }

    /// <summary>
    /// Serves both ends of the range: the empty name and "Harbour Town United", which has 7 + 1 + 4
    /// + 1 + 6 = 19 letters, must each bring a message naming the limit of 18.
    /// </summary>
    private static void BeToldTheLength(Driver driver, string name)
    {
        Found(driver, name);
        driver.Wait(0.5);
        driver.Expect(driver.Read("Toast").Contains("18") && driver.Sees("CreateButton"), "the name is refused for its length");
    }

    /// <summary>After the last message has gone. The field itself takes no nineteenth key.</summary>
    private static void Found(Driver driver, string name)
    {
        // Two refusals in a row can show the same words. Without this wait, the check after the
        // second could read the first one's message and pass.
        WaitFor(driver, () => !driver.Sees("Toast"));
        driver.Find<TextField>("InputField").Value = name;
        driver.Press("CreateButton");
    }
}
