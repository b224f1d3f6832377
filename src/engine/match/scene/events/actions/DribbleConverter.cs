/*
 * Makes a player's dribble, keeping its duration and whether he is just taking control or turning
 * with the ball.
 */
using VisualEngine;

namespace ME;

internal sealed class DribbleConverter() : METoAEConverter<DribbleMEEvent>(MEEventType.Dribble)
{
    protected override ActionEvent Convert(DribbleMEEvent e) =>
        new DribbleActionEvent(e.StartTime, PlayerOf(e.Subject), GetBall(e))
        {
            IsTakingControl = e.IsTakingControl,
            IsTurn = e.IsTurn,
            Duration = e.Duration,
        };
}
