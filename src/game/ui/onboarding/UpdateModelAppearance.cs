/*
 * Carries a badge ID and a kit ID together as one event.
 */
namespace Zavo;

public sealed class UpdateModelAppearance(int badgeID, int kitID) : EventBase
{
    public readonly int badgeID = badgeID, kitID = kitID;
}
