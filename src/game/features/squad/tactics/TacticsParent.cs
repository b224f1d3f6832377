namespace Zavo;

/// <summary>The parts of a tactics layout, for those who work in it.</summary>
public sealed class TacticsParent : Component
{
    public Button? cancelButton, confirmButton, resetButton, rolesButton, boostButton, autoPickButton;
    public Button? closeSaveFormationButton, saveFormationButton, closeFormationSelectButton;
    public Widget? modalPanel, rolesPanel, customFormationPanel, saveFormationPanel, boostPanel, controlsPanel, instructionsPanel;
    public Widget? confirmModal, resetModal, cancelModal;

    public static TacticsParent? Instance => Scenes.FindFirst<TacticsParent>();
}
