/*
 * Asks for the connection error dialog; it brings no further data.
 */
namespace Zavo;

public sealed class ConnectionErrorModalOpts : BaseModalEvent
{
    public ConnectionErrorModalOpts() => ModalID = UIConstants.Modal.ConnectionError;
}
