/*
 * Records a player getting up and the manner of it, stored as a number.
 */
namespace ME;

public sealed class GetUpMEEvent : MEEvent
{
    /// <summary>
    /// These numbers are written to the record, so FastSpeed must remain 3 for stored events to
    /// read correctly.
    /// </summary>
    public enum GetUpType { Injured = 0, SlowSpeed = 1, ModerateSpeed = 2, FastSpeed = 3 }

    public GetUpType Speed { get; }

    public GetUpMEEvent(float startTime, Player subject, GetUpType speed) : base(startTime, MEEventType.GetUp, subject, null)
    {
        Speed = speed;
        Record().AddData("speed", (int)speed);
    }

    public GetUpMEEvent(ParsedMatchEventData data) : base(data) => Speed = (GetUpType)data.Read<int>("speed");
}
