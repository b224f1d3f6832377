/*
 * Makes a referee's watching of the game, with the flag that tells him to stop.
 */
using VisualEngine;

namespace ME;

internal sealed class RefereeObserveConverter() : METoAEConverter<RefObserveGameMEEvent>(MEEventType.RefObserve)
{
    protected override ActionEvent Convert(RefObserveGameMEEvent e) =>
        new RefObserveGameActionEvent(e.StartTime, SubjectOf(e.Subject), GetBall(e)) { stopLook = e.stopLook };
}
