namespace Zavo;

/// <summary>What a new user is shown after his first match.</summary>
public sealed class PackOpeningOnboardingFlow() : LaunchFlowCheckpoint(
    [new OpenFirstPackOnboardingFlowStep(), new ClubLevelStartOnboardingFlowStep()]);
