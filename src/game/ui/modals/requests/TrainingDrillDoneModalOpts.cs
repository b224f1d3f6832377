/*
 * Asks for the dialog on a training drill and takes the player's and the ability's ID out of the
 * slot at once, so the request doesn't hold on to the TrainingSlot.
 */
namespace Zavo;

public sealed class TrainingDrillDoneModalOpts : BaseModalEvent
{
    public readonly int PlayerID;
    public readonly int SlotID;
    public readonly int AbilityID;
    public readonly bool PayToFinish;

    public TrainingDrillDoneModalOpts(int slotID, TrainingSlot trainingSlot, bool payToFinish)
    {
        ModalID = UIConstants.Modal.TrainingDrillDone;
        SlotID = slotID;
        PlayerID = trainingSlot.PlayerID;
        AbilityID = trainingSlot.AbilityID;
        PayToFinish = payToFinish;
    }
}
