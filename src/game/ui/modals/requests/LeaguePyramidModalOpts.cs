/*
 * Asks for the league pyramid, whose ID is Modal.DivisionPyramid.
 */
namespace Zavo;

public sealed class LeaguePyramidModalOpts : BaseModalEvent
{
    public LeaguePyramidModalOpts() => ModalID = UIConstants.Modal.DivisionPyramid;
}
