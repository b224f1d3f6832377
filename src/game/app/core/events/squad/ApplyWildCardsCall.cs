/*
 * Asks for a number of wild cards to be applied to one footballer.
 */
namespace Zavo;

public sealed class ApplyWildCardsCall(Player updatedPlayer, int applyAmount) : EventBase
{
    public Player updatedPlayer { get; set; } = updatedPlayer;
    public int ApplyAmount { get; set; } = applyAmount;
}
