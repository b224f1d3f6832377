namespace Zavo;

/// <summary>Nothing is waiting for the user.</summary>
public sealed class ReturningUserFlowCheckpoint() : LaunchFlowCheckpoint([new LandingScreenFlowStep()]);
