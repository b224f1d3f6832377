/*
 * Asks for the leaderboard dialog; no data goes with it.
 */
namespace Zavo;

public sealed class LeaderboardModalOpts : BaseModalEvent
{
    public LeaderboardModalOpts() => ModalID = UIConstants.Modal.LeaderBoard;
}
