/*
 * Shows the friendly match's step before the one that loads the main scene, with no end callback.
 */
namespace Zavo;

public sealed class PostFriendlyMatchCheckpoint() : LaunchFlowCheckpoint(
    [new PostFriendlyMatchFlowStep(), new LoadBackToMainSceneAfterFriendlyStep()]);
