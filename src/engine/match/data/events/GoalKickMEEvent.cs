/*
 * Records a goal kick with the point it is aimed at, and restores that point from parsed data.
 */
namespace ME;

public sealed class GoalKickMEEvent : MEEvent
{
    public Vector3 TargetPosition { get; }

    public GoalKickMEEvent(float startTime, Player subject, MEBallData? ball, Vector3 targetPosition)
        : base(startTime, MEEventType.GoalKick, subject, ball)
    {
        TargetPosition = targetPosition;
        // Stored as a Vector3, the type the parsed constructor requests.
        Record().AddData("targetPos", targetPosition);
    }

    public GoalKickMEEvent(ParsedMatchEventData data) : base(data) => TargetPosition = data.Read<Vector3>("targetPos");
}
