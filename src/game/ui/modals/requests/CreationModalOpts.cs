/*
 * Opens the Selector dialog for the kind of cosmetic handed in.
 */
namespace Zavo;

public sealed class CreationModalOpts : BaseModalEvent
{
    public readonly UserCosmetic CosmeticType;

    public CreationModalOpts(UserCosmetic cosmeticType)
    {
        ModalID = UIConstants.Modal.Selector;
        CosmeticType = cosmeticType;
    }
}
