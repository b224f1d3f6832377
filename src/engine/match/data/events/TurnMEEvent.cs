namespace ME;

public sealed class TurnMEEvent : MEEvent
{
    public Vector3 DirectionToFace;

    public TurnMEEvent(float startTime, Player subject, Vector3 directionToFace)
        : base(startTime, MEEventType.Turn, subject, null)
    {
        DirectionToFace = directionToFace;
        Record().AddData("dirToFace", directionToFace);
    }

    public TurnMEEvent(ParsedMatchEventData data) : base(data) => DirectionToFace = data.Read<Vector3>("dirToFace");
}
