/*
 * Sends a player off towards a target position, recorded and restored under one key; Fairness
 * isn't recorded and starts at 0.5 in both constructors.
 */
namespace ME;

public sealed class SentOffMEEvent : MEEvent
{
    public Vector3 TargetPosition { get; }
    public float Fairness { get; set; } = 0.5f;

    public SentOffMEEvent(float startTime, Player subject, MEBallData? ball, Vector3 targetPosition)
        : base(startTime, MEEventType.SentOff, subject, ball)
    {
        TargetPosition = targetPosition;
        Record().AddData("targetPos", targetPosition);
    }

    public SentOffMEEvent(ParsedMatchEventData data) : base(data) => TargetPosition = data.Read<Vector3>("targetPos");
}
