/*
 * Makes a player's getting up, its speed cast by number between two enums.
 */
using VisualEngine;

namespace ME;

internal sealed class GetUpConverter() : METoAEConverter<GetUpMEEvent>(MEEventType.GetUp)
{
    protected override ActionEvent Convert(GetUpMEEvent e) =>
        new GetUpActionEvent(e.StartTime, PlayerOf(e.Subject)) { Speed = (GetUpType)e.Speed };
}
