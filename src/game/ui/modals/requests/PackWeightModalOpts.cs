/*
 * Requests the pack weight dialog for the one product given at construction.
 */
namespace Zavo;

public sealed class PackWeightModalOpts : BaseModalEvent
{
    public readonly Product PackProduct;

    public PackWeightModalOpts(Product packProduct)
    {
        ModalID = UIConstants.Modal.PackWeight;
        PackProduct = packProduct;
    }
}
