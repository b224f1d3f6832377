/*
 * Asks for the data pack dialog, saying whether it can be closed and what, if anything, follows
 * its closing.
 */
namespace Zavo;

public sealed class DataPackModalOpts : BaseModalEvent
{
    public readonly bool canClose;
    public readonly Action? postCloseDelegate;

    public DataPackModalOpts(Action? postCloseDelegate, bool canClose)
    {
        ModalID = UIConstants.Modal.DataPack;
        this.postCloseDelegate = postCloseDelegate;
        this.canClose = canClose;
    }
}
