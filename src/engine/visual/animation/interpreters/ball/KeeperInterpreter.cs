using static VisualEngine.ActionInterpreterHelpers;
using FixedDirection = VisualEngine.QueryInformation.FixedDirection;
using Tag = VisualEngine.AnimationLibraryTag;

namespace VisualEngine;

/// <summary>Parries, catches, smothers and the keeper's kicks, with the ball in his hand between them.</summary>
internal sealed class KeeperInterpreter(PlayerHoldBallManager holds) : IActionInterpreter
{
    /// <summary>How long a catch is held when no kick is known yet.</summary>
    private const float GuessedHoldSeconds = 20;

    /// <summary>Whoever still lies or gets up from another save by the second one stays where he is.</summary>
    private const float LeapSeconds = 0.45f, LatestLeap = 0.2f;

    private const float LeastRunMetres = 0.5f, LeastLeapBackMetres = 0.2f;

    private const AnimationLibraryTag Catches = Tag.JumpCatch | Tag.ChestCatch | Tag.Scoop;

    private static readonly QueryWeights m_noContactWeights = new()
    {
        Ball = new() { Height = 20 }, Player = new() { ContactDiff = 50 }
    };

    private static readonly QueryWeights m_deflectWeights = new()
    {
        Ball = new() { Height = 0, DetailedHeight = 20 }, Player = new() { ContactDiff = 50 },
    };

    private static readonly QueryWeights m_takeWeights = new()
    {
        Ball = new() { Direction = 3, Height = 35 }, Player = new() { Direction = 5, StartDiff = 20, Position = 5, Rotation = 7 },
    };

    private static readonly QueryWeights m_holdWeights = new()
    {
        Ball = new() { Direction = 5, Height = 35 }, Player = new() { Direction = 5, Position = 11, Rotation = 7 },
    };

    private static readonly QueryWeights m_kickWeights = new()
    {
        Ball = new() { Height = 0, Speed = 60 }, Player = new() { Position = 15 }
    };

    private readonly QueryInformation info = new();
    private readonly QueryResultStore store = new(Tag.GoalKeeper);
    private float lastKeeperActionTime;

    public void Interpret(ActionEvent newEvent, VisualEnginePlan plan)
    {
        if (plan.NodeOf(newEvent.Subject) is not { } node)
            return;
        float time = newEvent.StartTime;
        Log.Info($"Keeper: interpreting {newEvent.EventType} at {time}");
        // Before the clip is sought: the ball must leave the hand even when none fits.
        if (PlayerVisualStore.GetPlayerVisuals(node.EntityID) is { } keeper)
            UpdateHold(newEvent, keeper, plan.BallTimeline);

        Selection selection = Select(newEvent);
        if (!selection.HasContact)
        {
            if (DiveInVain.WhenBallPasses(plan.BallTimeline, node, time) is not { } passes
                || node.GetOverlappingActionTime(passes - LeapSeconds) > passes - LatestLeap)
                return;
            time = passes;
        }
        bool canOffset = selection.HasContact && FreeOrPinBall(plan.BallTimeline, time);
        info.Capture(plan.BallTimeline, node, time, selection.Direction, timeOffset: -0.01f,
            captureOffsets: !selection.HasContact);
        if (!selection.HasContact)
            DiveInVain.Aim(info, plan.BallTimeline.PhysicsBallPathTimeline.TravelSectionAtTime(time).StartTime);
        QueryPotentialResult result = InterpretFromBallData(selection);
        if (!result.HasClip)
            return;
        if (newEvent is KeeperTakeBallActionEvent && LeapsBack(result))
            result = store.m_results.Find(static other => !LeapsBack(other)) ?? result;
        if (!selection.HasContact && !DiveInVain.IsDive(result))
            result = store.m_results.Find(DiveInVain.IsDive) ?? result;

        ReportIfWithoutContact(result.m_metadata, "NULL CONTACT DATA IN KEEPER ");
        VisualEngineScheduledClip clip = ClipAtContact(node, result, info, canOffset);
        if (!selection.HasContact)
            clip.EventPosition = EventPositionAtPlayer(info, result);
        else if (!canOffset && selection.Direction == FixedDirection.BallIn)
            clip.EventPosition = PlaceOfArrival(plan.BallTimeline, time);
        ScheduleClipWithRootMotionBlending(node, newEvent, plan, clip);
        float contactTime = GetNewContactTime(time, newEvent, node);
        // A pinned ball would be kicked from the height at which it was carried, and caught beside the hands.
        if (selection.HasContact)
            AdjustContactTimeAndPosition(time, contactTime, newEvent, plan, clip, node);
        node.AddRunOverrideBlendTimed(newEvent, contactTime, plan.BallTimeline, clip, 2, 2);
        CheckToTriggerSoundEffect(newEvent, contactTime);
        lastKeeperActionTime = time;
    }

    private static Selection Select(ActionEvent action) => action switch
    {
        KeeperDeflectBallActionEvent { deflectedBall: true } => new(m_deflectWeights) { Optional = Tag.Punch },
        KeeperDeflectBallActionEvent => new(m_noContactWeights) { Optional = Tag.Punch, HasContact = false },
        KeeperTakeBallActionEvent => new(m_takeWeights) { Optional = Catches },
        KeeperHoldBallActionEvent => new(m_holdWeights) { Optional = Catches },
        KeeperSmotherBallActionEvent => new(m_deflectWeights) { Mandatory = Tag.Scoop | Tag.GoalKeeper | Tag.Intercept },
        _ =>
            new(m_kickWeights)
            {
                Mandatory = Tag.GoalKeeper | Tag.KickBall, Excluded = Tag.Header, Direction = FixedDirection.BallOut
            },
    };

    /// <summary>
    /// A ball that can't be moved to his hands has to be met where it is. A shot goes a quarter of a metre between the moment
    /// by which the clip is chosen and its arrival.
    /// </summary>
    private static Vector3 PlaceOfArrival(BallTimeline ball, float time) =>
        ball.GetPosition(MathF.BitDecrement(time), considerHolding: false) with { Y = 0 };

    /// <summary>Who runs far along with the ball must not leap against his run to catch it.</summary>
    private static bool LeapsBack(QueryPotentialResult result)
    {
        QueryPotentialResult.RootMotionPath path = result.PlayerRootMotionPath!;
        Vector3 run = path.CharPositionAtContact - path.CharPositionsBefore[0];
        Vector3 leap = path.AnimPositionAtContact - path.AnimPositionsBefore[0];
        return run.Length() > LeastRunMetres && Vector3.Dot(Vector3.Normalize(run), leap) < -LeastLeapBackMetres;
    }

    private QueryPotentialResult InterpretFromBallData(Selection selection)
    {
        var query = new Query(info, selection.Mandatory, QueryKickData.NoKick(Foot.Both))
        {
            m_OptionalTags = selection.Optional, m_ExcludedTags = selection.Excluded,
        };
        if (QueryRunner.RunQueryWithRootmotion(query, selection.Weights, true, store).IsUsable)
            KickActionInterpreterDebugRenderer.Instance.keeperResults = store;
        return store.BestOrEmpty();
    }

    private void UpdateHold(ActionEvent action, PlayerVisuals keeper, BallTimeline ball)
    {
        (ActionEventType type, float time) = (action.EventType, action.StartTime);
        // A catch that is reported as a parry too is listed as the parry alone.
        bool keepsParry = action is KeeperDeflectBallActionEvent { deflectedBall: true }
            && ball.PhysicsBallPathTimeline.BallHolder(time + 0.1f)?.Id.Equals(action.Subject!.EntityID) == true;
        if (keepsParry || type is ActionEventType.KeeperTakeBall or ActionEventType.KeeperSmotherBall)
        {
            holds.SetPlayerStartingHold(time, Bone.RightHand, keeper, true);
            holds.SetPlayerEndingHold(time + GuessedHoldSeconds, Bone.RightHand, keeper, time + GuessedHoldSeconds, true);
        }
        if (type == ActionEventType.KeeperKick)
            CheckIfKeeperHolding(keeper, time);
        if (type is ActionEventType.KeeperKick or ActionEventType.GoalKick)
            holds.SetPlayerEndingHold(time, Bone.RightHand, keeper, time, false);
    }

    /// <summary>His hold need not be the newest: who picks the ball up next may be known before the kick is.</summary>
    private void CheckIfKeeperHolding(PlayerVisuals keeper, float kickTime)
    {
        float time = kickTime - 1;
        if (holds.HoldBallTimeline.Exists(hold => hold.IsGuess && hold.DoPlayersMatch(keeper)
                && hold.m_GrabTime <= kickTime && time <= hold.m_DropTime)
            || holds.IsPlayerCurrentlyHoldingBall(keeper))
            return;
        // An action that was rolled back may lie later.
        float start = time - lastKeeperActionTime is >= 0 and < GuessedHoldSeconds ? lastKeeperActionTime : time;
        holds.SetPlayerStartingHold(start, Bone.RightHand, keeper, true);
    }

    private readonly record struct Selection(
        QueryWeights Weights, AnimationLibraryTag Mandatory = Tag.GoalKeeper, AnimationLibraryTag Optional = Tag.None,
        AnimationLibraryTag Excluded = Tag.None, FixedDirection Direction = FixedDirection.BallIn, bool HasContact = true);
}
