/*
 * Asks for the formation dialog and carries the stage it is to start at, fixed once the request is
 * built.
 */
namespace Zavo;

public sealed class TacticsFormationModalOpts : BaseModalEvent
{
    public enum InitialSetup { None, SelectingFormation, SelectingPlayStyle, ConfirmingChanges }

    public readonly InitialSetup initialSetupStage;

    public TacticsFormationModalOpts(InitialSetup initialSetupStage)
    {
        ModalID = UIConstants.Modal.TacticsFormation;
        this.initialSetupStage = initialSetupStage;
    }
}
