/*
 * Pairs a card type with a number of player picks.
 */
namespace Zavo;

public sealed class PlayerPicksData
{
    public int AmountofPlayerPicks, CardType;
}
