using static VisualEngine.ActionInterpreterHelpers;
using Tag = VisualEngine.AnimationLibraryTag;

namespace VisualEngine;

internal sealed class ThrowInInterpreter(PlayerHoldBallManager holds) : IActionInterpreter
{
    private const AnimationLibraryTag k_MandatoryTags = Tag.ThrowIn;
    private const PlayerMovementLogicSourceType Source = PlayerMovementLogicSourceType.ThrowInInterpreter;

    /// <summary>
    /// Seconds before the clip in which the thrower turns to the field, and for which he carries the ball at most.
    /// </summary>
    private const float inRotTime = 3, CarrySeconds = 32;

    public void Interpret(ActionEvent newEvent, VisualEnginePlan plan)
    {
        if (newEvent is not ThrowinActionEvent throwIn || plan.NodeOf(throwIn.Subject) is not { } node)
            return;
        AnimationMetaData record = QueryThrowInAnimation(throwIn, plan, node);
        BallContactData? release = record.OutputContact?.contactData;
        float time = throwIn.StartTime, start = time - (release?.ContactTime ?? 0.5f);
        if (PlayerVisualStore.GetPlayerVisuals(node.EntityID) is { } thrower)
        {
            holds.SetPlayerStartingHold(start - CarrySeconds, Bone.RightHand, thrower, false);
            holds.SetPlayerEndingHold(time, Bone.RightHand, thrower, time, false);
        }

        Vector3 place = node.GetRunPosition(time);
        Vector3 aim = plan.BallTimeline.GetPosition(time + 1, considerHolding: false);
        Quaternion facing = Rotations.Look(aim - place, Vector3.UnitY);
        plan.Play(throwIn, throwIn.Subject, record, start);
        if (release != null)
        {
            Vector3 hands = place with { Y = release.BallIdealHeight * node.PlayerHeightScale };
            plan.BallTimeline.PhysicsBallPathTimeline.AdjustWithNewPositionAtTime(time, time, hands, -1);
        }
        ModifyPlayerRotationByLerpEnabled(throwIn, node, Source, start - inRotTime, start,
            node.GetRotation(start - inRotTime), facing);
        ModifyPlayerRotationByLerpEnabled(throwIn, node, Source, start, time, facing, facing);
        ModifyPlayerRotationByLerpEnabled(throwIn, node, Source, time, time + 1, facing, node.GetRotation(time + 1));
    }

    private static AnimationMetaData QueryThrowInAnimation(ThrowinActionEvent throwIn, VisualEnginePlan plan,
        AnimationPlayerNode node)
    {
        float time = throwIn.StartTime;
        Vector3 target = throwIn.isThrowingIntoSpace
            ? throwIn.throwIntoSpaceTarget
            : plan.NodeOf(throwIn.PassTarget)?.GetRunPosition(time)
                ?? plan.BallTimeline.GetPosition(time + 1, considerHolding: false);
        ThrowInDistance band = Vector3.Distance(node.GetRunPosition(time), target) switch
        {
            < 7 => ThrowInDistance.Short,
            < 15 => ThrowInDistance.Mid,
            _ => ThrowInDistance.Long,
        };
        List<AnimationMetaData> candidates = Library.FindMatchingAnimations(k_MandatoryTags);
        foreach (AnimationMetaData record in candidates)
        {
            if (record.GetQueryData<ThrowInData>(QueryDataType.ThrowInData) is { ThrowInStep: ThrowInStep.Throw } data
                && data.Distance == band)
                return record;
        }
        if (candidates.Count < 2)
            MissingPartners.Report($"The library has no {band} throw-in and no second one to stand in; the throw has no clip.");
        return candidates.ElementAtOrDefault(1);
    }
}
