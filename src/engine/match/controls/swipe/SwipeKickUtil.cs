/*
 * Finds what a touch on the screen points at, and measures how places lie to the goal that a side
 * attacks. The touch queries turn the screen point into a ray, try it against goal zones, grass or
 * the capsules round the players, and give null without a camera. AddPlayerColliders must first
 * make those capsules, which start switched off; GetPlayerTouchedUsingColliders turns them on for
 * its own query. Scene places are Vector3 with Y up, pitch places are v3d, and the pitch's vy is
 * the scene's -Z.
 */
using static ME.engineStates;
using static ME.SwipeKickConstants;

namespace ME;

/// <summary>Where a touch meets the pitch or a player, and how a place lies to the goal. Sides are those who attack.</summary>
public static class SwipeKickUtil
{
    public sealed record PlayerTouchInfo(Vector3 HitPoint, cPlayer Player);

    private static cMatch Match => cMatch.instance;

    private static cDimensions Pitch => Match.soccerEngine.matchSetup.dimensions;

    /// <summary>On the grass, or on the mouth of the goal under attack.</summary>
    public static Vector3? GetFloorHit(Vector2 screenPoint, Camera? camera)
    {
        // The zones come first, because a ray through the goal's mouth would otherwise run on to
        // the grass behind it.
        if (GetZoneHit(screenPoint, camera) is var (_, point))
            return point;
        // Only a ray that points down meets the grass: from height 10 with a direction Y of -0.5
        // it goes 20 lengths, to height 0.
        return Ray(screenPoint, camera) is (var origin, { Y: < 0 } direction)
            ? origin - direction * (origin.Y / direction.Y)
            : null;
    }

    public static (SwipeKickShootZone Zone, Vector3 Point)? GetZoneHit(Vector2 screenPoint, Camera? camera)
    {
        if (Ray(screenPoint, camera) is not var (origin, direction) || SwipeKickInputController.Instance.Layer is not { } layer)
            return null;
        // The first zone met in this order wins, not the nearest.
        foreach (SceneObject goal in layer.GoalColliders)
        {
            foreach (SceneObject child in goal.Children)
            {
                if (child.Get<SwipeKickShootZone>() is { } zone && zone.Meet(origin, direction) is { } point)
                    return (zone, point);
            }
        }
        return null;
    }

    /// <summary>The nearest body whose collider is on, and where the ray passes closest to its axis.</summary>
    public static (SceneObject Body, Vector3 Point)? GetObjectTouched(Vector2 screenPoint, Camera? camera)
    {
        if (Ray(screenPoint, camera) is not var (origin, direction))
            return null;
        (SceneObject, Vector3)? touched = null;
        float nearest = float.PositiveInfinity;
        foreach (cPlayer player in SeController.instance.GetPlayers())
        {
            if (Body(player) is not { } body || body.Get<CapsuleCollider>() is not { IsActiveAndEnabled: true } capsule)
                continue;
            Vector3 centre = body.Position + capsule.Centre;
            // The reach is half the axis without the round ends: height 3 and radius 1.25 leave
            // 0.25. The floor of 0 keeps the bounds for Clamp in order, as it throws when they
            // cross. The ray is tried at its point nearest the centre, which needs a direction of
            // length 1.
            float reach = MathF.Max(0, capsule.Height / 2 - capsule.Radius), along = Vector3.Dot(centre - origin, direction);
            Vector3 point = origin + direction * along;
            Vector3 onAxis = centre with { Y = Math.Clamp(point.Y, centre.Y - reach, centre.Y + reach) };
            if (along > 0 && along < nearest && Vector3.Distance(point, onAxis) <= capsule.Radius)
                (touched, nearest) = ((body, point), along);
        }
        return touched;
    }

    public static PlayerTouchInfo? GetPlayerTouched(SwipeInputData data, Vector2 screenPoint, Camera? camera) => null;

    public static PlayerTouchInfo? GetPlayerTouchedUsingColliders(SwipeInputData data, Vector2 screenPoint, Camera? camera)
    {
        // Only the side next in play has its capsules switched, while the player is looked up in
        // the managed team, so a body outside that team gives null.
        EnablePlayerColliders();
        var hit = GetObjectTouched(screenPoint, camera);
        DisablePlayerColliders();
        return hit is var (body, point)
            && OnPitch(Match.managedTeam).FirstOrDefault(player => Body(player) == body) is { } touched
            ? new PlayerTouchInfo(point, touched)
            : null;
    }

    /// <summary>
    /// A body that already has a capsule is passed over, so repeated calls add no second one.
    /// </summary>
    public static void AddPlayerColliders()
    {
        foreach (SceneObject body in BodiesNextInPlay().Where(static body => body.Get<CapsuleCollider>() == null))
            body.Add(new CapsuleCollider { Centre = new Vector3(0, 0.9f, 0), Radius = 1.25f, Height = 3, Enabled = false });
    }

    public static void EnablePlayerColliders() => SwitchColliders(true);

    public static void DisablePlayerColliders() => SwitchColliders(false);

    public static cPlayer? GetClosestPlayerToPoint(SwipeInputData data, Vector3 point) =>
        OnPitch(data.Target.PlayerInControl!.team.homeAway).MinBy(player => Vector3.DistanceSquared(BodyPosition(player), point));

    /// <summary>Squared.</summary>
    public static float GetClosestPlayerDistanceToPoint(TeamID side, Vector3 point) =>
        OnPitch(side).Select(player => Vector3.DistanceSquared(BodyPosition(player), point)).Append(float.PositiveInfinity).Min();

    /// <summary>
    /// Gives a place, not a distance. Bodies within about 0.7 of the point (0.5 when squared) are
    /// left out, and the cast to a nullable makes an empty choice null instead of an exception.
    /// </summary>
    public static Vector3? GetClosestPlayerDistanceToPointWithinSwipeArea(TeamID side, Vector3 point) =>
        OnPitch(side).Select(BodyPosition)
            .Where(body => Vector3.DistanceSquared(body, point) > 0.5f && IsPointInSwipeArea(body, side))
            .Cast<Vector3?>().MinBy(body => Vector3.DistanceSquared(body!.Value, point));

    /// <summary>
    /// Slightly narrower than the server's test, so for the same apex what passes here passes
    /// there.
    /// </summary>
    public static bool IsPointInSwipeArea(Vector3 point, TeamID side) =>
        DegreesOffGoal(SwipeKickInputController.Instance.Target?.Position ?? Vector3.Zero, point, side)
            < 0.97f * SWIPE_AREA_ANGLE_HALF;

    public static bool IsPointInSwipeAreaServer(Vector3 target, Vector3 point, TeamID side) =>
        DegreesOffGoal(target, point, side) < SWIPE_AREA_ANGLE_HALF;

    /// <summary>
    /// For a goal 8 wide, a target must lie less than 6 from its middle. The sign makes depth count
    /// from the goal line into the pitch at both ends, so a target behind the line comes out
    /// negative and passes.
    /// </summary>
    public static bool IsShotAtGoal(TeamID side, Vector3 target)
    {
        v3d goal = GoalAttackedBy(side);
        return MathF.Abs(-target.Z - goal.vy) < 0.75f * Pitch.goal.vy
            && (goal.vx - target.X) * MathF.Sign(goal.vx) < Pitch.goal.vx;
    }

    public static bool IsShotAtGoalAndPlayerInBox(SwipeInputData data, Vector3 start, Vector3 target)
    {
        TeamID side = data.Target.PlayerInControl!.team.homeAway;
        v3d goal = GoalAttackedBy(side);
        float before = (goal.vx - start.X) * MathF.Sign(goal.vx);
        return before >= 0 && before <= 1.2f * Pitch.penaltyarea.x && MathF.Abs(-start.Z - goal.vy) <= 0.6f * Pitch.penaltyarea.y
            && IsShotAtGoal(side, target);
    }

    public static bool IsPositionCloseToGoal(v3d position) =>
        MathF.Abs(position.vy) >= DRIBBLE_GOAL_LINE_Y && MathF.Abs(position.vx) >= p3d.goalLineX - DRIBBLE_GOAL_LINE_X;

    /// <summary>A restart, or the wait for one.</summary>
    public static bool IsSpecialEngineState(int state) => state is >= KICK_OFF and <= KEEPER_KICK or KEEPER_KICK_PREPARE
        or >= KICK_OFF_PREPARE and <= CORNER_PREPARE or PENALTY_PREPARE or KICK_OFF_DECISION or FREE_KICK_PREPARE;

    /// <summary>
    /// Grows in a straight line between the two distances and stays level outside them; halfway
    /// gives the minimum plus half the range.
    /// </summary>
    public static float GetPassPower(float distance) => SWIPE_MINIMUM_POWER_SCALE + SWIPE_POWER_RANGE
        * Math.Clamp((distance - SWIPE_DISTANCE_POWER_MIN) / (SWIPE_DISTANCE_POWER_MAX - SWIPE_DISTANCE_POWER_MIN), 0, 1);

    internal static Vector3 BodyPosition(cPlayer player) =>
        Body(player)?.Position ?? player.GetPositionAbs(SeController.instance.time).ToScreen();

    private static SceneObject? Body(cPlayer player) =>
        SeController.instance.PlayerObjectBridge.GetPlayerTransform?.Invoke(player);

    private static IEnumerable<cPlayer> OnPitch(TeamID side) =>
        Match.teams[side].playerCache.Values.Where(static player => player.onPitch);

    private static IEnumerable<SceneObject> BodiesNextInPlay() =>
        Match.nextTeamInPlay == TeamID.UNDEFINED ? [] : OnPitch(Match.nextTeamInPlay).Select(Body).OfType<SceneObject>();

    /// <summary>
    /// Looks the side up at each call, so if the next team in play changed between on and off, the
    /// first side's capsules would stay on.
    /// </summary>
    private static void SwitchColliders(bool areOn)
    {
        foreach (SceneObject body in BodiesNextInPlay())
            body.Get<CapsuleCollider>()?.Enabled = areOn;
    }

    private static v3d GoalAttackedBy(TeamID side) => Match.soccerEngine.places.goal[1 - Match.teams[side].dirIndex];

    private static float DegreesOffGoal(Vector3 apex, Vector3 point, TeamID side) =>
        v3d.radToDeg(v3d.angleTo(new v3d(point - apex), GoalAttackedBy(side) - new v3d(apex)));

    /// <summary>
    /// The point becomes shares of the screen with Y turned over: (480, 270) on 1920 by 1080 gives
    /// (0.25, 0.75).
    /// </summary>
    private static (Vector3 Origin, Vector3 Direction)? Ray(Vector2 screenPoint, Camera? camera) => camera?.RayThrough(
        new Vector2(screenPoint.X / InterfaceHost.Width, 1 - screenPoint.Y / InterfaceHost.Height),
        (float)InterfaceHost.Width / InterfaceHost.Height);
}
