/*
 * Asks for the help dialog; nothing else goes with it.
 */
namespace Zavo;

public sealed class GetHelpModalOpts : BaseModalEvent
{
    public GetHelpModalOpts() => ModalID = UIConstants.Modal.GetHelp;
}
