namespace Zavo;

public sealed class ReleasePlayersCall(bool playerInTactics) : EventBase
{
    public bool PlayerInTactics { get; set; } = playerInTactics;
}
