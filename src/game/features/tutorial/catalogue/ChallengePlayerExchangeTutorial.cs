using static Zavo.UIConstants.TutorialPosition;

namespace Zavo;

internal sealed class ChallengePlayerExchangeTutorial(UIConstants.Screen id) : ScreenTutorial(id,
[
    new("qev-challenge-exchange-tut-1", BottomCentre, "SpecificRequirementsContainer"),
    new("qev-challenge-exchange-tut-2", BottomCentre, "SpecificRequirementsContainer"),
]);
