namespace Zavo;

/// <summary>Several cards of this type were sold.</summary>
public sealed class RefreshCardsCount(CardConstants.PlayerCardType cardType) : EventBase
{
    public readonly CardConstants.PlayerCardType cardType = cardType;
}
