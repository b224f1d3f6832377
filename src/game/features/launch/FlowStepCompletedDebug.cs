namespace Zavo;

/// <summary>Completes a step that has nothing to hand on.</summary>
public sealed record FlowStepCompletedDebug;
