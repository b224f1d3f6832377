/*
 * Carries the play time with the started and finished flags, so one message gives both clock and
 * state.
 */
namespace ME.MatchdayEvent;

public sealed class LiveUpdateTime(float playTime, bool matchStarted, bool matchFinished) : MatchdayEventBase
{
    public float playTime { get; } = playTime;
    public bool matchStarted { get; } = matchStarted;
    public bool matchFinished { get; } = matchFinished;
}
