using ME;
using ME.Data;
using Platform;
using Zavo;

namespace Desktop;

/// <summary>A match of the club with tactics switched on.</summary>
public sealed class SubstitutionsScene : ClubScene
{
    private int[] saved = [], planned = [];

    public SubstitutionsScene()
    {
        Step("open the tactics behind a wipe", driver =>
        {
            saved = [.. ZavoController.Zavoaccount.Tactics.lineUp];
            // Long enough for play to stop once.
            MatchDriving.SwitchTacticsOn(minutes: 20);
            BeginMatch(driver);
            MatchDriving.Handover.GiveBack();
            Open(driver);
        });
        Step("see the wipe go", SeeWipeEnd);
        Step("keep the keeper in goal", driver =>
        {
            Swap(driver, 0, 5);
            driver.Expect(Pending.SequenceEqual(saved) && Card(0).PlayerID == saved[0], "nothing has changed");
        });
        Step("change three men and be refused the fourth", driver =>
        {
            int[] bench = [.. Enumerable.Range(11, 5).Where(static slot => (Card(slot).playerPosition & 1) == 0)];
            for (int i = 0; i < 4; i++)
                Swap(driver, bench[i], 10 - i);
            driver.Expect(Enumerable.Range(0, 3)
                .All(i => Card(10 - i).PlayerID == saved[bench[i]] && Card(bench[i]).PlayerID == saved[10 - i]),
                "three pairs of cards have changed places");
            driver.Expect(Card(7).PlayerID == saved[7] && driver.Sees(Translation.GetText("swaperr-used-subs")),
                "the fourth is refused");
            driver.Expect(driver.Read("changesRemainingText") == "0", "none is left");
        });
        Step("take one back by pressing both cards", static driver =>
        {
            int off = Array.IndexOf(Pending, Controller.pendingSubs[^1]);
            driver.Press((Widget)Card(off).Object);
            driver.Press((Widget)Card(8).Object);
            driver.Wait(4);
            driver.Expect(driver.Read("changesRemainingText") == "1", "one is left again");
        });
        Step("choose another formation", driver =>
        {
            driver.Press("x_Button_Right");
            driver.Press("FormationButton");
            int[] before = [.. Pending];
            driver.Press("Formation 4");
            driver.Wait(0.6);
            planned = [.. Pending];
            driver.Expect(Enumerable.Range(0, 16).All(slot => Card(slot).PlayerID == planned[slot]),
                "the changes are still shown");
            driver.Expect(before.Take(11).Order().SequenceEqual(planned.Take(11).Order()), "the same eleven play");
        });
        Step("look at the roles", static driver =>
        {
            driver.Press("CloseBtn");
            driver.Press("PlayerRolesBtn");
            driver.Wait(0.2);
        });
        Step("read the statistics", static driver =>
        {
            driver.Press("StatsBtn");
            driver.Wait(0.2);
            driver.Expect(driver.Sees(Translation.GetText("stats-direction")), "they cover the tactics");
            Picture?[] badges = [.. ((string[])["HomeTeam", "AwayTeam"]).Select(static team =>
                ((Image)StatsOverviewController.Instance!.FindAnywhere(team)!.Find("BadgeImage")!).Picture)];
            driver.Expect(badges[0] != null && badges[1] != null && badges[0] != badges[1], "both clubs show their badges");
        });
        Step("come back", static driver =>
        {
            driver.Press("CloseStats");
            driver.Expect(!driver.Sees(Translation.GetText("stats-direction")), "the tactics are there again");
        });
        Step("play on and see the sign of a change", static driver =>
        {
            driver.Press("PlayMatchBtn");
            driver.SkipUntil("play", () => !Scene.matchPaused);
            driver.Expect(driver.Sees("TacticsPending") && driver.Sees("SubsPending"), "the changes wait for a stoppage");
            Scene.debugGameSpeed = 5;
            MatchOverlayLayout overlay = MatchdayUIBase.matchOverlayObject!;
            driver.SkipUntil("the sign of it", () => overlay.SubIconHome.IsActive);
            driver.Expect(!overlay.SubIconAway.IsActive, "it stands on the side that changes");
            driver.Expect(overlay.TacticsButton.Opacity < 1, "no further change is allowed meanwhile");
        });
        Step("wait until they have come on", driver =>
        {
            driver.SkipUntil("the substitution", () => Scene.match.UserTeam.teamPos[11].playerSetup.id == planned[10]
                && Scene.match.UserTeam.teamPos[10].playerSetup.id == planned[9]);
            driver.SkipUntil("the end of the stoppage", () => !driver.Sees("TacticsPending") && !driver.Sees("SubsPending"));
            Scene.debugGameSpeed = 1;
            driver.Expect(ZavoController.Zavoaccount.Tactics.lineUp.SequenceEqual(saved), "the saved line-up is as it was");
        });
        Step("find that who went off stays off", driver =>
        {
            cPlayer villain = Scene.match.UserTeam.teamPos[6];
            MatchdayData.instance.CardShownUIHandler.Execute(
                new DelegateStructs.CardEvent(villain.team.homeAway, villain.playerNum, Scene.time, isRedCard: true));
            Open(driver);
            SeeWipeEnd(driver);
            Swap(driver, Array.IndexOf(planned, saved[10]), 6);
            driver.Expect(driver.Sees("Booking"), "one bears his card");
            Swap(driver, Enumerable.Range(11, 5)
                .First(static slot => (Card(slot).playerPosition & 1) == 0 && !Card(slot).SubbedOff), 5);
            driver.Expect(Pending.SequenceEqual(planned) && driver.Read("changesRemainingText") == "1", "both are refused");
            driver.Expect(Errors.Count == 0, $"nothing went wrong: {Errors.FirstOrDefault()}");
        });
        Step("hand in a line-up that the referee refuses", static driver =>
        {
            int[] slots = MatchdayData.instance.GetUserTactics().ModifiedMatchTactics.lineUp;
            slots[6] = slots[5];
            driver.Press("PlayMatchBtn");
            driver.Wait(0.3);
            driver.Expect(driver.Read("Toast").Contains("duplicate-pos") && Scene.matchPaused, "the page stays, and says why");
            Controller.CancelTactics();
            driver.Press("PlayMatchBtn");
            driver.SkipUntil("play", () => !Scene.matchPaused);
            driver.Expect(!driver.Sees("TacticsPending"), "nothing waits");
        });
    }

    private static SeController Scene => SeController.instance;
    private static MatchTacticsController Controller => MatchTacticsController.GetInstance();
    private static int[] Pending => MatchdayData.instance.GetUserTactics().ModifiedMatchPlayerIdTactics.lineUp;

    private static TacticsMatchPlayer Card(int slot) => Scene.tacticsScreen!.FindAnywhere(slot < 11 ? "Formation" : "Subs")!
        .Children[slot % 11].Get<TacticsMatchPlayer>()!;

    internal static void Open(Driver driver)
    {
        driver.SkipUntil("open play", static () => Scene.tacticsAllowed && !Scene.ShouldControlsBeHidden()
            && Scene.match.engineStateVal == engineStates.PLAYER_IN_CONTROL && !Scene.InWipeTransition);
        driver.Press(MatchdayUIBase.matchOverlayObject!.TacticsButton);
        driver.Wait(1.5);
        driver.Expect(!Overlay3D.Instance!.CanMoveCamera() && Scene.matchPaused, "the match stands behind the closing wipe");
    }

    private static void SeeWipeEnd(Driver driver)
    {
        driver.Wait(2.7);
        driver.Expect(!Overlay3D.Instance!.IsSwipeVisible(), "it is over after 4.1 s");
    }

    internal static void Swap(Driver driver, int from, int to)
    {
        Card(from).Object.Name = "Dragged";
        driver.Drag("Dragged", ((Widget)Card(to).Object).AreaOnCanvas.Centre - ((Widget)Card(from).Object).AreaOnCanvas.Centre);
        Controller.TacticsPlayers.ForEach(static card => card.Object.Name = "Card");
        driver.Wait(0.3);
    }
}
