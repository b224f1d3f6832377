namespace Zavo;

public sealed class PlayerProfileModalOpts : BaseModalEvent
{
    public readonly Player? Player;

    /// <summary>Shows the user's first card, whatever player is given.</summary>
    public readonly bool ForceTutorialSetup;

    public PlayerProfileModalOpts(Player? player, bool forceTutorialSetup)
    {
        ModalID = UIConstants.Modal.PlayerProfile;
        Player = player;
        ForceTutorialSetup = forceTutorialSetup;
    }
}
