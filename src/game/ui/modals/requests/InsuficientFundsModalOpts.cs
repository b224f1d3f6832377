/*
 * Asks for the dialog shown when funds fall short, naming the currency by purchase type and an
 * amount.
 */
namespace Zavo;

public sealed class InsuficientFundsModalOpts : BaseModalEvent
{
    public readonly ZavoController.PurchaseTypeZavo PurchaseType;
    public readonly int Amount;

    public InsuficientFundsModalOpts(ZavoController.PurchaseTypeZavo purchaseType, int amount)
    {
        ModalID = UIConstants.Modal.InsuficientFunds;
        PurchaseType = purchaseType;
        Amount = amount;
    }
}
