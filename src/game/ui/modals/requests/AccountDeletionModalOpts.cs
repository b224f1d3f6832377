/*
 * Asks for the account deletion dialog; the request carries nothing but its ModalID.
 */
namespace Zavo;

public sealed class AccountDeletionModalOpts : BaseModalEvent
{
    public AccountDeletionModalOpts() => ModalID = UIConstants.Modal.AccountDeletion;
}
