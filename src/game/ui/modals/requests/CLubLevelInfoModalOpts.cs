/*
 * Asks for the club level information dialog; ModalID is its whole content.
 */
namespace Zavo;

public sealed class CLubLevelInfoModalOpts : BaseModalEvent
{
    public CLubLevelInfoModalOpts() => ModalID = UIConstants.Modal.ClubLevelInfo;
}
