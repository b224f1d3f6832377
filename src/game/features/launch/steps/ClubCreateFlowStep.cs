using Screen = Zavo.UIConstants.Screen;

namespace Zavo;

/// <summary>Ends when the first players are collected.</summary>
public sealed class ClubCreateFlowStep : FlowStep
{
    public ClubCreateFlowStep() => FlowAction = static _ =>
    {
        UIController.Instance.ChangeScreen(Screen.ClubCreation, changeScreenCallback: GoOnWithFoundedClub);
        AnalyticsEventLogger.LogEvent("onboardingTutorialEnd", false);
    };

    /// <summary>Who ended the game over his first pack has a club already.</summary>
    private static void GoOnWithFoundedClub()
    {
        if (ZavoController.Zavoaccount.Club.Name != "")
            CreateClub.OpenStarterPack();
    }
}
