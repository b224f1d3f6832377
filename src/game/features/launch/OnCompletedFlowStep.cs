namespace Zavo;

/// <summary>The user has done what the game was leading him through; the next step may come.</summary>
public sealed class OnCompletedFlowStep(object? data = null) : EventBase
{
    public object? Data { get; } = data;
}
