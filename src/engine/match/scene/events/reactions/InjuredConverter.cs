using VisualEngine;

namespace ME;

internal sealed class InjuredConverter() : METoAEConverter<InjuredMEEvent>(MEEventType.Injured)
{
    protected override ActionEvent Convert(InjuredMEEvent e) =>
        new InjuredActionEvent(e.StartTime, PlayerOf(e.Subject), GetBall(e));
}
