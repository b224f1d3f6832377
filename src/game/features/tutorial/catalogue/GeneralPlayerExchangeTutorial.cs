using static Zavo.UIConstants.TutorialPosition;

namespace Zavo;

internal sealed class GeneralPlayerExchangeTutorial(UIConstants.Screen id) : ScreenTutorial(id,
[
    new("qev-regular-exchange-tut-1", BottomRight, "ScrollView"),
]);
