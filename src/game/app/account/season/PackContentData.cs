/*
 * Pairs a card type with the number of such cards.
 */
namespace Zavo;

public sealed class PackContentData
{
    public int CardType, AmountOfCardType;
}
