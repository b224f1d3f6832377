namespace Zavo;

/// <summary>
/// Leads the user from the loaded game to the first page: a new one founds the club first, everybody else goes to the
/// landing page. The server remembers where he is.
/// </summary>
public sealed class MainSceneLaunchFlowController
{
    /// <summary>A place that could not be saved is kept here until the next start.</summary>
    private const string UnsavedStageSetting = "GameStage";

    public PlayerGameStateData playerGameStateData { get; } = new();

    public MainSceneLaunchFlowController()
    {
        if (Settings.Has(UnsavedStageSetting))
        {
            ZavoController.Zavoaccount.GameStage = JsonConvert.DeserializeObject<GameStage>(Settings.GetText(UnsavedStageSetting));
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

    public void CheckLaunchFlow() => UIController.Instance.ChangeScreen(
        playerGameStateData.gameState == GameStatePending.NewUser ? UIConstants.Screen.ClubCreation : UIController.DeepLinkInitialScreen);

    public void SetNewFlow(GameStatePending state)
    {
        playerGameStateData.gameState = state;
        playerGameStateData.stepsInCurrentFlow = 0;
        Save();
        CheckLaunchFlow();
    }

    /// <summary>After the bus was emptied for another scene.</summary>
    public void ResubscribeEventsAfterSceneLoad() => ZavoController.Instance.Events.AddListener<OnCompletedFlowStep>(OnCompleteFlowStep);

    private void OnCompleteFlowStep(OnCompletedFlowStep step)
    {
        playerGameStateData.data = step.Data;
        SetNewFlow(GameStatePending.ReturningUser);
    }

    private void Save() => ZavoController.Instance.ServerCallController.RequestServerCall(new SaveGameStateClient(
        (int)playerGameStateData.gameState, playerGameStateData.stepsInCurrentFlow, playerGameStateData.data, null));
}
