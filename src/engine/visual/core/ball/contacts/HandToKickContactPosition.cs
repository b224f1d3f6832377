/*
 * Moves the ball straight from the hand to the foot between two times. ContactBlendSegment asks
 * InTime first and then takes the position from here alone.
 */
namespace VisualEngine;

/// <summary>The ball's drop from a keeper's hands to his foot.</summary>
public sealed class HandToKickContactPosition : ContactBlendPosition
{
    public Vector3 leaveHandPos;
    public Vector3 kickPos;
    public float leaveHandTime;
    public float kickTime;

    public HandToKickContactPosition(Vector3 leaveHandPos, Vector3 kickPos, float leaveHandTime, float kickTime) : base(kickPos)
    {
        (this.leaveHandPos, this.kickPos, this.leaveHandTime, this.kickTime) = (leaveHandPos, kickPos, leaveHandTime, kickTime);
        myType = ContactBlendType.HandToKick;
    }

    public bool InTime(float time) => leaveHandTime <= time && time <= kickTime;

    /// <summary>
    /// An overload, not an override: GetPosition without a time still gives the kick point, which
    /// the constructor hands to the base.
    /// </summary>
    public Vector3 GetPosition(float time) =>
        time > kickTime ? kickPos : Vector3.Lerp(leaveHandPos, kickPos, Spans.Progress(leaveHandTime, kickTime, time));
}
