namespace Zavo;

/// <summary>The steps that belong to one state of the game. The first of them is the one that runs.</summary>
public abstract class LaunchFlowCheckpoint(List<FlowStep> steps, Action<object?>? endCallback = null)
{
    public List<FlowStep> FlowSteps { get; } = steps;

    public Action<object?>? endCheckpointCallback { get; } = endCallback;

    /// <summary>How many steps are done.</summary>
    public int flowIndex { get; private set; }

    private static MainSceneLaunchFlowController Flow => ZavoController.Instance.MainSceneLaunchFlow!;

    public void StartFlow(object? data)
    {
        LoadFlowStartingPoint();
        RunCheckpoint(data);
        SaveCheckpoint(data);
    }

    public void LoadFlowStartingPoint() => FlowSteps.RemoveRange(0, Math.Clamp(flowIndex, 0, FlowSteps.Count));

    public virtual void RunCheckpoint(object? data)
    {
        if (FlowSteps.Count > 0)
            Flow.RunNextStep(data);
        else if (Flow.playerGameStateData.gameState == GameStatePending.NewUser)
            Flow.SetNewFlow(GameStatePending.NewUser);
        else
            Flow.SetNewFlow(GameStatePending.ReturningUser);
    }

    /// <summary>What is saved is the controller's state.</summary>
    public void SaveCheckpoint(object? data) => Flow.Save(HandleReturnData);

    public void IterateFlowIndex() => flowIndex++;

    public void SetStartingFlowIndex(int index) => flowIndex = index;

    public void RemoveFlowStep(FlowStep? step)
    {
        if (step != null)
            FlowSteps.Remove(step);
    }

    public void HandleReturnData(object? value) { }
}
