using static Zavo.TutorialStep.TutorialInteractionType;
using static Zavo.UIConstants.TutorialPosition;

namespace Zavo;

internal sealed class OnboardingStartClubLevelTutorial(UIConstants.Screen id) : ScreenTutorial(id,
[
    new("zavo-tut-clublevel-uprade-level-cash", MiddleRight, "UpgradeRewardsPanel", "UpgradeButton")
    {
        InteractionType = ForcedPress, TimeToWaitBeforeHighlight = 1, highlightObjectPathsToNotReEnable = ["UpgradeButton"],
    },
    new("zavo-tut-clublevel-fasttrack-credits", MiddleLeft, "SpeedUpBtn")
    {
        InteractionType = ForcedPress, TimeToWaitBeforeHighlight = 2, highlightObjectPathsToNotReEnable = ["SpeedUpBtn"],
    },
    new("zavo-tut-clublevel-uprade-level", BottomCentre, null)
    {
        HideBackground = true, Mentioned = "UpgradeRewardsPanel",
    },
    new("zavo-tut-clublevel-final", MiddleLeft, "BackButton")
    {
        InteractionType = ForcedPress, TimeToWaitBeforeHighlight = 1, TutorialStepCallback = BeginForceCompleteTutorial,
    },
])
{
    private static void BeginForceCompleteTutorial()
    {
        ClubSettings.Set(ClubLevelStartOnboardingFlowStep.CompletedSetting, 1);
        TutorialController.Instance!.MockUpgrade.Restore();
        ZavoController.Instance.Events.Emit(new OnCompletedFlowStep(null));
        UIController.Instance.TopBar.Get<TopBar>()!.EnableBackButton(false);
    }
}
