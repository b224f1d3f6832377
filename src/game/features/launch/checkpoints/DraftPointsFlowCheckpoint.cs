namespace Zavo;

/// <summary>No state leads here.</summary>
public sealed class DraftPointsFlowCheckpoint() : LaunchFlowCheckpoint(
    [new PostMatchScreenFlowStep(isMatchEnded: false), new RewardPackModalFlowStep(), new AddPostMatchPack()]);
