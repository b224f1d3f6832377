namespace Zavo;

public sealed class ExchangeCompleteEvent(Player player) : EventBase
{
    public Player player { get; set; } = player;
}
