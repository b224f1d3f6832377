using ME.MatchdayEvent;

namespace ME;

public partial class MatchDayLoaderBase
{
    private void Subscribe(bool add)
    {
        On<MatchdayDataInvalid>(events, OnMatchdayDataInvalid, add);
        On<SoccerEngineEvents.ControllerInitialised>(events, StoreController, add);
        On<SoccerEngineEvents.ControllerInitialised>(events, OnControllerInitialised, add);
        On<ControllerReadyForUI>(uiEvents, OnControllerReadyForUI, add);
        On<MatchStarted>(events, OnMatchStarted, add);
        On<MatchPrePause>(events, OnMatchPrePause, add);
        On<MatchPause>(events, OnMatchPause, add);
        On<MatchPostResume>(events, OnMatchPostResume, add);
        On<MatchResume>(events, OnMatchResume, add);
        On<MatchCompleted>(events, OnMatchCompleted, add);
        On<MatchFailed>(events, OnMatchFailed, add);
        On<TutorialMatchCompleted>(events, OnTutorialMatchCompleted, add);
        On<LiveUpdateTime>(events, OnLiveUpdateTime, add);
        On<LiveUpdateShootout>(events, OnLiveUpdateShootout, add);
        On<TacticsPending>(events, OnTacticsPending, add);
        On<TacticsAllowed>(events, OnTacticsAllowed, add);
        On<TacticsClose>(events, OnTacticsClose, add);
        On<TacticsOpen>(events, OnTacticsOpen, add);
        On<TacticsButtonClick>(events, OnTacticsButtonClick, add);
        On<TacticsChangeCount>(events, OnTacticsChangeCount, add);
        On<TacticsResult>(events, OnTacticsResult, add);
        On<TacticsResult>(uiEvents, OnTacticsResult, add);
        On<TacticsInitialise>(events, TacticsInitialise, add);
        On<OnPlayerYellowCard>(events, OnPlayerYellowCard, add);
        On<OnPlayerSentOff>(events, OnPlayerSentOff, add);
        On<OnPlayerInjured>(events, OnPlayerInjured, add);
        On<OnTacticsCancel>(events, OnTacticsCancel, add);
        On<OnTacticsReset>(events, OnTacticsReset, add);
        On<ShowCommentaryBar>(events, OnShowCommentaryBar, add);
        On<ChangeView>(events, OnChangeView, add);
        On<SkipUIToggle>(events, OnSkipUIToggle, add);
        On<OverviewReenableCheck>(events, OnOverviewReenableCheck, add);
        On<MatchEditorOpened>(events, OnMatchEditorOpened, add);
        On<MatchEditorClosed>(events, OnMatchEditorClosed, add);
        On<ReplayRequested>(events, OnReplayRequested, add);
        On<ReplayStart>(events, OnReplayStart, add);
        On<ReplayEnd>(events, OnReplayEnd, add);
        On<ToggleSound>(events, OnToggleSound, add);
        On<MatchControlsVisible>(events, OnMatchControlsVisible, add);
        On<SpeedChange>(events, OnSpeedChange, add);
    }

    private static void On<T>(MatchdayEventManager bus, MatchdayEventManager.EventDelegate<T> handler, bool add)
        where T : MatchdayEventBase
    {
        if (add)
            bus.AddListener(handler);
        else
            bus.RemoveListener(handler);
    }

    public virtual void OnControllerInitialised(SoccerEngineEvents.ControllerInitialised e) => StartMatch(e.controller);

    public virtual void OnControllerReadyForUI(ControllerReadyForUI e) => matchCanvas = e.matchCanvas;

    public virtual void OnChangeView(ChangeView e) { }

    public virtual void OnMatchStarted(MatchStarted e) { }

    public virtual void OnOverviewReenableCheck(OverviewReenableCheck e) { }

    public virtual void OnLiveUpdateShootout(LiveUpdateShootout e) { }

    public virtual void OnLiveUpdateTime(LiveUpdateTime e) { }

    public virtual void OnLiveUpdateStats(LiveUpdateStats e) { }

    public virtual void OnSkipUIToggle(SkipUIToggle e) { }

    public virtual void TacticsInitialise(TacticsInitialise e) { }

    public virtual void OnPlayerYellowCard(OnPlayerYellowCard e) => matchdayData.GetUserTactics().RecordYellowCard(e.playerID);

    public virtual void OnPlayerSentOff(OnPlayerSentOff e) => matchdayData.GetUserTactics().RecordSendingOff(e.playerID);

    public virtual void OnPlayerInjured(OnPlayerInjured e) => matchdayData.GetUserTactics().RecordInjury(e.playerID);

    public virtual void OnTacticsCancel(OnTacticsCancel e) { }

    public virtual void OnTacticsReset(OnTacticsReset e) { }

    public virtual void OnTacticsButtonClick(TacticsButtonClick e) { }

    public virtual void OnTacticsPending(TacticsPending e) { }

    public virtual void OnTacticsAllowed(TacticsAllowed e) { }

    public virtual void OnTacticsChangeCount(TacticsChangeCount e) { }

    public virtual void OnShowCommentaryBar(ShowCommentaryBar e) { }

    public virtual void OnShowSubIcon(ShowSubIcon e) { }

    public virtual void OnMatchPrePause(MatchPrePause e) { }

    public virtual void OnMatchPostResume(MatchPostResume e) { }

    public virtual void OnToggleSound(ToggleSound e) { }

    public virtual void OnMatchControlsVisible(MatchControlsVisible e) { }

    public virtual void OnSpeedChange(SpeedChange e) { }

    public virtual void OnHighlightModeChange(HighlightChange e) { }

    public virtual void OnMatchEditorOpened(MatchEditorOpened e) { }

    public virtual void OnMatchEditorClosed(MatchEditorClosed e) { }

    public virtual void OnReplayRequested(ReplayRequested e) { }

    public virtual void OnReplayStart(ReplayStart e) { }

    public virtual void OnReplayEnd(ReplayEnd e) { }

    public virtual void OnMatchPause(MatchPause e) { }

    public virtual void OnMatchResume(MatchResume e) { }

    public virtual void OnTacticsOpen(TacticsOpen e) { }

    public virtual void OnTacticsClose(TacticsClose e) { }

    public virtual void OnTacticsResult(TacticsResult e) { }

    public virtual void OnMatchdayDataInvalid(MatchdayDataInvalid e) =>
        Debug.LogError($"MatchDayLoaderBase - OnMatchdayDataInvalid - {e.errorMessage}");

    public virtual void OnMatchCompleted(MatchCompleted e) => Destroy();

    public virtual void OnMatchFailed(MatchFailed e) => Destroy();

    public virtual void OnTutorialMatchCompleted(TutorialMatchCompleted e) => Destroy();

    protected virtual void StartMatch(SeController controller) => controller.StartSeController();
}
