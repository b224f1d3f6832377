using static Zavo.UIConstants.TutorialPosition;

namespace Zavo;

internal sealed class PlayerExchangeTutorial(UIConstants.Screen id) : ScreenTutorial(id,
[
    new("qev-exchange-tut-1", MiddleCentre),
    new("qev-exchange-tut-2", MiddleCentre, "ChallengeContainer"),
    new("qev-exchange-tut-3", TopRight, "GeneralExchange"),
    new("qev-exchange-tut-4", BottomLeft, "ChallengeExchange"),
]);
