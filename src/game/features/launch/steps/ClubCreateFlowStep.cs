using Screen = Zavo.UIConstants.Screen;

namespace Zavo;

/// <summary>Ends when the first players are collected.</summary>
public sealed class ClubCreateFlowStep : FlowStep
{
    public ClubCreateFlowStep() => FlowAction = static _ =>
    {
        UIController.Instance.ChangeScreen(Screen.ClubCreation);
        AnalyticsEventLogger.LogEvent("onboardingTutorialEnd", false);
    };
}
