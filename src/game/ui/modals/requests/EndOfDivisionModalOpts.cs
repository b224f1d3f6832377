/*
 * Asks for the dialog at the end of a division and passes on the kind of promotion.
 */
namespace Zavo;

public sealed class EndOfDivisionModalOpts : BaseModalEvent
{
    public readonly DivisionUpdate.PromotionType PromotionType;

    public EndOfDivisionModalOpts(DivisionUpdate.PromotionType promotionType)
    {
        ModalID = UIConstants.Modal.EndOfDivision;
        PromotionType = promotionType;
    }
}
