/*
 * Carries the number of one footballer, not the Player object.
 */
namespace Zavo;

public sealed class PlayerPossessionEvent(int playerID) : EventBase
{
    public readonly int playerID = playerID;
}
