/*
 * Announces a received cosmetic through the general ItemReceived dialog, which gets its type and
 * ID to tell what to show.
 */
namespace Zavo;

public sealed class ItemReceivedCosmeticModalOpts : BaseModalEvent
{
    public readonly ZavoConstants.CosmeticType itemType;
    public readonly int itemID;

    public ItemReceivedCosmeticModalOpts(ZavoConstants.CosmeticType itemType, int itemID)
    {
        ModalID = UIConstants.Modal.ItemReceived;
        this.itemType = itemType;
        this.itemID = itemID;
    }
}
