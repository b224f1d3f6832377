/*
 * Requests the consumables dialog for one player, named by ID, and a tab area; the callback is
 * optional and null when left out.
 */
namespace Zavo;

public sealed class PlayerConsumableOpts : BaseModalEvent
{
    public readonly int PlayerID;
    public readonly int TabArea;
    public readonly Action<int>? AppliedConsumable;

    public PlayerConsumableOpts(int playerID, int tabArea, Action<int>? appliedConsumable = null)
    {
        ModalID = UIConstants.Modal.PlayerConsumable;
        PlayerID = playerID;
        TabArea = tabArea;
        AppliedConsumable = appliedConsumable;
    }
}
