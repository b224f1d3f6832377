/*
 * Holds where a player picks the ball up; the live constructor records the spot and the parsed one
 * reads it back under the same key.
 */
namespace ME;

public sealed class PickUpMEEvent : MEEvent
{
    public Vector3 PickUpLocation;

    public PickUpMEEvent(float startTime, Player subject, MEBallData? ball, Vector3 pickUpLoc)
        : base(startTime, MEEventType.PickUp, subject, ball)
    {
        PickUpLocation = pickUpLoc;
        Record().AddData("pickupLocation", pickUpLoc);
    }

    public PickUpMEEvent(ParsedMatchEventData data) : base(data) => PickUpLocation = data.Read<Vector3>("pickupLocation");
}
