/*
 * Asks for the dialog where a local match IP is entered.
 */
namespace Zavo;

public sealed class LocalMatchIPInputModalOpts : BaseModalEvent
{
    public LocalMatchIPInputModalOpts() => ModalID = UIConstants.Modal.LocalMatchIPInput;
}
