using ME;

namespace VisualEngine;

/// <summary>
/// The simulation lets a ball pass close by people, whose legs would be in its way. Whoever doesn't play it is drawn beside its
/// path, which is known a little ahead.
/// </summary>
internal sealed class BallRoom(BallTimeline ballTimeline)
{
    /// <summary>
    /// Between a body's middle and the ball; a runner's legs need more before and behind him. So does a fast ball, or it seems to
    /// go through him.
    /// </summary>
    private const float Room = 0.36f, FastRoom = 0.6f, StrideRoom = 0.3f, StridingFrom = 5;

    private const float HighBall = 2, Near = 8, WithinReach = 1.5f, FastBall = 14;
    private const float Step = 1 / 60f;

    /// <summary>Around a touch of his nobody makes room; two who fight for the ball are at it longer.</summary>
    private const float BeforeTouch = 0.65f, AfterTouch = 0.25f, AtTouch = 0.2f, AtDuel = 0.35f;

    /// <summary>What may be seen as a touch of cloth.</summary>
    private const float Graze = 0.03f;

    private readonly Vector3[] path = new Vector3[25];
    private readonly List<(EntityId Player, float InSeconds, bool IsDuel)> touches = [];
    private bool isLoose;
    private Vector3 ballBefore;

    public void LookAhead(float time)
    {
        (ballBefore, path[0]) = (path[0], ballTimeline.GetPosition(time));
        isLoose = VisualEngineManager.instance is { } known && !known.m_HoldBallManager.IsAnyoneHoldingBall(time);
        if (!isLoose)
            return;
        for (int i = 1; i < path.Length; i++)
            path[i] = ballTimeline.GetPosition(time + i * Step);
        touches.Clear();
        ActionEventTimeline events = VisualEngineManager.instance!.ActionEventTimeline;
        for (int i = events.GetEventIndexAtOrAfterTime(time - BeforeTouch);
            events.GetEvent(i) is { } action && action.StartTime < time + BeforeTouch; i++)
            NoteTouch(action, action.StartTime - time);
    }

    /// <summary>How far he must be drawn from his place for the ball to pass him.</summary>
    public Vector3 StepAside(AnimationPlayerNode node)
    {
        Vector3 place = node.PlayerTransform.Position, run = node.DrawnVelocity;
        if (!isLoose || Vector3.DistanceSquared(place, path[0] with { Y = 0 }) > Near * Near || IsSoonAtBall(node.EntityID))
            return default;
        (Vector3 nearest, Vector3 way) = (default, default);
        float least = (FastRoom + StrideRoom) * (FastRoom + StrideRoom);
        for (int i = 1; i < path.Length; i++)
        {
            if (path[i].Y > HighBall)
                continue;
            Vector3 from = Seen(i - 1), passing = Seen(i) - from;
            Vector3 closest = from + passing * ShareTo(-from, passing);
            if (closest.LengthSquared() < least)
                (nearest, way, least) = (closest, passing, closest.LengthSquared());
        }
        if (way.LengthSquared() < 1e-6f)
            return default;
        // Past the ball on the side on which he is seen.
        Vector3 aside = Vector3.Normalize(new Vector3(way.Z, 0, -way.X));
        if (Vector3.Dot(aside, nearest + node.Aside * 0.5f) < 0)
            aside = -aside;
        float room = way.Length() > FastBall * Step ? FastRoom : Room;
        room += StrideRoom * MathF.Abs(Vector3.Dot(aside, run)) / MathF.Max(run.Length(), StridingFrom);
        return aside * MathF.Max(room - Vector3.Dot(aside, nearest), 0);

        // From the ball to him, while both go on.
        Vector3 Seen(int i) => (place + run * (i * Step) - path[i]) with { Y = 0 };
    }

    /// <summary>Once they are posed: whom the ball has reached all the same gives way by as much.</summary>
    public void GiveWay(AnimationPlayerNode node)
    {
        bool isWaitedAt = path[0] == ballBefore && touches.Count == 0;
        if (!isLoose || isWaitedAt || IsAtBall(node.EntityID)
            || Vector3.DistanceSquared(node.PlayerTransform.Position, path[0] with { Y = 0 }) > WithinReach * WithinReach)
            return;
        node.PlayableGraphController.LegacyAnimatorController.Get<RIKBoneController>()?.KeepTurn();
        // Out of the way of one limb, another may be in it: then he goes on to the same side.
        Vector3 way = default;
        for (int i = 0; i < Limb.All.Length; i++)
        {
            if (!GiveWayOnce(node, ref way))
                return;
        }
    }

    private bool GiveWayOnce(AnimationPlayerNode node, ref Vector3 way)
    {
        Skeleton body = node.PlayableGraphController.LegacyAnimatorController;
        float size = node.PlayerHeightScale;
        (Vector3 gap, float needed, float deepest) = (default, 0, 0);
        foreach (Limb limb in Limb.All)
        {
            Vector3 toLimb = Limb.Between((ballBefore, path[0]), limb.EndsIn(body, size));
            float clear = limb.Radius * size + MatchConst.k_BallRadius - Graze;
            if (clear - toLimb.Length() > deepest)
                (gap, needed, deepest) = (toLimb, clear, clear - toLimb.Length());
        }
        if (deepest == 0)
            return false;
        if (way == default)
            way = Rotations.Normalize(gap with { Y = 0 });
        // A ball below or above the limb is a longer way from being beside it.
        float along = Vector3.Dot(gap, way);
        node.Aside += way * (MathF.Sqrt(along * along + needed * needed - gap.LengthSquared()) - along);
        return true;
    }

    /// <summary>How far along a way, from 0 to 1, one is nearest to a point.</summary>
    private static float ShareTo(Vector3 point, Vector3 way) =>
        Math.Clamp(Vector3.Dot(point, way) / (way.LengthSquared() + 1e-9f), 0, 1);

    private bool IsSoonAtBall(EntityId player)
    {
        foreach ((EntityId toucher, float inSeconds, _) in touches)
        {
            if (inSeconds > -AfterTouch && toucher.Equals(player))
                return true;
        }
        return false;
    }

    /// <summary>He touches it about now, or has it at his feet between two touches of his own.</summary>
    private bool IsAtBall(EntityId player)
    {
        (bool isLast, bool isNext) = (false, false);
        (float last, float next) = (float.MinValue, float.MaxValue);
        foreach ((EntityId toucher, float inSeconds, bool isDuel) in touches)
        {
            bool isHis = toucher.Equals(player);
            if (isHis && MathF.Abs(inSeconds) < (isDuel ? AtDuel : AtTouch))
                return true;
            // Two may share a touch.
            if (inSeconds <= 0)
                (isLast, last) = (isHis || isLast && inSeconds == last, inSeconds);
            else if (inSeconds <= next)
                (isNext, next) = (isHis || isNext, inSeconds);
        }
        return isLast && isNext;
    }

    private void NoteTouch(ActionEvent action, float inSeconds)
    {
        bool isDuel = action is TackleActionEvent or InterceptActionEvent or FiftyFiftyActionEvent;
        bool isTouch = isDuel || action is KickActionEvent or DribbleActionEvent or ControlActionEvent or ReceiveActionEvent
            or KeeperActionEventBase or KeeperKickBallActionEvent or ThrowinActionEvent or CornerActionEvent
            or FreeKickActionEvent or GoalKickActionEvent;
        // A beaten keeper is passed by the ball like anybody else.
        if (!isTouch || action.ToBeSkipped || action is KeeperDeflectBallActionEvent { deflectedBall: false })
            return;
        // Who loses a tackle has the ball neither at his foot nor, after a slide, in his lap.
        if (action is not TackleActionEvent { TackleLoss: true })
            Note(action.Subject);
        Note((action as TackleActionEvent)?.Dribbler);
        Note((action as InterceptActionEvent)?.SecondarySubject);

        void Note(ActionEventSubject? subject)
        {
            if (subject != null)
                touches.Add((subject.EntityID, inSeconds, isDuel));
        }
    }
}
