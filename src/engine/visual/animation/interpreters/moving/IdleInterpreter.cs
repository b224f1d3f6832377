/*
 * Lays an idle reaction over the subject's run, half a second to a second after the event, so that
 * people given the event together do not move as one. The query information is captured at that
 * delayed time, and the clip, its position and its blend all follow from it.
 */
using static VisualEngine.ActionInterpreterHelpers;
using FixedDirection = VisualEngine.QueryInformation.FixedDirection;
using Tag = VisualEngine.AnimationLibraryTag;

namespace VisualEngine;

internal sealed class IdleInterpreter : IActionInterpreter
{
    private const AnimationLibraryTag k_IdleTag = Tag.Idle | Tag.Reaction;
    private const float blendInDuration = 2, blendOutDuration = 2;

    private readonly QueryInformation info = new();
    private List<AnimationMetaData> idleMetaDataDict = [];

    public void Interpret(ActionEvent newEvent, VisualEnginePlan plan)
    {
        float time = newEvent.StartTime + Chance.Range(0.5f, 1f);
        // The result is kept once it holds something; an empty one is searched for again at the
        // next event.
        if (idleMetaDataDict.Count == 0)
            idleMetaDataDict = Library.FindMatchingAnimations(k_IdleTag);
        if (idleMetaDataDict.Count == 0 || plan.NodeOf(newEvent.Subject) is not { } node)
            return;
        AnimationMetaData record = Chance.Pick(idleMetaDataDict);
        info.Capture(plan.BallTimeline, node, time, FixedDirection.PlayerIn);
        // A record that has a mirrored clip is always played mirrored.
        VisualEngineScheduledClip clip = ClipAtContact(node, record, record.MirroredClip != null, info, canOffsetBall: false);
        (clip.animationStartTime, clip.EventPosition) = (time, info.CharacterPositionData.PositionAtContactXZ);
        ScheduleClipWithRootMotionBlending(node, newEvent, plan, clip);
        node.AddRunOverrideBlendTimed(newEvent, time, plan.BallTimeline, clip, blendInDuration, blendOutDuration);
    }
}
