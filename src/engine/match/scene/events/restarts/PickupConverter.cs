/*
 * Makes a player's picking up of the ball at the location the engine gives.
 */
using VisualEngine;

namespace ME;

internal sealed class PickupConverter() : METoAEConverter<PickUpMEEvent>(MEEventType.PickUp)
{
    protected override ActionEvent Convert(PickUpMEEvent e) =>
        new PickUpActionEvent(e.StartTime, PlayerOf(e.Subject), GetBall(e)) { PickUpLocation = e.PickUpLocation };
}
