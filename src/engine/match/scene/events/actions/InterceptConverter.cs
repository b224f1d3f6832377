/*
 * Makes an interception with its success and a second person, who is left out if he is no
 * footballer.
 */
using VisualEngine;

namespace ME;

internal sealed class InterceptConverter() : METoAEConverter<InterceptMEEvent>(MEEventType.Intercept)
{
    protected override ActionEvent Convert(InterceptMEEvent e) =>
        new InterceptActionEvent(e.StartTime, PlayerOf(e.Subject), GetBall(e))
        {
            SecondarySubject = PlayerOf(e.SecondarySubject),
            Success = e.Success,
        };
}
