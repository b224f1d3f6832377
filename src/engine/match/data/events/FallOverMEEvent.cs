/*
 * Records a player falling over, with how heavy the fall is, how long he pauses and whether it
 * follows a header. All three values survive a rebuild from parsed data.
 */
namespace ME;

public sealed class FallOverMEEvent : MEEvent
{
    /// <summary>
    /// The numbers are what gets recorded: HeavySeverity is written as 2 and cast back from 2, so
    /// existing values must keep their numbers.
    /// </summary>
    public enum SeverityType { LightSeverity = 0, MildSeverity = 1, HeavySeverity = 2 }

    public bool PostHeader;
    public SeverityType Severity { get; }
    public float PauseLength { get; }

    public FallOverMEEvent(float startTime, Player subject, SeverityType severity, float pauseLength, bool postHeader)
        : base(startTime, MEEventType.FallOver, subject, null)
    {
        Severity = severity;
        PauseLength = pauseLength;
        PostHeader = postHeader;
        MatchEventData recorded = Record();
        recorded.AddData("severity", (int)severity);
        recorded.AddData("pauseLength", pauseLength);
        recorded.AddData("postHeader", postHeader);
    }

    public FallOverMEEvent(ParsedMatchEventData data) : base(data)
    {
        Severity = (SeverityType)data.Read<int>("severity");
        PauseLength = data.Read<float>("pauseLength");
        PostHeader = data.Read<bool>("postHeader");
    }
}
