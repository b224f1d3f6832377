namespace Zavo;

public sealed class UpgradePlayerCall(Player updatedPlayer) : EventBase
{
    public Player UpdatedPlayer { get; set; } = updatedPlayer;
}
