namespace Zavo;

/// <summary>A match came to its end while the user was away.</summary>
public sealed class MatchEndedFlowCheckpoint() : LaunchFlowCheckpoint([new PostMatchScreenFlowStep(isMatchEnded: true)]);
