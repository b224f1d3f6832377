namespace Zavo;

/// <summary>
/// Leads the user from the loaded game to the first page. A new one is told what the game is about and founds his club,
/// everybody else goes to the landing page. The server remembers where he is.
/// </summary>
public sealed class MainSceneLaunchFlowController
{
    /// <summary>A place that could not be saved is kept here until the next start.</summary>
    private const string UnsavedStageSetting = "GameStage";

    private static readonly UIConstants.Screen[] newUserSteps =
        [UIConstants.Screen.TemporaryOnboarding, UIConstants.Screen.ClubCreation];

    public PlayerGameStateData playerGameStateData { get; } = new();

    public MainSceneLaunchFlowController()
    {
        if (Settings.Has(UnsavedStageSetting))
        {
            ZavoController.Zavoaccount.GameStage =
                JsonConvert.DeserializeObject<GameStage>(Settings.GetText(UnsavedStageSetting));
            Settings.Delete(UnsavedStageSetting);
        }
        if (ZavoController.Zavoaccount.GameStage is { } stage)
        {
            playerGameStateData.gameState = (GameStatePending)stage.State;
            playerGameStateData.stepsInCurrentFlow = (int)stage.StateStep;
            playerGameStateData.data = stage.Data;
        }
        ResubscribeEventsAfterSceneLoad();
    }

    private bool IsNewUserOnHisWay =>
        playerGameStateData.gameState == GameStatePending.NewUser && playerGameStateData.stepsInCurrentFlow < newUserSteps.Length;

    public void CheckLaunchFlow()
    {
        if (IsNewUserOnHisWay)
            UIController.Instance.ChangeScreen(newUserSteps[playerGameStateData.stepsInCurrentFlow]);
        else
            ReturnToIdle();
    }

    public void SetNewFlow(GameStatePending state)
    {
        playerGameStateData.gameState = state;
        playerGameStateData.stepsInCurrentFlow = 0;
        Save();
        CheckLaunchFlow();
    }

    /// <summary>After the bus was emptied for another scene.</summary>
    public void ResubscribeEventsAfterSceneLoad() =>
        ZavoController.Instance.Events.AddListener<OnCompletedFlowStep>(OnCompleteFlowStep);

    /// <summary>Before another takes its place, or each step would be taken twice.</summary>
    public void Unsubscribe() => ZavoController.Instance.Events.RemoveListener<OnCompletedFlowStep>(OnCompleteFlowStep);

    private void OnCompleteFlowStep(OnCompletedFlowStep step)
    {
        playerGameStateData.data = step.Data;
        playerGameStateData.stepsInCurrentFlow++;
        if (!IsNewUserOnHisWay)
        {
            SetNewFlow(GameStatePending.ReturningUser);
            return;
        }
        Save();
        CheckLaunchFlow();
    }

    /// <summary>What a link has named is opened once.</summary>
    private static void ReturnToIdle()
    {
        (UIConstants.Screen screen, UIConstants.Modal modal) =
            (UIController.DeepLinkInitialScreen, ModalController.DeepLinkModal);
        (UIController.DeepLinkInitialScreen, ModalController.DeepLinkModal) =
            (UIConstants.Screen.Landing, UIConstants.Modal.Generic);
        UIController.Instance.ChangeScreen(screen);
        if (modal != UIConstants.Modal.Generic)
            ModalController.Instance.ShowModal(modal);
    }

    private void Save() => ZavoController.Instance.ServerCallController.RequestServerCall(new SaveGameStateClient(
        (int)playerGameStateData.gameState, playerGameStateData.stepsInCurrentFlow, playerGameStateData.data, null));
}
