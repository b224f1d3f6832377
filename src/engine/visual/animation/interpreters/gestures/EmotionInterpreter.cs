using ME;
using static VisualEngine.ActionInterpreterHelpers;
using FixedDirection = VisualEngine.QueryInformation.FixedDirection;
using Tag = VisualEngine.AnimationLibraryTag;

namespace VisualEngine;

/// <summary>A feeling, shown with the upper body as soon as the player's own action is over.</summary>
internal sealed class EmotionInterpreter : IActionInterpreter
{
    private const float blendInDuration = 2, blendOutDuration = 2;

    /// <summary>Whom a player turns to when he denies a foul.</summary>
    private static readonly EntityId listener = new(1);

    private readonly Dictionary<Emotion, List<AnimationMetaData>> queryDataCache = [];
    private readonly QueryInformation info = new();

    public void Interpret(ActionEvent newEvent, VisualEnginePlan plan)
    {
        if (newEvent is not EmotionActionEvent { Emotion: var emotion } || plan.NodeOf(newEvent.Subject) is not { } node)
            return;
        if (!queryDataCache.TryGetValue(emotion, out List<AnimationMetaData>? records))
            queryDataCache[emotion] = records = ClipsShowing(emotion);
        if (records.Count == 0)
        {
            Debug.LogError($"EmotionInterpreter: No emotion found for emotion {emotion}");
            return;
        }
        AnimationMetaData record = PickSeeded(records);
        float time = node.PlayableGraphController.GetAdjustedStartTimeForAnim(newEvent.StartTime);
        info.Capture(plan.BallTimeline, node, time, FixedDirection.PlayerIn);
        VisualEngineScheduledClip clip = ClipAtContact(node, record, mirror: false, info, canOffsetBall: true);
        (clip.animationStartTime, clip.TorsoOnly) = (time, true);
        if (emotion == Emotion.Denial && plan.NodeRepository.GetPlayerAnimationNode(listener) is { } other)
        {
            float radians = RotationHelpers.GetRotationBetween(node.GetRunPosition(time), other.GetRunPosition(time));
            Quaternion facing = clip.StartRotation = Heading(float.RadiansToDegrees(radians));
            ModifyPlayerRotationByLerpEnabled(
                newEvent, node, PlayerMovementLogicSourceType.Unknown, time, time + record.Clip!.Length, facing, facing);
        }
        ScheduleClipWithRootMotionBlending(node, newEvent, plan, clip);
        node.AddRunOverrideBlendTimed(newEvent, newEvent.StartTime, plan.BallTimeline, clip, blendInDuration, blendOutDuration);
    }

    internal static List<AnimationMetaData> ClipsShowing(Emotion emotion) => Library.FindMatchingAnimations(Tag.Reaction)
        .FindAll(
            record => record.Clip != null && record.GetQueryData<EmotionData>(QueryDataType.Emotion)?.m_myEmotion == emotion);
}
