/*
 * Asks for the data request dialog; ModalID is all it sets.
 */
namespace Zavo;

public sealed class DataRequestModalOpts : BaseModalEvent
{
    public DataRequestModalOpts() => ModalID = UIConstants.Modal.DataRequest;
}
