/*
 * Makes a player's block without a ball, and tells whether he was running.
 */
using VisualEngine;

namespace ME;

internal sealed class BlockConverter() : METoAEConverter<BlockMEEvent>(MEEventType.Block)
{
    protected override ActionEvent Convert(BlockMEEvent e) =>
        new BlockActionEvent(e.StartTime, ActionEventType.Block, PlayerOf(e.Subject), null) { IsOnTheRun = e.IsOnTheRun };
}
