/*
 * Asks for the dialog that claims leaderboard rewards, without data.
 */
namespace Zavo;

public sealed class LeaderboardClaimModalOpts : BaseModalEvent
{
    public LeaderboardClaimModalOpts() => ModalID = UIConstants.Modal.LeaderBoardClaim;
}
