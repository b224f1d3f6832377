using static Zavo.UIConstants.TutorialPosition;

namespace Zavo;

internal sealed class OnboardingComplete(UIConstants.Screen id) : ScreenTutorial(id,
[
    new("zavo-tutorial-complete-toast", MiddleCentre) { RequiredModalIDs = [], TimeToWaitBeforeHighlight = 0 },
]);
