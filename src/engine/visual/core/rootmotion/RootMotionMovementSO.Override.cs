/*
 * Turns the root motion of a scheduled clip into timed stretches of position and heading that
 * override where the simulation has the player. ApplyAsRunTimelineOverride first records where he
 * is, then adds a run and a rotation for the clip's span and ties both to the event. WriteSections
 * walks through the clip's movement samples and fills the two side by side, so that they share the
 * same times and parts. At the end the stop times of both timelines are pushed out to cover the
 * clip.
 */
using ME;
using Source = VisualEngine.PlayerMovementLogicSourceType;

namespace VisualEngine;

public sealed partial class RootMotionMovementSO
{
    /// <summary>A shorter step is rounding, and would give a velocity made of noise.</summary>
    private const float ShortestStepSeconds = 1e-4f;

    /// <summary>How far from his simulated place a clip may begin.</summary>
    private const float FarthestAstray = 6;

    /// <summary>Writes the way of a scheduled clip as one override of the node's run and one of its facing.</summary>
    public void ApplyAsRunTimelineOverride(
        ActionEvent newEvent, AnimationPlayerNode animNode, VisualEngineScheduledClip scheduledClip)
    {
        // Without movement samples nothing is recorded or overridden.
        if (Array.Find(m_Sections, static section => section.Movements.Count > 0) is not { } section)
            return;
        // This must come before AddRun, since the recorded places are read from the node's present
        // run, which the new override would change.
        RecordPositions(newEvent, animNode, scheduledClip);

        float speed = scheduledClip.PlaybackSpeed, length = scheduledClip.animationMetaData.Clip!.Length;
        // The event keeps its time whatever the speed, and the clip is squeezed or stretched
        // around it. With a clip start of 10, offset 0.6, length 1.4, speed 2 and both blends 0.2,
        // the event is at 10.6 and the run lasts from 10.4 to 10.9.
        float eventTime = scheduledClip.animationStartTime + scheduledClip.EventOffset;
        float runStart = eventTime - scheduledClip.EventOffset / speed + BlendIn / speed;
        float runEnd = eventTime + (length - scheduledClip.EventOffset) / speed - BlendOut / speed;
        OverrideRunTimeline.Run run =
            animNode.OverrideRunTimeline.AddRun(runStart, runEnd, eventTime, Source.ApplyRootMotionData);
        OverrideRotationTimeline.Rotation rotation =
            animNode.OverrideRotationTimeline.AddRotation(runStart, runEnd, eventTime, Source.ApplyRootMotionData);
        newEvent.AnimationData.AddAnimationRun(scheduledClip.entityId, run);
        newEvent.AnimationData.AddAnimationRotation(scheduledClip.entityId, rotation);
        (run.AssociatedActionEvent, run.Hurry) = (newEvent, MathF.Max(scheduledClip.BlendInSpeed, 1));
        // The blends lie outside the run and have speeds of their own. In the same example a
        // BlendInSpeed of 2 puts the start at 10.4 - 0.2 / 4 = 10.35.
        run.AnimStartTime = runStart - BlendIn / (speed * scheduledClip.BlendInSpeed);
        run.AnimEndTime = runEnd + BlendOut / (speed * scheduledClip.BlendOutSpeed);

        WriteSections(section, run, rotation, scheduledClip, animNode.PlayerHeightScale);
        // The stop only moves later, so a short clip cannot cut off a longer one that is already
        // written.
        animNode.OverrideRunTimeline.Stop = MathF.Max(animNode.OverrideRunTimeline.Stop, run.AnimEndTime);
        animNode.OverrideRotationTimeline.Stop = MathF.Max(animNode.OverrideRotationTimeline.Stop, run.AnimEndTime);
    }

    private static void RecordPositions(ActionEvent newEvent, AnimationPlayerNode node, VisualEngineScheduledClip clip)
    {
        float sampleTime = clip.GetSampleTime(), shownTime = MatchdayData.instance.GetSeControllerTimeHandler.Execute();
        newEvent.AnimationData.AddOriginalPosition(clip.entityId, node.GetRunPosition(clip.animationStartTime));
        newEvent.AnimationData.AddBlendPosition(
            clip.entityId, node.OverrideRunTimeline.HasRunAtTime(sampleTime), PlaceToGoOnFrom(node, sampleTime));
        newEvent.AnimationData.AddVisiblePosition(clip.entityId, node.GetRunPosition(shownTime));
    }

    /// <summary>
    /// Where the clip before has brought him. Presses in quick succession, each of which plans his kick anew from there, would
    /// carry him out of the stadium, and the ball with him.
    /// </summary>
    private static Vector3 PlaceToGoOnFrom(AnimationPlayerNode node, float time)
    {
        // The place without overrides is the anchor, and only the way from it to the overridden
        // place is limited. Someone 8 away from it goes on from 6 away, in the same direction.
        Vector3 simulated = node.GetRunPosition(time, allowOverride: false, usePreserved: false);
        return simulated + Ways.Shorten(node.GetRunPosition(time) - simulated, FarthestAstray);
    }

    private void WriteSections(RootMotionMovementSection section, OverrideRunTimeline.Run run,
        OverrideRotationTimeline.Rotation rotation, VisualEngineScheduledClip clip, float playerScale)
    {
        float blendOutStart = clip.animationMetaData.Clip!.Length - BlendOut;
        float baseDegrees = float.RadiansToDegrees(HeadingRadians(clip.StartRotation));
        float time = run.AnimStartTime, clipTimeBefore = 0, turnRate = 0;
        (Vector3 positionBefore, float headingBefore) = PlaceAt(0);
        Vector3 velocity = Vector3.Zero;
        Source partBefore = BlendIn <= 0 ? Source.ApplyRootMotionMainSection : Source.ApplyRootMotionBlendIn;
        run.Sections.EnsureCapacity(section.Movements.Count);
        rotation.Sections.EnsureCapacity(section.Movements.Count);
        for (int i = 0; i < section.Movements.Count; i++)
        {
            float sample = section.Movements[i].SectionTime;
            (Source part, float partStart, float partSpeed) =
                sample < BlendIn ? (Source.ApplyRootMotionBlendIn, sample, clip.BlendInSpeed)
                : sample < blendOutStart ? (Source.ApplyRootMotionMainSection, BlendIn, 1)
                : (Source.ApplyRootMotionBlendOut, blendOutStart, clip.BlendOutSpeed);
            // At the first sample of a new part the step ends on the border and not on the sample.
            // With BlendIn at 0.2 and samples at 0.15 and 0.25, the second is read at 0.2, so the
            // new part begins exactly there.
            float clipTime = part == partBefore ? sample : partStart;
            (Vector3 position, float heading) = PlaceAt(clipTime);
            float seconds = (clipTime - clipTimeBefore) / (clip.PlaybackSpeed * partSpeed);
            // The last sample and steps too short to measure keep the velocity and turn rate from
            // before. This also keeps a step of zero seconds, such as a first sample at 0, out of
            // the division.
            if (i < section.Movements.Count - 1 && clipTime - clipTimeBefore > ShortestStepSeconds)
            {
                float turn = heading - headingBefore;
                // Headings jump at half a turn: from 3.1 to -3.1 the difference is -6.2, but the
                // real turn is about 0.08.
                RotationHelpers.Clamp180Rad(ref turn);
                (velocity, turnRate) = ((position - positionBefore) / seconds, turn / seconds);
            }
            // A section starts at the place before and carries the velocity that leads to this
            // sample, so each one begins where the step before it ended.
            run.AddSection(part, time, positionBefore, velocity, Vector3.Zero);
            rotation.AddSection(time, headingBefore, turnRate, 0, part, 0);
            time += seconds;
            (clipTimeBefore, positionBefore, headingBefore, partBefore) = (clipTime, position, heading, part);
        }

        (Vector3, float) PlaceAt(float clipTime)
        {
            (Vector3 position, Quaternion facing) = BallContactData.GetWorldRootMotionPositionAtTime(
                clip.EventOffset, clipTime - clip.EventOffset, clip.mirrorClip, clip.EventPosition, baseDegrees,
                clip.animationMetaData, playerScale, clip.FixedDirection);
            // Only the heading is kept of the facing, as the rotation timeline is written from a
            // single angle.
            return (position, HeadingRadians(facing));
        }
    }
}
