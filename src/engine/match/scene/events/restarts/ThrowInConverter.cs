/*
 * Makes a throw-in; the space target is handed over even when the flag says that it goes to a
 * player.
 */
using VisualEngine;

namespace ME;

internal sealed class ThrowInConverter() : METoAEConverter<ThrowinMEEvent>(MEEventType.ThrowIn)
{
    protected override ActionEvent Convert(ThrowinMEEvent e) =>
        new ThrowinActionEvent(e.StartTime, PlayerOf(e.Subject), GetBall(e), e.throwIntoSpaceTarget)
        {
            PassTarget = PlayerOf(e.PassTarget),
            isThrowingIntoSpace = e.isThrowingIntoSpace,
        };
}
