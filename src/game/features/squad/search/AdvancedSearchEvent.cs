/*
 * Carries two callbacks on player lists: one reorders, one resets.
 */
namespace Zavo;

public sealed class AdvancedSearchEvent(Action<List<Player>> reorder, Action<List<Player>> reset) : EventBase
{
    public readonly Action<List<Player>> OnCardReorder = reorder, OnCardReset = reset;
}
