namespace Zavo;

public sealed class NewSelectionCosmetic(int itemID) : EventBase
{
    public readonly int ItemID = itemID;
}
