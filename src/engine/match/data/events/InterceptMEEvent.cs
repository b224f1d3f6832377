/*
 * Records an interception attempt by a player and whether it succeeded.
 */
namespace ME;

public sealed class InterceptMEEvent : MEEvent
{
    /// <summary>
    /// Not part of the record: only the live constructor sets it, so a rebuilt event has null here.
    /// </summary>
    public Person? SecondarySubject { get; }
    public bool Success { get; }

    public InterceptMEEvent(float startTime, Player subject, MEBallData? ball, Person? secondarySubject, bool success)
        : base(startTime, MEEventType.Intercept, subject, ball)
    {
        SecondarySubject = secondarySubject;
        Success = success;
        Record().AddData("success", success);
    }

    public InterceptMEEvent(ParsedMatchEventData data) : base(data) => Success = data.Read<bool>("success");
}
