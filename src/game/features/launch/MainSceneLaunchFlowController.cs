namespace Zavo;

/// <summary>
/// Leads the user from the loaded game to the first page. There is no tour for new users yet, so they go where those who
/// return go; the server still knows them as new.
/// </summary>
public sealed class MainSceneLaunchFlowController
{
    public PlayerGameStateData playerGameStateData { get; } = new() { gameState = GameStatePending.ReturningUser };

    public MainSceneLaunchFlowController() => ResubscribeEventsAfterSceneLoad();

    public void CheckLaunchFlow() => SetNewFlow(GameStatePending.ReturningUser);

    public void SetNewFlow(GameStatePending state)
    {
        playerGameStateData.gameState = state;
        UIController.Instance.ChangeScreen(UIConstants.Screen.Landing);
    }

    /// <summary>After the bus was emptied for another scene.</summary>
    public void ResubscribeEventsAfterSceneLoad() => ZavoController.Instance.Events.AddListener<OnCompletedFlowStep>(OnCompleteFlowStep);

    private void OnCompleteFlowStep(OnCompletedFlowStep step)
    {
        playerGameStateData.data = step.Data;
        SetNewFlow(GameStatePending.ReturningUser);
    }
}
