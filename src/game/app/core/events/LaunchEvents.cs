namespace Zavo;

/// <summary>Ends the whole flow, whatever steps are left in it.</summary>
public sealed class OnCompletedCheckpoint : EventBase;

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

/// <summary>Completes a step that has nothing to hand on.</summary>
public sealed record FlowStepCompletedDebug;
