/*
 * Models a block by one player at a given start time.
 */
namespace ME;

public sealed class BlockMEEvent : MEEvent
{
    public BlockMEEvent(float startTime, Player subject, MEBallData? ball) : base(startTime, MEEventType.Block, subject, null) { }
}
