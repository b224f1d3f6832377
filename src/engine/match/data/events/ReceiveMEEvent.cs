/*
 * Tells of a player receiving the ball, with a control flag that is recorded and then restored
 * under the same key.
 */
namespace ME;

public sealed class ReceiveMEEvent : MEEvent
{
    public bool Control { get; }

    public ReceiveMEEvent(float startTime, Player subject, MEBallData? ball, bool control)
        : base(startTime, MEEventType.Receive, subject, ball)
    {
        Control = control;
        Record().AddData("isControl", control);
    }

    public ReceiveMEEvent(ParsedMatchEventData data) : base(data) => Control = data.Read<bool>("isControl");
}
