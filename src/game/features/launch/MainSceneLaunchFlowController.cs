namespace Zavo;

/// <summary>Leads the user from the loaded game to the first page.</summary>
public sealed class MainSceneLaunchFlowController
{
    public PlayerGameStateData playerGameStateData { get; } = new();

    public void CheckLaunchFlow() => throw new NotImplementedException();

    public void SetNewFlow(GameStatePending state) => throw new NotImplementedException();

    public void ResubscribeEventsAfterSceneLoad() => throw new NotImplementedException();
}
