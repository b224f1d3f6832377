namespace Zavo;

public sealed class TacticsChange : EventBase
{
    public readonly byte formationID;
    public readonly byte mentalityID;
    public readonly bool isPlayerSwap;

    public TacticsChange(bool isPlayerSwap) => this.isPlayerSwap = isPlayerSwap;

    public TacticsChange(byte formationID) => this.formationID = formationID;
}
