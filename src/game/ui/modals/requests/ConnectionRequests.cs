/*
 * Gathers the requests for dialogs about loading, connection and server trouble, and the one for
 * entering a local match IP. ServerFailModalOpts alone brings data; the others set just their
 * ModalID.
 */
namespace Zavo;

public sealed class LoadSpinnerModalOpts : BaseModalEvent
{
    public LoadSpinnerModalOpts() => ModalID = UIConstants.Modal.LoadSpinner;
}

public sealed class InternetReconnectionModalOpts : BaseModalEvent
{
    public InternetReconnectionModalOpts() => ModalID = UIConstants.Modal.Reconnection;
}

public sealed class ConnectionErrorModalOpts : BaseModalEvent
{
    public ConnectionErrorModalOpts() => ModalID = UIConstants.Modal.ConnectionError;
}

public sealed class ServerFailModalOpts : BaseModalEvent
{
    /// <summary>
    /// Held for the dialog to run; nothing in the request calls it.
    /// </summary>
    public readonly Action CallRetry;
    public readonly string FailMessage;

    public ServerFailModalOpts(Action callRetry, string failMessage)
    {
        ModalID = UIConstants.Modal.ServerFail;
        CallRetry = callRetry;
        FailMessage = failMessage;
    }
}

public sealed class LocalMatchIPInputModalOpts : BaseModalEvent
{
    public LocalMatchIPInputModalOpts() => ModalID = UIConstants.Modal.LocalMatchIPInput;
}
