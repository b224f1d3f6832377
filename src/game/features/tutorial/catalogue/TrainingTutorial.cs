using static Zavo.UIConstants.TutorialPosition;

namespace Zavo;

internal sealed class TrainingTutorial(UIConstants.Screen id) : ScreenTutorial(id,
[
    new("qev-training-tut-1", BottomRight, null) { HideBackground = true },
    new("qev-training-tut-2", BottomRight, "StartTrainingBox") { HideBackground = true },
    new("qev-training-tut-3", BottomRight, "StartTrainingBox") { HideBackground = true },
]);
