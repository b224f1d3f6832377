using static Zavo.TutorialStep.TutorialInteractionType;
using static Zavo.UIConstants.TutorialPosition;

namespace Zavo;

internal sealed class TrainingTutorial(UIConstants.Screen id) : ScreenTutorial(id,
[
    new("qev-training-tut-1", BottomRight, null) { HideBackground = true },
    new("qev-training-tut-2", BottomRight, "StartTrainingBox") { HideBackground = true },
    new("qev-training-tut-3", BottomRight, "StartTrainingBox") { HideBackground = true },
]);

internal sealed class PlayerExchangeTutorial(UIConstants.Screen id) : ScreenTutorial(id,
[
    new("qev-exchange-tut-1", MiddleCentre),
    new("qev-exchange-tut-2", MiddleCentre, "ChallengeContainer"),
    new("qev-exchange-tut-3", TopRight, "GeneralExchange"),
    new("qev-exchange-tut-4", BottomLeft, "ChallengeExchange"),
]);

internal sealed class GeneralPlayerExchangeTutorial(UIConstants.Screen id) : ScreenTutorial(id,
[
    new("qev-regular-exchange-tut-1", BottomRight, "ScrollView"),
]);

internal sealed class ChallengePlayerExchangeTutorial(UIConstants.Screen id) : ScreenTutorial(id,
[
    new("qev-challenge-exchange-tut-1", BottomCentre, "SpecificRequirementsContainer"),
    new("qev-challenge-exchange-tut-2", BottomCentre, "SpecificRequirementsContainer"),
]);

internal sealed class DrillSelectionModalTutorial(UIConstants.Modal id) : ModalTutorial(id,
[
    new("qev-drill-selection-tut-1", BottomLeft, "DrillContainer")
    {
        RequiredModalIDs = [UIConstants.Modal.PlayerExchangePickPlayer, UIConstants.Modal.TrainingDrillsSelection],
    },
]);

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

internal sealed class OnboardingComplete(UIConstants.Screen id) : ScreenTutorial(id,
[
    new("zavo-tutorial-complete-toast", MiddleCentre) { RequiredModalIDs = [], TimeToWaitBeforeHighlight = 0 },
]);
