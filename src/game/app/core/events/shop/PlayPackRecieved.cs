/*
 * Names a received pack by its slot key, not its contents.
 */
namespace Zavo;

public sealed class PlayPackRecieved(int packSlotKey) : EventBase
{
    public readonly int packSlotKey = packSlotKey;
}
