using static Zavo.TutorialStep.TutorialInteractionType;
using static Zavo.UIConstants.TutorialPosition;

namespace Zavo;

internal sealed class OnboardingTutorialLanding(UIConstants.Screen id) : ScreenTutorial(id,
[
    new("zavo-tut-landingscreen-welcome-1", TopLeft, "PlayMatchBtn")
    {
        replacePlaceHoldersText = new() { ["{PlayerName}"] = "" },
    },
    new("zavo-tut-landingscreen-welcome-2", TopLeft, "ClubLevel", "MatchProgress"),
    new("zavo-tut-landingscreen-welcome-3", MiddleCentre, "TopBar"),
    new("zavo-tut-division1", BottomLeft, "") { Mentioned = "MatchProgress" },
    new("zavo-tut-division2", BottomLeft, "MatchProgress"),
    new("zavo-tut-division3", BottomCentre, "PlayMatchBtn")
    {
        InteractionType = ForcedPress, TimeToWaitBeforeHighlight = 1, TutorialStepCallback = BeginTacticsTutorial,
    },
])
{
    private static void BeginTacticsTutorial() => ZavoController.Instance.Events.Emit(new OnCompletedFlowStep(null));
}
