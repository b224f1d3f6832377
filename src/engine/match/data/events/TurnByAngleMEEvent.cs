namespace ME;

public sealed class TurnByAngleMEEvent : MEEvent
{
    public float angle;
    public Vector3 pointFacing;

    public TurnByAngleMEEvent(float startTime, Player subject, MEBallData? ball, float angle, Vector3 pointFacing)
        : base(startTime, MEEventType.TurnAngle, subject, ball)
    {
        this.angle = angle;
        this.pointFacing = pointFacing;
        MatchEventData recorded = Record();
        recorded.AddData("angle", angle);
        recorded.AddData("point", pointFacing);
    }

    public TurnByAngleMEEvent(ParsedMatchEventData data) : base(data)
    {
        angle = data.Read<float>("angle");
        pointFacing = data.Read<Vector3>("point");
    }
}
