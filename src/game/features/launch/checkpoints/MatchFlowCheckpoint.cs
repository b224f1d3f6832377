namespace Zavo;

/// <summary>The game ended in the middle of a match.</summary>
public sealed class MatchFlowCheckpoint() : LaunchFlowCheckpoint([new MatchJoinFlowStep()]);
