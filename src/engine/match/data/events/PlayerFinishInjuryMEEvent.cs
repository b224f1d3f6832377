/*
 * Ends a player's injury with a flag, recorded by the live constructor and restored by the parsed
 * one under the same key.
 */
namespace ME;

public sealed class PlayerFinishInjuryMEEvent : MEEvent
{
    public bool IsOff;

    public PlayerFinishInjuryMEEvent(float time, Player subject, MEBallData? ball, bool isOff)
        : base(time, MEEventType.InjuryOff, subject, ball)
    {
        IsOff = isOff;
        Record().AddData("isOff", isOff);
    }

    public PlayerFinishInjuryMEEvent(ParsedMatchEventData data) : base(data) => IsOff = data.Read<bool>("isOff");
}
