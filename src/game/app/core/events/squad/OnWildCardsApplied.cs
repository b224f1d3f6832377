namespace Zavo;

public sealed class OnWildCardsApplied(Player player) : EventBase
{
    public Player Player { get; set; } = player;
}
