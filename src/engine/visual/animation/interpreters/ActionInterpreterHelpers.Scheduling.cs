/*
 * Splits a scheduled clip into timed, weighted instructions and adds them to the plan. Each
 * scheduling method builds one Pieces value and writes through it either a single piece of
 * constant weight or up to three pieces for fade-in, hold and fade-out. The root motion variant
 * first asks the node when the player is free, fits the fade-in to that, records the event with
 * the node and may then hand the clip's path on as a run override.
 */
using ME;

namespace VisualEngine;

public static partial class ActionInterpreterHelpers
{
    private const float FadeSeconds = 0.1f;
    /// <summary>
    /// Keeps the fade-in above zero when the player is free too late, so that dividing by it gives
    /// a finite speed.
    /// </summary>
    private const float ShortestFadeSeconds = 0.001f;

    /// <summary>The catalogue has only a handful of blend lengths.</summary>
    [OutlivesMatch]
    private static readonly Dictionary<FootBlendData, Curve> blendCurves = [];

    /// <summary>Fades in up to the ball's arrival and out over all the rest.</summary>
    public static void ScheduleClipInstructionsWithDefaultBlending(
        ActionEvent newEvent, VisualEnginePlan plan, VisualEngineScheduledClip scheduledClip)
    {
        AnimationMetaData record = scheduledClip.animationMetaData;
        float length = record.Clip!.Length, start = scheduledClip.animationStartTime, weight = scheduledClip.Weight;
        var pieces = new Pieces(newEvent, null, plan, scheduledClip);
        if (scheduledClip.TorsoOnly)
        {
            // Torso clips keep one weight throughout, whatever contact the record has.
            pieces.AddWhole(length, 1);
            return;
        }
        (float fadeInEnd, float fadeOutStart) = record switch
        {
            { InputContact.contactData: { } contact } =>
                (MathF.Min(length, contact.ContactTime), MathF.Max(contact.ContactTime, 0)),
            { OutputContact.contactData: not null } => (length, 0),
            _ => (length / 2, length / 2),
        };
        VisualEngineVariables tuning = VisualEngineVariables.Instance;
        // For a clip of 2 s with its contact at 0.8 s, the fades cover 0 to 0.8 and 0.8 to 2, and
        // the empty hold is dropped. A contact at 2.5 s gives a fade-in over the full 2 s, a hold
        // up to 2.5 and no fade-out. With only an output contact, both fades span the whole clip
        // and overlap.
        pieces.Add(start, start + fadeInEnd, 0, 0, weight, 1, tuning.AnimationBlendInCurve);
        pieces.Add(start + fadeInEnd, start + fadeOutStart, fadeInEnd, weight, weight, 1, null);
        pieces.Add(start + fadeOutStart, start + length, fadeOutStart, weight, 0, 1, tuning.AnimationBlendOutCurve);
    }

    /// <summary>
    /// Writes one piece at normal speed. No weight is set here, so the clip keeps the one a new
    /// VisualEngineScheduledClip starts with. The record must have a clip.
    /// </summary>
    public static void ScheduleClipInstructionWithNoBlending(ActionEvent newEvent, VisualEnginePlan plan, EntityId entityId,
        in AnimationMetaData record, float startTime, bool mirror, bool torsoOnly)
    {
        var clip = new VisualEngineScheduledClip
        {
            entityId = entityId, animationMetaData = record, animationStartTime = startTime,
            mirrorClip = mirror, TorsoOnly = torsoOnly,
        };
        new Pieces(newEvent, null, plan, clip).AddWhole(record.Clip!.Length, 1);
    }

    /// <summary>The fade-in waits for the action before and then hurries, so that the contact still comes on time.</summary>
    public static void ScheduleClipWithRootMotionBlending(
        AnimationPlayerNode node, ActionEvent newEvent, VisualEnginePlan plan, VisualEngineScheduledClip scheduledClip)
    {
        AnimationMetaData record = scheduledClip.animationMetaData;
        BallContactData? contact = record.InputContact?.contactData;
        float speed = scheduledClip.PlaybackSpeed = contact?.PlaybackSpeed ?? 1;
        float length = record.Clip!.Length, start = scheduledClip.animationStartTime, weight = scheduledClip.Weight;
        (float blendIn, float blendOut, float fadeIn, float fadeInSpeed) = (length / 2, length / 2, length / 2, 1);
        if (record.RootMotionMovement is { } path)
        {
            // The hold starts at start + blendIn whatever this gives; only the fade-in yields.
            // With start 10, blendIn 0.4 and the player free at 10.2, the fade-in lasts 0.2 s and
            // runs through its 0.4 s of clip at double speed.
            float free = MathF.Max(node.GetOverlappingActionTime(start), node.GetPreviousBlendOutEndTime(start));
            (blendIn, blendOut) = (path.BlendIn, path.BlendOut);
            fadeIn = MathF.Max(ShortestFadeSeconds, start + blendIn - free);
            fadeInSpeed = blendIn / fadeIn;
            (scheduledClip.BlendInSpeed, scheduledClip.BlendOutSpeed) = (fadeInSpeed, 1);
            scheduledClip.BlendInCurve = GetSimpleBlendCurve(new FootBlendData(blendIn, isBlendIn: true));
            scheduledClip.BlendOutCurve = GetSimpleBlendCurve(new FootBlendData(blendOut, isBlendIn: false));
            KeepFootPlacement(node, start, start + length / speed);
        }
        // Negative when the blends outlast the clip at its playback speed: the hold is then
        // dropped and the fade-out begins before the fade-in ends.
        float middle = length / speed - blendIn - blendOut;
        float middleStart = start + blendIn, middleEnd = middleStart + middle;
        newEvent.AnimationData.GetAnimationData(scheduledClip.entityId).RootMotionEndTime = middleEnd;
        // Comes after the node's lookups above, which therefore ran while this event was not yet
        // in the list.
        node.PreviousActionEvents.Add(newEvent);

        var pieces = new Pieces(newEvent, newEvent, plan, scheduledClip);
        if (scheduledClip.TorsoOnly)
        {
            // Returns before any root motion is applied, though the end time and the event are
            // already recorded.
            pieces.AddWhole(fadeIn + middle + blendOut, speed);
            return;
        }
        pieces.Add(middleStart - fadeIn, middleStart, 0, 0, weight, fadeInSpeed, scheduledClip.BlendInCurve);
        pieces.Add(middleStart, middleEnd, blendIn, weight, weight, speed, null);
        pieces.Add(middleEnd, middleEnd + blendOut, blendIn + middle, weight, 0, 1, scheduledClip.BlendOutCurve);
        if (!scheduledClip.ApplyRootMotion)
            return;
        scheduledClip.EventOffset = contact?.m_ContactTime ?? 0;
        ApplyRootMotionMovementToPlayerRun(newEvent, plan, scheduledClip);
    }

    /// <summary>The weight changes in the blend's first or last tenth of a second and holds for the rest.</summary>
    public static Curve GetSimpleBlendCurve(FootBlendData blend)
    {
        // Clips with an equal blend share one Curve object, so a caller must not change what it
        // gets.
        if (blendCurves.TryGetValue(blend, out Curve? curve))
            return curve;
        curve = new Curve(new CurveKey(0, blend.isBlendIn ? 0 : 1), new CurveKey(1, blend.isBlendIn ? 1 : 0));
        float share = FadeSeconds / blend.blendDuration;
        // A fade-in of 0.4 s gets a key at 0.25 and a fade-out one at 0.75, both of value 1.
        // Blends of 0.1 s or less, zero included, keep just their two end keys.
        if (blend.blendDuration > FadeSeconds)
            curve.AddKey(blend.isBlendIn ? share : 1 - share, 1, Tangents.Flat);
        return blendCurves[blend] = curve;
    }

    /// <summary>
    /// Does nothing for a record without a path or with an empty one; otherwise the entity must
    /// have a node in the repository.
    /// </summary>
    public static void ApplyRootMotionMovementToPlayerRun(ActionEvent newEvent, VisualEnginePlan plan,
        VisualEngineScheduledClip scheduledClip)
    {
        if (scheduledClip.animationMetaData.RootMotionMovement is { } path && path.HasSections())
            path.ApplyAsRunTimelineOverride(newEvent, plan.NodeRepository.GetPlayerAnimationNode(scheduledClip.entityId)!,
                scheduledClip);
    }

    /// <summary>
    /// Only for the developers' display: the sample poses the figure twenty times, which a match has no time for.
    /// </summary>
    private static void KeepFootPlacement(AnimationPlayerNode node, float startTime, float endTime)
    {
        if (PageSlots.Instance.AddVisualEngineState != null && node.PlayerBones is { } bones)
            bones.LastFootCurve = node.GetFootPlacementCurve(startTime, endTime);
    }

    public readonly record struct FootBlendData(float blendDuration, bool isBlendIn);

    /// <summary>Writes the pieces of one scheduled clip, all in one group.</summary>
    private readonly struct Pieces(ActionEvent parent, ActionEvent? attached, VisualEnginePlan plan,
        VisualEngineScheduledClip clip)
    {
        /// <summary>
        /// Drawn once per Pieces value, so a second value for the same clip would start another
        /// group. VisualEngineManager.instance must exist by then.
        /// </summary>
        private readonly int group = VisualEngineManager.instance!.AnimationPlayer.GetNextAnimationGroupID();

        public void AddWhole(float duration, float speed) =>
            Write(clip.animationStartTime, duration, 0, clip.Weight, clip.Weight, speed, null);

        /// <summary>By its two ends, so that rounding leaves no moment between two pieces in which neither plays.</summary>
        public void Add(float start, float end, float clipTime, float startWeight, float endWeight, float speed, Curve? curve)
        {
            // Lets callers pass empty or reversed spans, such as a hold of no length, without
            // checking them first.
            if (end > start)
                Write(start, end - start, clipTime, startWeight, endWeight, speed, curve);
        }

        private void Write(float start, float duration, float clipTime, float startWeight, float endWeight,
            float speed, Curve? curve)
        {
            // Torso pieces carry the parent event even where the scheduling method attached none;
            // whole-body pieces carry it only in the root motion variant.
            var piece = new PlayableGraphClipInstruction(
                group, clip.animationMetaData, start, clipTime, duration, startWeight, endWeight,
                clip.TorsoOnly ? parent : attached, clip.mirrorClip, speed, curve);
            plan.AddPlayerAnimation(parent, clip.entityId, piece, clip.TorsoOnly);
        }
    }
}
