/*
 * Carries the signal an official gives, recorded as an int and cast back, so the numbers in
 * MERefSignal are part of the recorded format.
 */
namespace ME;

public sealed class RefSignalMEEvent : MEEvent
{
    public MERefSignal eventToSignal;

    public RefSignalMEEvent(float startTime, Person subject, MEBallData? ball, MERefSignal toSignal)
        : base(startTime, MEEventType.RefSignal, subject, ball)
    {
        eventToSignal = toSignal;
        Record().AddData("signal", (int)toSignal);
    }

    public RefSignalMEEvent(ParsedMatchEventData data) : base(data) => eventToSignal = (MERefSignal)data.Read<int>("signal");
}
