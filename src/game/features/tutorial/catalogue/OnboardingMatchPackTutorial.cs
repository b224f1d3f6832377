using static Zavo.TutorialStep.TutorialInteractionType;
using static Zavo.UIConstants.TutorialPosition;

namespace Zavo;

internal sealed class OnboardingMatchPackTutorial(UIConstants.Screen id) : ScreenTutorial(id,
[
    new("zavo-tut-landingscreen-welcome-4", MiddleRight, "Club")
    {
        InteractionType = ForcedPress, Mentioned = "PackSlot", TutorialStepCallback = CompleteMatchPackOpening,
    },
])
{
    private static void CompleteMatchPackOpening() => ZavoController.Instance.Events.Emit(new OnCompletedFlowStep(null));
}
