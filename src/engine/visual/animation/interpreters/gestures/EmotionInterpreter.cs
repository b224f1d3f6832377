/*
 * Lays a clip for one emotion over the player's run, from the moment his playable graph allows.
 * The clips for each emotion are looked up once and kept, and one is picked by seed. The query
 * information is captured at the adjusted time, and the clip built from it is then marked as torso
 * only, scheduled and blended over the run. A denial also turns the man towards somebody first, so
 * his start rotation must be set before the clip is scheduled.
 */
using ME;
using static VisualEngine.ActionInterpreterHelpers;
using FixedDirection = VisualEngine.QueryInformation.FixedDirection;
using Tag = VisualEngine.AnimationLibraryTag;

namespace VisualEngine;

/// <summary>A feeling, shown with the upper body as soon as the player's own action is over.</summary>
internal sealed class EmotionInterpreter : IActionInterpreter
{
    private const float blendInDuration = 2, blendOutDuration = 2;
    private const float TurnSeconds = 0.5f;

    /// <summary>Whom a player turns to when he denies a foul and nobody is named.</summary>
    private static readonly EntityId listener = new(1);

    /// <summary>
    /// An empty result is kept too, so an emotion without clips is searched for once but logged at
    /// each event.
    /// </summary>
    private readonly Dictionary<Emotion, List<AnimationMetaData>> queryDataCache = [];
    /// <summary>
    /// One object is refilled by Capture for each event, so it must be captured before the clip is
    /// built from it.
    /// </summary>
    private readonly QueryInformation info = new();

    public void Interpret(ActionEvent newEvent, VisualEnginePlan plan)
    {
        if (newEvent is not EmotionActionEvent { Emotion: var emotion, Target: var target }
            || plan.NodeOf(newEvent.Subject) is not { } node)
            return;
        if (!queryDataCache.TryGetValue(emotion, out List<AnimationMetaData>? records))
            queryDataCache[emotion] = records = ClipsShowing(emotion);
        if (records.Count == 0)
        {
            Debug.LogError($"EmotionInterpreter: No emotion found for emotion {emotion}");
            return;
        }
        AnimationMetaData record = PickSeeded(records);
        // This may differ from the event's start; capture, clip and turn all use the adjusted
        // time, so that they agree with each other.
        float time = node.PlayableGraphController.GetAdjustedStartTimeForAnim(newEvent.StartTime);
        info.Capture(plan.BallTimeline, node, time, FixedDirection.PlayerIn);
        VisualEngineScheduledClip clip = ClipAtContact(node, record, mirror: false, info, canOffsetBall: true);
        (clip.animationStartTime, clip.TorsoOnly) = (time, true);
        // Without a figure for the target the listener stands in, and without one for him either
        // the clip plays with no turn.
        if (emotion == Emotion.Denial
            && (plan.NodeOf(target) ?? plan.NodeRepository.GetPlayerAnimationNode(listener)) is { } other)
        {
            float radians = RotationHelpers.GetRotationBetween(node.GetRunPosition(time), other.GetRunPosition(time));
            Quaternion facing = clip.StartRotation = Heading(float.RadiansToDegrees(radians));
            TurnTo(facing, newEvent, node, time, time + record.Clip!.Length);
        }
        ScheduleClipWithRootMotionBlending(node, newEvent, plan, clip);
        node.AddRunOverrideBlendTimed(newEvent, newEvent.StartTime, plan.BallTimeline, clip, blendInDuration, blendOutDuration);
    }

    /// <summary>He turns before he speaks and back afterwards; else he would be turned about within a frame.</summary>
    private static void TurnTo(Quaternion facing, ActionEvent newEvent, AnimationPlayerNode node, float start, float end)
    {
        // For a clip from 10 to 12 he turns from 9.5 to 10, holds the facing until 12, and is back
        // by 12.5 at the rotation his time line gives for that moment.
        Turn(start - TurnSeconds, start, node.GetRotation(start - TurnSeconds), facing);
        Turn(start, end, facing, facing);
        Turn(end, end + TurnSeconds, facing, node.GetRotation(end + TurnSeconds));

        void Turn(float from, float to, Quaternion before, Quaternion after) => ModifyPlayerRotationByLerpEnabled(
            newEvent, node, PlayerMovementLogicSourceType.Unknown, from, to, before, after);
    }

    internal static List<AnimationMetaData> ClipsShowing(Emotion emotion) => Library.FindMatchingAnimations(Tag.Reaction)
        .FindAll(
            record => record.Clip != null && record.GetQueryData<EmotionData>(QueryDataType.Emotion)?.m_myEmotion == emotion);
}
