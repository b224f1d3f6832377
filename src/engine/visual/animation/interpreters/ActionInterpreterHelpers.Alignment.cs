using ME;

namespace VisualEngine;

public static partial class ActionInterpreterHelpers
{
    /// <summary>As a height or a time for the ball's path: leave it as it is.</summary>
    private const float Keep = -1;

    /// <summary>Turns the person the shorter way from one facing to another.</summary>
    public static void ModifyPlayerRotationByLerpEnabled(ActionEvent newEvent, AnimationPlayerNode node,
        PlayerMovementLogicSourceType source, float startTime, float endTime, Quaternion from, Quaternion to)
    {
        if (endTime <= startTime)
            return;
        OverrideRotationTimeline timeline = node.OverrideRotationTimeline;
        OverrideRotationTimeline.Rotation rotation = timeline.AddRotation(startTime, endTime, (startTime + endTime) / 2, source);
        newEvent.AnimationData.AddAnimationRotation(node.EntityID, rotation);
        float degrees = Rotations.ToEulerDegrees(from).Y, turn = Rotations.ToEulerDegrees(to).Y - degrees;
        RotationHelpers.Clamp180Deg(ref turn);
        timeline.Stop = MathF.Max(timeline.Stop, endTime);
        rotation.AddSection(
            startTime, float.DegreesToRadians(degrees), float.DegreesToRadians(turn) / (endTime - startTime),
            0, source, timeline.Stop);
    }

    public static float GetNewContactTime(float plannedTime, ActionEvent newEvent, AnimationPlayerNode node) =>
        plannedTime + newEvent.AnimationData.GetAnimationData(node.EntityID).RootMotionPathTimeOffset;

    /// <summary>
    /// Brings the ball to the height at which the clip meets it and, if the clip may move it, to where the player
    /// really gets. Gives how far it was moved.
    /// </summary>
    public static Vector3 AdjustContactTimeAndPosition(float plannedTime, float newTime, ActionEvent newEvent,
        VisualEnginePlan plan,
        VisualEngineScheduledClip scheduledClip, AnimationPlayerNode node, float blendOutEndTime = Keep)
    {
        if (scheduledClip.animationMetaData.InputContact?.contactData is not { } contact)
            return Vector3.Zero;
        if (blendOutEndTime > 0)
            blendOutEndTime += newTime - plannedTime;
        float height = contact.BallIdealHeight * node.PlayerHeightScale;
        PhysicsBallPathTimeline path = plan.BallTimeline.PhysicsBallPathTimeline;
        if (!scheduledClip.CanOffsetBall)
        {
            path.AdjustWithNewHeightAtTime(plannedTime, newTime, height, blendOutEndTime);
            return Vector3.Zero;
        }
        Vector3 offset = GetAnimationPositionOffset(newEvent, scheduledClip, node);
        path.AdjustWithNewPositionAtTime(plannedTime, newTime, (scheduledClip.EventPosition + offset) with { Y = height },
            blendOutEndTime);
        return offset;
    }

    /// <summary>Shifts the clip's way to begin where the way of the action before has brought the player.</summary>
    public static Vector3 GetAnimationPositionOffset(ActionEvent newEvent, VisualEngineScheduledClip scheduledClip,
        AnimationPlayerNode node)
    {
        if (newEvent.AnimationData.GetAnimationData(node.EntityID) is not
            {
                HasOverlappingRun: true,
                AssociatedRun: { } run
            } data)
            return Vector3.Zero;
        Vector3 offset = data.BlendPosition - run.GetPositionAtTime(scheduledClip.GetSampleTime());
        ApplyOffsetToRun(run, offset);
        return offset;
    }

    public static void ApplyOffsetToRun(OverrideRunTimeline.Run run, Vector3 offset)
    {
        foreach (ref RunAccelerationChange section in System.Runtime.InteropServices.CollectionsMarshal.AsSpan(run.Sections))
            section.ApplyPositionOffset(offset);
    }

    public static bool CanOffsetBallPosition(BallTimeline ballTimeline, float contactTime) =>
        ballTimeline.PhysicsBallPathTimeline.IsTravelSectionInFuture(contactTime);

    /// <summary>Pins the ball's path at a contact.</summary>
    public static void UpdateBallPosition(BallTimeline ballTimeline, float contactTime) =>
        ballTimeline.PhysicsBallPathTimeline.AdjustWithNewHeightAtTime(contactTime, contactTime, Keep, Keep);

    /// <summary>Whether a clip may move the ball; where it may not, the ball is pinned.</summary>
    internal static bool FreeOrPinBall(BallTimeline ballTimeline, float contactTime)
    {
        bool canOffset = CanOffsetBallPosition(ballTimeline, contactTime);
        if (!canOffset)
            UpdateBallPosition(ballTimeline, contactTime);
        return canOffset;
    }
}
