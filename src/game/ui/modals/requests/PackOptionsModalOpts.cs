/*
 * Requests the pack options dialog for one PackGroup, which can't be reassigned after
 * construction.
 */
namespace Zavo;

public sealed class PackOptionsModalOpts : BaseModalEvent
{
    public readonly ZavoConstants.PackGroup PackGroup;

    public PackOptionsModalOpts(ZavoConstants.PackGroup packGroup)
    {
        ModalID = UIConstants.Modal.PackOptions;
        PackGroup = packGroup;
    }
}
