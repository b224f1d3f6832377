namespace Zavo;

public sealed class OnPlayerExchangeAutoPick(List<Player> playerSelection) : EventBase
{
    public List<Player> PlayerSelection { get; set; } = playerSelection;
}
