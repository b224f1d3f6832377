/*
 * Asks for the choice of drills and carries the player and the slot it is for.
 */
namespace Zavo;

public sealed class TrainingDrillsSelectionModalOpts : BaseModalEvent
{
    public readonly int playerID;
    public readonly int slotID;

    public TrainingDrillsSelectionModalOpts(int playerID, int slotID)
    {
        ModalID = UIConstants.Modal.TrainingDrillsSelection;
        this.playerID = playerID;
        this.slotID = slotID;
    }
}
