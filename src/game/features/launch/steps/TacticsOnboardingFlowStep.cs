using Screen = Zavo.UIConstants.Screen;

namespace Zavo;

/// <summary>Never ends by itself: the first match begins another flow.</summary>
public sealed class TacticsOnboardingFlowStep : FlowStep
{
    public TacticsOnboardingFlowStep() => FlowAction = static _ =>
    {
        if (MatchesPlayed > 0)
            EndCheckpoint();
        else
            Teach(Screen.Tactics, Screen.OnboardingTactics);
    };
}
