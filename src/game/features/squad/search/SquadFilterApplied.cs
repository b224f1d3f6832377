namespace Zavo;

/// <summary>A card type was pressed in the squad's filters.</summary>
public sealed class SquadFilterApplied(CardConstants.PlayerCardType cardType = CardConstants.PlayerCardType.None) : BaseModalEvent
{
    public readonly CardConstants.PlayerCardType cardType = cardType;
}
