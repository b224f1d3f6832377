using Screen = Zavo.UIConstants.Screen;

namespace Zavo;

/// <summary>Ends when its tutorial hands over to that of the tactics.</summary>
public sealed class LandingScreeenOnboardingFlowStep : FlowStep
{
    public LandingScreeenOnboardingFlowStep() => FlowAction = static _ => Teach(Screen.Landing, Screen.OnboardingLanding);
}
