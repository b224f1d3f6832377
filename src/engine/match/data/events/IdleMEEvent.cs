/*
 * Records a player idling; TrackBall is false until a caller sets it.
 */
namespace ME;

public sealed class IdleMEEvent : MEEvent
{
    public bool TrackBall { get; set; }

    public IdleMEEvent(float startTime, Player subject, MEBallData? ball)
        : base(startTime, MEEventType.Idle, subject, ball) => Record();
}
