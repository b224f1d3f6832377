/*
 * Asks for the dialog about enjoying the game, with no data.
 */
namespace Zavo;

public sealed class GameEnjoymentModalOpts : BaseModalEvent
{
    public GameEnjoymentModalOpts() => ModalID = UIConstants.Modal.GameEnjoyment;
}
