/*
 * Holds the spot where a player places the ball, written by the live constructor and read back by
 * the parsed one under one key.
 */
namespace ME;

public sealed class PlaceBallMEEvent : MEEvent
{
    public Vector3 Placement { get; }

    public PlaceBallMEEvent(float startTime, Player subject, MEBallData? ball, Vector3 placement)
        : base(startTime, MEEventType.PlaceBall, subject, ball)
    {
        Placement = placement;
        Record().AddData("placement", placement);
    }

    public PlaceBallMEEvent(ParsedMatchEventData data) : base(data) => Placement = data.Read<Vector3>("placement");
}
