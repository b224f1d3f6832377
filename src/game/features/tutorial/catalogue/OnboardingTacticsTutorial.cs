using static Zavo.TutorialStep.TutorialInteractionType;
using static Zavo.UIConstants.TutorialPosition;

namespace Zavo;

/// <summary>Ends no step of the launch flow: that goes on through the match.</summary>
internal sealed class OnboardingTacticsTutorial(UIConstants.Screen id) : ScreenTutorial(id,
[
    new("zavo-tut-tactics-1", BottomLeft, "TacticPitch")
    {
        PopUpSize = TutorialStep.PopUpSizeType.Slim, Mentioned = "Subs", TimeToWaitBeforeHighlight = 2,
    },
    new("zavo-tut-tactics-2", MiddleRight, "FormationButton", "AutoPickButton", "ViewSquadButton")
    {
        TimeToWaitBeforeHighlight = 1,
    },
    new("zavo-tut-tactics-4", MiddleCentre, "PlayMatchBtn") { InteractionType = ForcedPress, TimeToWaitBeforeHighlight = 1 },
]);
