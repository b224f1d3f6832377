/*
 * Makes a referee's reaction without a ball; its kind is cast by number, and its target must be a
 * footballer.
 */
using VisualEngine;

namespace ME;

internal sealed class RefereeReactionConverter() : METoAEConverter<RefereeMEEvent>(MEEventType.RefereeReaction)
{
    protected override ActionEvent Convert(RefereeMEEvent e) =>
        new RefereeActionEvent(e.StartTime, SubjectOf(e.Subject))
        {
            PlayerTarget = PlayerOf(e.PlayerTarget),
            RefereeReactionType = (RefereeActionType)e.RefereeReactionType,
        };
}
