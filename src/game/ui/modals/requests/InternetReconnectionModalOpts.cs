/*
 * Asks for the reconnection dialog; its ID is Modal.Reconnection.
 */
namespace Zavo;

public sealed class InternetReconnectionModalOpts : BaseModalEvent
{
    public InternetReconnectionModalOpts() => ModalID = UIConstants.Modal.Reconnection;
}
