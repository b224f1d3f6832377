namespace Zavo;

/// <summary>The user has done what the game was leading him through; the next step may come.</summary>
public sealed class OnCompletedFlowStep : EventBase
{
    public OnCompletedFlowStep(object? data = null)
    {
        Data = data;
        ZavoController.Instance.MainSceneLaunchFlow?.playerGameStateData.data = data;
    }

    /// <summary>For the next step.</summary>
    public object? Data { get; }
}
