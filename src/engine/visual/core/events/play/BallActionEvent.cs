/*
 * Describes the ball's travel with no subject, names itself as the section's source and asks to be
 * interpreted immediately.
 */
namespace VisualEngine;

/// <summary>One flight of the ball.</summary>
public class BallActionEvent : ActionEvent
{
    public TravelSection TravelSection = new() { Source = TravelSection.CreationSource.BallActionEvent };

    public BallActionEvent(float startTime) : base(startTime, ActionEventType.BallKicked, null, null) =>
        ShouldInterpretImmediately = true;
}
