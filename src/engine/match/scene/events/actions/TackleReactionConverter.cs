/*
 * Makes a player's reaction to a tackle, with the event's ball or a sampled one.
 */
using VisualEngine;

namespace ME;

internal sealed class TackleReactionConverter() : METoAEConverter<TackleReactionMEEvent>(MEEventType.TackleReaction)
{
    protected override ActionEvent Convert(TackleReactionMEEvent e) =>
        new TackleReactionActionEvent(e.StartTime, PlayerOf(e.Subject), GetBall(e));
}
