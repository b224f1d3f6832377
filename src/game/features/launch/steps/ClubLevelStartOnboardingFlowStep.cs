/*
 * Teaches the club upgrade while its setting is 0, and otherwise ends the flow at once.
 */
using Screen = Zavo.UIConstants.Screen;

namespace Zavo;

/// <summary>Ends with its tutorial, which nobody is given twice.</summary>
public sealed class ClubLevelStartOnboardingFlowStep : FlowStep
{
    public const string CompletedSetting = "clubUpgradeCompleted";

    public ClubLevelStartOnboardingFlowStep() => FlowAction = static _ =>
    {
        if (Settings.GetInt(CompletedSetting) == 0)
        {
            // The account is set up for the mock upgrade before the page opens on it.
            TutorialController.Instance?.MockUpgrade.SetupAccountForMockClubUpgrade();
            Teach(Screen.ClubUpgrade, Screen.OnboardingStartClubLevel);
            return;
        }
        Settings.Set(CompletedSetting, 1);
        // Ends the whole checkpoint, not just this step, so the controller clears the list and
        // saves the idle state.
        EndCheckpoint();
    };
}
