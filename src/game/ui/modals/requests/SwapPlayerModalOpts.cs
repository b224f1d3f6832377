/*
 * Requests the player swap dialog, carrying a position, a player ID and a line-up index; all three
 * are ints, so mind their order.
 */
namespace Zavo;

public sealed class SwapPlayerModalOpts : BaseModalEvent
{
    public readonly int Position;
    public readonly int PlayerID;
    public readonly int LineupIndex;

    public SwapPlayerModalOpts(int position, int playerID, int lineupIndex)
    {
        ModalID = UIConstants.Modal.SwapPlayer;
        Position = position;
        PlayerID = playerID;
        LineupIndex = lineupIndex;
    }
}
