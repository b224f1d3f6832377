/*
 * Requests the speed-up dialog for the slot with the given slotID.
 */
namespace Zavo;

public sealed class SpeedUpModalOpts : BaseModalEvent
{
    public readonly int slotID;

    public SpeedUpModalOpts(int slotID)
    {
        ModalID = UIConstants.Modal.SpeedUp;
        this.slotID = slotID;
    }
}
