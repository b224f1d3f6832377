/*
 * Holds a new position for the ball, recorded and read back under one key; no ball data goes to
 * the base.
 */
namespace ME;

public sealed class PositionBallMEEvent : MEEvent
{
    public Vector3 NewPosition;

    public PositionBallMEEvent(float startTime, Player subject, Vector3 newPos)
        : base(startTime, MEEventType.PositionBall, subject, null)
    {
        NewPosition = newPos;
        Record().AddData("positionBall", newPos);
    }

    public PositionBallMEEvent(ParsedMatchEventData data) : base(data) => NewPosition = data.Read<Vector3>("positionBall");
}
