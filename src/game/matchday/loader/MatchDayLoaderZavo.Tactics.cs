using ME.MatchdayEvent;

namespace Zavo;

// A tactics pause, from the button to the engine. Only a match with that feature has one.
public partial class MatchDayLoaderZavo
{
    private static MatchTacticsController TacticsInMatch => MatchTacticsController.GetInstance();

    public override void TacticsInitialise(TacticsInitialise e)
    {
        if (Scene.tacticsScreen == null)
            return;
        // The engine carries out what is handed in only while this is on.
        MatchFeaturePlaceholder.UseTactics = true;
        PageSlots.Instance.MatchQuitting += static () => MatchFeaturePlaceholder.UseTactics = false;
        TacticsInMatch.InitMatchTactics(Account.Tactics, e.matchTactics, e.playerStats);
        PageSlots.Instance.ApplyTacticsChanges = HandInTactics;
    }

    public override void OnTacticsButtonClick(TacticsButtonClick e)
    {
        if (Scene is { tacticsAllowed: true, tacticsOpen: false, tacticsScreen: not null } && !Scene.IsCameraTransitionVisible())
            events.Emit(new TacticsOpen());
    }

    public override void OnTacticsOpen(TacticsOpen e)
    {
        events.Emit(new ChangeView(MatchView.Tactics, true));
        MatchHalfTimeController.Instance.StartHalfTime();
    }

    public override void OnChangeView(ChangeView e)
    {
        if (Scene?.tacticsScreen != null)
            Scene.ChangeView(e.matchview, e.manuallyChanged);
    }

    public override void OnTacticsResult(TacticsResult e)
    {
        if (!e.isValid)
        {
            matchdayUI.ShowToast("Tactics invalid - " + e.message);
            return;
        }
        TacticsInMatch.ConfirmedTactics();
        events.Emit(new TacticsClose(false, false, false));
        uiEvents.Emit(new TacticsClose(false, false, false));
    }

    /// <summary>What was not handed in by now is dropped.</summary>
    public override void OnTacticsClose(TacticsClose e)
    {
        if (Scene.tacticsScreen is not { ActiveSelf: true } screen)
            return;
        screen.SetActive(false);
        TacticsInMatch.CancelTactics();
        events.Emit(new ChangeView(MatchView.Pitch, true));
        OverviewParent.Instance?.HideOverview();
        Scene.ConfirmTacticChanges();
    }

    public override void OnTacticsAllowed(TacticsAllowed e) =>
        Overlay?.TacticsButton.Opacity = e.tacticsAllowed ? 1 : ForbiddenOpacity;

    public override void OnTacticsChangeCount(TacticsChangeCount e) =>
        OverviewParent.Instance?.ShowChangesRemaining(e.changeCount);

    public override void OnPlayerYellowCard(OnPlayerYellowCard e) => TacticsInMatch.SetPlayerYellowCards(e.playerID);

    public override void OnPlayerSentOff(OnPlayerSentOff e) => TacticsInMatch.SetPlayerToSentOff(e.playerID);

    private void HandInTactics()
    {
        MatchdayTactics user = matchdayData.GetUserTactics();
        cSquad.cChanges changes =
            Scene.match.setTeamTactics(MatchTacticsController.CopyOf(user.ModifiedMatchTactics), Scene.homeAway);
        if (!changes.success)
        {
            events.Emit(new TacticsResult(false, changes.swapResult.reason.Trim()));
            return;
        }
        user.MatchTactics = MatchTacticsController.CopyOf(user.ModifiedMatchTactics);
        if (!changes.hasChanges)
        {
            events.Emit(new TacticsResult(true, ""));
            return;
        }
        // Only these light the signs, which no stoppage would put out if nothing had changed.
        bool isHome = Scene.homeAway == TeamID.HOME, hasSubs = TacticsInMatch.pendingSubs.Count > 0;
        var pending = new TacticsPending(isHome, !isHome, isHome && hasSubs, !isHome && hasSubs);
        events.Emit(pending);
        uiEvents.Emit(pending);
        uiEvents.Emit(new TacticsResult(true, ""));
    }
}
