namespace Zavo;

public sealed class OnPlayerUpgraded(Player player) : EventBase
{
    public Player Player { get; set; } = player;
}
