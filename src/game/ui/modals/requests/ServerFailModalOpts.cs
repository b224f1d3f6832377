/*
 * Requests the server failure dialog, carrying its message and the action to run for a retry.
 */
namespace Zavo;

public sealed class ServerFailModalOpts : BaseModalEvent
{
    public readonly Action CallRetry;
    public readonly string FailMessage;

    public ServerFailModalOpts(Action callRetry, string failMessage)
    {
        ModalID = UIConstants.Modal.ServerFail;
        CallRetry = callRetry;
        FailMessage = failMessage;
    }
}
