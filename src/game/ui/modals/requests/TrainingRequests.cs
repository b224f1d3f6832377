/*
 * Carries the IDs that the training dialogs work on, from choosing a drill through speeding it up
 * to its end. Each constructor sets the ModalID and copies its arguments into read-only fields.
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

public sealed class SpeedUpModalOpts : BaseModalEvent
{
    public readonly int slotID;

    public SpeedUpModalOpts(int slotID)
    {
        ModalID = UIConstants.Modal.SpeedUp;
        this.slotID = slotID;
    }
}

public sealed class TrainingDrillDoneModalOpts : BaseModalEvent
{
    public readonly int PlayerID;
    public readonly int SlotID;
    public readonly int AbilityID;
    public readonly bool PayToFinish;

    /// <summary>
    /// The slot must not be null, as two IDs are read from it; its own number comes separately as
    /// slotID.
    /// </summary>
    public TrainingDrillDoneModalOpts(int slotID, TrainingSlot trainingSlot, bool payToFinish)
    {
        ModalID = UIConstants.Modal.TrainingDrillDone;
        SlotID = slotID;
        PlayerID = trainingSlot.PlayerID;
        AbilityID = trainingSlot.AbilityID;
        PayToFinish = payToFinish;
    }
}
