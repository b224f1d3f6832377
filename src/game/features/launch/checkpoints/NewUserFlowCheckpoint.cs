namespace Zavo;

/// <summary>From the first start to the first match, whose end leads on.</summary>
public sealed class NewUserFlowCheckpoint() : LaunchFlowCheckpoint(
    [
        new TermsAndConditionsFlowStep(), new ClubCreateFlowStep(), new LandingScreeenOnboardingFlowStep(),
        new TacticsOnboardingFlowStep(),
    ]);
