namespace Zavo;

public sealed class OnPlayerReleased(Player player) : EventBase
{
    public Player Player { get; set; } = player;
}
