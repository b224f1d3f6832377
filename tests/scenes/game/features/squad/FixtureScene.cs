/*
 * Looks at the next opponent and at the dialogs about an incomplete or unsaved line-up. The steps
 * build on each other: the opponent is viewed first with a failing server and then with a working
 * one, after which six places of the own team are emptied in memory. That same half-empty line-up
 * is counted by one dialog and saved by another. FailAt with a name makes that server call fail,
 * and FailAt without one ends the failures.
 */
using Platform;
using Zavo;
using Modal = Zavo.UIConstants.Modal;
using Result = Zavo.ZavoConstants.MatchResult;

namespace Desktop;

/// <summary>The next opponent before the match, and the small dialogs about the own line-up.</summary>
public sealed class FixtureScene : ClubScene
{
    public FixtureScene()
    {
        Step("look at the opponent while the server fails", static driver =>
        {
            FailAt("RetrievePlayerData");
            // With one of his players missing from the local data, the view has to ask the server,
            // and that call fails. A player the club owns too is passed over, so its own squad
            // keeps its data.
            StaticData.PlayerDataDict.Remove(Club.nextOpponent!.playerIDs.Last(static id => !Club.HasPlayer(id)));
            Press(driver, "ViewOpponent");
            WaitForToast(driver, "qev-something-went-wrong");
            driver.Expect(driver.Sees("TacticPitch") && driver.Find("Formations").Children.Count == 0, "his pitch stays empty");
        });
        Step("look again when it is well", static driver =>
        {
            FailAt();
            Press(driver, "CloseButton", "ViewOpponent");
            // The failed look left no children here; now the whole eleven has to appear.
            WaitFor(driver, () => driver.Find("Formations").Children.OfType<LineUpCard>().Count() == 11);
            driver.Expect(!driver.Sees("Warning"), "a new club need not fear him");
            driver.Expect(Club.Club.Kit.HomeID == Stored().Club.Kit.HomeID, "it still wears its own kit");
        });
        Step("look again with half a team", static driver =>
        {
            Press(driver, "CloseButton");
            // Starts at index 3 and covers six places, so 3 to 8 become -1, the mark of an empty
            // place. The dialog in the next step has to count these same six.
            Array.Fill(Club.Tactics.lineUp, -1, 3, 6);
            Club.nextOpponent!.lastFixtures = [Result.Win, Result.Lose, Result.Lose, Result.Draw, Result.Draw];
            // Home has to write his results anew before Form reads them there.
            ZavoController.Instance.Events.Emit(new UpdateTranslations());
            string atHome = Form(driver);
            Press(driver, "ViewOpponent");
            driver.Expect(driver.Sees("Warning"), "there is a warning");
            // The list is win, lose, lose, draw, draw, and the page shows it reversed. The letters
            // therefore read d, d, l, l, w, with the win at the far end.
            string latestLast = string.Concat("ddllw".Select(static letter => Translation.GetText($"{letter}")));
            driver.Expect(Form(driver) == atHome && atHome == latestLast, "his last results stand in the same order as at home");
        });
        Step("read why that team can't play", static driver =>
        {
            Press(driver, "CloseButton");
            ModalController.Instance.ShowModal(Modal.TacticsInvalid);
            driver.Wait(0.5);
            driver.Expect(driver.Read("EmptySlotsText") == Translation.WithNumber("zavo-tactics-empty-slots", 6),
                "its empty places are counted");
        });
        Step("save it while the server fails", static driver =>
        {
            Press(driver, "CloseButton", "Tactics");
            // The line-up must differ from the saved one, or TacticsChanged could not hold after
            // the failed save.
            AutoPick.SwapPlayers(1, 3);
            FailAt("SaveUserZavo");
            ModalController.Instance.ShowModal(Modal.SaveTactics);
            driver.Wait(0.5);
            driver.Press("Save");
            WaitForToast(driver, "qev-something-went-wrong");
            driver.Expect(driver.Sees("Save") && TacticsController.GetInstance().TacticsChanged(), "the question stays");
        });
        Step("save it when the server is well", static driver =>
        {
            FailAt();
            // The toast of the failed save must be gone first, so that the wait below meets only
            // the new one.
            WaitFor(driver, () => !driver.Sees("Toast"));
            driver.Press("Save");
            WaitForToast(driver, "zavo-tactics-saved");
            driver.Expect(Stored().LineUp.SequenceEqual(Club.Tactics.lineUp), "the server has it");
            // This dialog can be met on the way to a match, but saving here must leave the tactics
            // page open.
            driver.Expect(UIController.CurrentScreen == UIConstants.Screen.Tactics, "no match has begun");
        });
        Step("read the code of conduct", static driver =>
        {
            ModalController.Instance.ShowModal(Modal.CodeOfConduct);
            WaitFor(driver, () => !driver.Sees("Toast"));
        });
    }

    /// <summary>
    /// Joins the letters of the five result badges, left to right by number. Home and the
    /// opponent's view both name the panel Team2, so the same reading serves for both.
    /// </summary>
    private static string Form(Driver driver) =>
        string.Concat(Enumerable.Range(0, 5).Select(
            place => ((Badge)driver.Find("Team2").FindAnywhere($"Result{place}")!).Label.Value));

    private static ZavoAccount Club => ZavoController.Zavoaccount;
}
