/*
 * Asks for the dialog that creates a data pack, without further data.
 */
namespace Zavo;

public sealed class CreateDataPackModalOpts : BaseModalEvent
{
    public CreateDataPackModalOpts() => ModalID = UIConstants.Modal.DataPackCreate;
}
