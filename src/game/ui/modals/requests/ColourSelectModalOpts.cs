/*
 * Asks for the colour dialog, saying which kind of colour is chosen and for which cosmetic
 * creation; both are fixed at construction.
 */
namespace Zavo;

public sealed class ColourSelectModalOpts : BaseModalEvent
{
    public readonly ColourSelectModal.SelectionColourType Type;
    public readonly UserCosmetic CreationObject;

    public ColourSelectModalOpts(ColourSelectModal.SelectionColourType type, UserCosmetic creationObject)
    {
        ModalID = UIConstants.Modal.ColourSelect;
        Type = type;
        CreationObject = creationObject;
    }
}
