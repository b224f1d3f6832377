/*
 * Hands the data of a finished match to its listeners.
 */
namespace Zavo;

public sealed class PostMatchDataEvent(PostMatchData postMatchData) : EventBase
{
    public readonly PostMatchData PostMatchData = postMatchData;
}
