/*
 * Orders a player to run to a target, which the live constructor records and the parsed one
 * restores; Urgency isn't recorded and starts at 0.5.
 */
namespace ME;

public sealed class RunMEEvent : MEEvent
{
    public float Urgency { get; set; } = 0.5f;
    public Vector3 TargetPosition { get; }

    public RunMEEvent(float startTime, Player subject, MEBallData? ball, Vector3 targetPosition)
        : base(startTime, MEEventType.Run, subject, ball)
    {
        TargetPosition = targetPosition;
        Record().AddData("targetPos", targetPosition);
    }

    public RunMEEvent(ParsedMatchEventData data) : base(data) => TargetPosition = data.Read<Vector3>("targetPos");
}
