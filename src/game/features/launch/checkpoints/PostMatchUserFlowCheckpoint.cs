namespace Zavo;

/// <summary>From the final whistle back to the landing page.</summary>
public sealed class PostMatchUserFlowCheckpoint() : LaunchFlowCheckpoint(
    [new PostMatchScreenFlowStep(isMatchEnded: false), new DivisionEndFlowStep(), new DivisionPackSetup()]);
