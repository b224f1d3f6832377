using Screen = Zavo.UIConstants.Screen;

namespace Zavo;

/// <summary>
/// Shows where the launch flow and the connection stand, and starts any flow with invented data as if the server had asked for
/// it. Hidden until a developer switches it on; then the up arrow hides it for a moment.
/// </summary>
public sealed partial class GamestageDebugger : Component
{
    private GamestagePanel? panel;

    public bool debugEnable { get; set; }

    public bool Display { get; private set; } = true;

    /// <summary>How the invented match ended that a flow begins with.</summary>
    public bool matchCompleted { get; set; }

    /// <summary>Where the panel begins, in shares of the screen from half a screen outside it.</summary>
    public Vector2 screenPosition { get; set; } = new(0.7f, 0.5f);

    public static MainSceneLaunchFlowController? Flow => ZavoController.Instance.MainSceneLaunchFlow;

    private static EventManager Events => ZavoController.Instance.Events;

    public void SimulateNewFlow(GameStatePending state)
    {
        if (Flow is not { playerGameStateData: var stage } flow)
            return;
        EndWhatIsOpen();
        stage.gameState = state;
        if (GetDummyDataForCurrentFlowStep(isNewFlow: true) is { } data)
            stage.data = JsonConvert.SerializeObject(data);
        flow.SetNewFlow(state);
    }

    public void SimulateMatchEnd(bool isCompleted)
    {
        matchCompleted = isCompleted;
        SimulateNewFlow(GameStatePending.MatchEnded);
    }

    public static void ResetState()
    {
        EndWhatIsOpen();
        Flow?.SetNewFlow(GameStatePending.ReturningUser);
    }

    public void CompleteStep() => Events.Emit(new OnCompletedFlowStep(GetDummyDataForCurrentFlowStep(isNewFlow: false)));

    public static void CompleteCheckpoint() => Events.Emit(new OnCompletedCheckpoint());

    public static void StartClubLevelTutorial()
    {
        EndWhatIsOpen();
        Flow?.SetNewFlow(GameStatePending.FirstMatchCompleted);
        TutorialController.Instance?.ShowTutorialForScreen(Screen.OnboardingMatchPack, force: true);
    }

    public static void ShowNextTutorialStep() =>
        Events.Emit(new NextTutorialStep((TutorialController.Instance?.currentTutorialActiveStep ?? 0) + 1));

    public static void ResetTutorial() => Events.Emit(new NextTutorialStep(0));

    public static void SwitchSpinner()
    {
        if (ModalController.IsWaiting)
            ModalController.Instance.HideSpinnerModal();
        else
            ModalController.Instance.ShowSpinnerModal();
    }

    /// <summary>The tutorial or dialog of the flow before would lie over the new one, and answer its steps.</summary>
    private static void EndWhatIsOpen()
    {
        TutorialController.Instance?.EndTutorial();
        ModalController.Instance.CloseAllModal();
    }

    protected override void OnUpdate()
    {
        if (Input.WasPressed(Key.Up))
            Display = !Display;
        bool isShown = Display && debugEnable;
        if (isShown && !panel.Exists())
            panel = Scenes.Persistent.Add(new GamestagePanel(this));
        if (panel.Exists() && panel.ActiveSelf != isShown)
            panel.SetActive(isShown);
    }
}
