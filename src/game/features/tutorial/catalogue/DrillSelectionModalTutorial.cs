using static Zavo.UIConstants.TutorialPosition;

namespace Zavo;

internal sealed class DrillSelectionModalTutorial(UIConstants.Modal id) : ModalTutorial(id,
[
    new("qev-drill-selection-tut-1", BottomLeft, "DrillContainer")
    {
        RequiredModalIDs = [UIConstants.Modal.PlayerExchangePickPlayer, UIConstants.Modal.TrainingDrillsSelection],
    },
]);
