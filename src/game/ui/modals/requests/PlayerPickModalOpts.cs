/*
 * Requests the player pick dialog, carrying the PlayerPicks given to it.
 */
namespace Zavo;

public sealed class PlayerPickModalOpts : BaseModalEvent
{
    public readonly PlayerPicks playerPick;

    public PlayerPickModalOpts(PlayerPicks playerPick)
    {
        ModalID = UIConstants.Modal.PlayerPick;
        this.playerPick = playerPick;
    }
}
