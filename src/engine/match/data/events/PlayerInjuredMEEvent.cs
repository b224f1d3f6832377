/*
 * Marks a player's injury, adding nothing of its own to the record that the live constructor
 * makes.
 */
namespace ME;

public sealed class PlayerInjuredMEEvent : MEEvent
{
    public PlayerInjuredMEEvent(float time, Player subject, MEBallData? ball) : base(time, MEEventType.Injury, subject, ball) =>
        Record();

    public PlayerInjuredMEEvent(ParsedMatchEventData data) : base(data) { }
}
