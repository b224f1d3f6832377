/*
 * Records a corner and the player it is aimed at, and can be rebuilt from parsed match data.
 */
namespace ME;

public sealed class CornerMEEvent : MEEvent
{
    public Player? PassTarget { get; }

    public CornerMEEvent(float startTime, Player subject, MEBallData? ball, Player passTarget)
        : base(startTime, MEEventType.Corner, subject, ball)
    {
        PassTarget = passTarget;
        // Only the target's id value is stored; the parsed constructor looks the player up again
        // under the same key.
        Record().AddData("target", passTarget.Id.GetIDVal());
    }

    public CornerMEEvent(ParsedMatchEventData data) : base(data) => PassTarget = data.Player("target");
}
