using static Zavo.GameStatePending;

namespace Zavo;

/// <summary>
/// Leads the user through what waits for him at a start and after a match. The server remembers state and step, so a game that
/// was ended goes on where it was.
/// </summary>
public sealed class MainSceneLaunchFlowController
{
    private readonly Queue<(SaveGameStateClient Call, Action Saved)> saves = [];

    /// <summary>
    /// None between a step's end and the answer to its save, so that a second report of that end skips nothing.
    /// </summary>
    private FlowStep? runningStep;

    public MainSceneLaunchFlowController()
    {
        UnsavedStage.Restore();
        ResubscribeEventsAfterSceneLoad();
        if (ZavoController.Zavoaccount.GameStage is { } stage)
        {
            playerGameStateData.gameState = (GameStatePending)stage.State;
            playerGameStateData.stepsInCurrentFlow = (int)stage.StateStep;
            playerGameStateData.data = stage.Data;
        }
        if (!GameModeSelect.NuvraTestSeason)
            return;
        playerGameStateData.gameState = NewSeasonDraft;
        CustomerDataController.Instance.PretendSeasonEnd();
    }

    public PlayerGameStateData playerGameStateData { get; } = new();

    public LaunchFlowCheckpoint? CurrentFlowCheckpoint { get; private set; }

    /// <summary>The server has not yet answered all saves.</summary>
    public bool IsSaving => saves.Count > 0;

    private static EventManager Events => ZavoController.Instance.Events;

    public void CheckLaunchFlow() => CheckGameState();

    public void CheckGameState()
    {
        if (playerGameStateData.gameState == PostMatch)
            InitialisePostMatchFlowData();
        else
            CurrentFlowCheckpoint = MakeCheckpoint();
        StartFlow();
    }

    /// <summary>What was left of the flow before is given up.</summary>
    public void SetNewFlow(GameStatePending state)
    {
        (playerGameStateData.gameState, playerGameStateData.stepsInCurrentFlow) = (state, 0);
        CurrentFlowCheckpoint?.SaveCheckpoint(playerGameStateData.data);
        CheckGameState();
    }

    public void StartFlow()
    {
        CurrentFlowCheckpoint!.SetStartingFlowIndex(playerGameStateData.stepsInCurrentFlow);
        CurrentFlowCheckpoint.StartFlow(playerGameStateData.data);
    }

    public void InitialisePostMatchFlowData()
    {
        CurrentFlowCheckpoint = new PostMatchUserFlowCheckpoint();
        if (ZavoController.Instance.PostMatchController is { } match)
            playerGameStateData.data = PostMatchReturnState.SetupData(match);
    }

    public bool DidMatchFail() =>
        FlowStep.Read<MatchEndedData>(playerGameStateData.data) is null or { MatchStatus: MatchEndedData.Failed };

    public void OnCompleteFlowStep(OnCompletedFlowStep e)
    {
        if (CurrentFlowCheckpoint is not { FlowSteps: [var step, ..] } checkpoint || step != runningStep)
            return;
        runningStep = null;
        step.CompleteFlowStep();
        checkpoint.RemoveFlowStep(step);
        checkpoint.IterateFlowIndex();
        (playerGameStateData.stepsInCurrentFlow, playerGameStateData.data) = (checkpoint.flowIndex, e.Data);
        if (checkpoint.FlowSteps.Count > 0)
            Save(GoOn);
        else
            Events.Emit(new OnCompletedCheckpoint());

        // Merely making a second report overwrites what the first has handed on.
        void GoOn(object? answer)
        {
            playerGameStateData.data = e.Data;
            SaveCompletion(answer);
        }
    }

    public void OnCheckPointComplete(OnCompletedCheckpoint _)
    {
        CurrentFlowCheckpoint?.FlowSteps.Clear();
        playerGameStateData.SetIdleState();
        Save(CurrentFlowCheckpoint?.endCheckpointCallback != null ? ResetStateAndCallback : ReturnToIdle);
    }

    public void SaveCompletion(object? value) => RunNextStep(playerGameStateData.data);

    public void RunNextStep(object? value)
    {
        runningStep = CurrentFlowCheckpoint?.FlowSteps.FirstOrDefault();
        try
        {
            runningStep?.RunFlowStep(value);
        }
        catch (Exception exception)
        {
            Debug.LogException(exception, "a step of the launch flow failed; it is tried again at the next start");
            UIController.Instance.ChangeScreen(UIConstants.Screen.Landing);
        }
    }

    public void ResetStateAndCallback(object? value) => ReturnToIdle(value);

    public void ReturnToIdle(object? value)
    {
        // A slow save may come back when the user is on his way into the next match already.
        if (!OfflineMatchLoader.instance.IsMatchUnderWay)
            OpenLinkOrLanding();
        CurrentFlowCheckpoint?.endCheckpointCallback?.Invoke(value);
    }

    /// <summary>After the bus was emptied for another scene.</summary>
    public void ResubscribeEventsAfterSceneLoad()
    {
        Events.AddListener<OnCompletedCheckpoint>(OnCheckPointComplete);
        Events.AddListener<OnCompletedFlowStep>(OnCompleteFlowStep);
    }

    /// <summary>Before another takes its place, or each step would be taken twice.</summary>
    public void Unsubscribe()
    {
        Events.RemoveListener<OnCompletedCheckpoint>(OnCheckPointComplete);
        Events.RemoveListener<OnCompletedFlowStep>(OnCompleteFlowStep);
        CurrentFlowCheckpoint = null;
    }

    /// <summary>Goes to the landing page and leaves the state as it is.</summary>
    public void SkipFlow()
    {
        _ = ZavoController.Instance.ServerCallController.RequestServerCallAsync(new GetInitialPlayerData());
        ZavoController.Zavoaccount.Stadium.SetStadiumCapacity();
        UIController.Instance.ChangeScreen(UIConstants.Screen.Landing);
    }

    /// <summary>What a link has named is opened once.</summary>
    internal static void OpenLinkOrLanding()
    {
        (UIConstants.Screen screen, UIConstants.Modal modal) =
            (UIController.DeepLinkInitialScreen, ModalController.DeepLinkModal);
        (UIController.DeepLinkInitialScreen, ModalController.DeepLinkModal) =
            (UIConstants.Screen.Landing, UIConstants.Modal.Generic);
        if (screen != UIConstants.Screen.Landing)
            Events.Emit(new SetTopAndBottomBarInteractibility());
        UIController.Instance.ChangeScreen(screen);
        if (modal != UIConstants.Modal.Generic)
            ModalController.Instance.ShowModal(modal);
    }

    /// <summary>The callback is dropped when another flow has begun meanwhile.</summary>
    internal void Save(Action<object?> saved)
    {
        LaunchFlowCheckpoint? checkpoint = CurrentFlowCheckpoint;
        var call = new SaveGameStateClient(
            (int)playerGameStateData.gameState, playerGameStateData.stepsInCurrentFlow, playerGameStateData.data, null);
        saves.Enqueue((call, GoOn));
        if (saves.Count == 1)
            SendNextSave();

        void GoOn()
        {
            if (checkpoint == CurrentFlowCheckpoint)
                saved(true);
        }
    }

    /// <summary>One at a time, or an older step could reach the server after a newer one.</summary>
    private async void SendNextSave()
    {
        (SaveGameStateClient call, Action saved) = saves.Peek();
        try
        {
            await call.SendOrKeep();
        }
        finally
        {
            saves.Dequeue();
            if (saves.Count > 0)
                SendNextSave();
        }
        saved();
    }

    private LaunchFlowCheckpoint MakeCheckpoint() => playerGameStateData.gameState switch
    {
        NewUser => new NewUserFlowCheckpoint(),
        NewSeasonDraft => new NewSeasonUserFlowCheckpoint(),
        MatchEnded when !DidMatchFail() => new MatchEndedFlowCheckpoint(),
        MatchInProgress => new MatchFlowCheckpoint(),
        MinorSeasonEnd => new MinorSeasonEndFlow(),
        PostFriendlyMatch => new PostFriendlyMatchCheckpoint(),
        FirstMatchCompleted => new PackOpeningOnboardingFlow(),
        TestCutscenes => new TestCutscenesFlow(),
        _ => new ReturningUserFlowCheckpoint(),
    };
}
