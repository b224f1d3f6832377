using System.Numerics;
using ME;
using Platform;

namespace Content;

/// <summary>
/// A play camera counts its smoothing in frames; set from seconds, it moves alike at every frame rate. It also looks up to a
/// high ball in time, has the goal in its picture before somebody shoots, and both the taker and the goalmouth at a corner.
/// </summary>
/// <param name="highest">How high the ball may fly before the camera looks further across the pitch.</param>
/// <param name="across">How much further for each metre above that.</param>
/// <param name="widest">The widest angle at which the near plane leaves the grass below the camera whole.</param>
/// <param name="furtherAtGoal">How much further along the pitch it may look while that goal is under attack.</param>
internal sealed class CameraPace(VornCameraController2 camera, float highest, float across, float widest, float furtherAtGoal)
    : Component
{
    /// <summary>Quickly over a short way, and without a rush after a long pass.</summary>
    private const float NearSeconds = 0.6f, FarSeconds = 0.8f, ZoomSeconds = 0.8f;

    /// <summary>The camera is that far behind what it is told.</summary>
    private const float AheadSeconds = 0.8f;

    /// <summary>
    /// From one distance to the other, measured from the halfway line, it looks ever further ahead of an attack and less far
    /// across the pitch: else the near post would lie beside the picture or under the buttons when somebody shoots.
    /// </summary>
    private const float GoalComesFrom = 14, GoalIsSeenFrom = 26, AheadOfAttack = 4, FarAtGoal = 4;

    /// <summary>A man with the ball on the far wing must not come under the score; it is also where the wing begins.</summary>
    private const float FarOnWing = 12;

    /// <summary>At a corner it looks less far across the pitch, or the goalmouth would lie below the picture.</summary>
    private static readonly Vector2 corner = new(0, -11);

    /// <summary>
    /// How much further it may look along and across the pitch when the user takes a restart by the touchline: on the near
    /// side the taker would stand under the buttons, on the far one under the score.
    /// </summary>
    private static readonly Vector2 nearSide = new(7, 0), farThrow = new(4, 6), farCorner = new(5, -7);

    /// <summary>
    /// While the user's keeper aims his kick, whoever may get the ball is in the picture with him: it is that much wider, his
    /// goal line lies that far from its middle to its edge, and it looks that many metres nearer, or he would stand under the
    /// buttons.
    /// </summary>
    private const float WiderForKick = 1.55f, GoalFromMiddle = 0.82f, NearerForKick = 4;

    /// <summary>A shot that has gone over or wide is followed to the spectators, with the goal still in the picture.</summary>
    private const float FarthestWide = 41, WideAlong = 8, WideAcross = -6;

    private readonly float usualOffset = camera.BallZOffset, usualFar = camera.BallZOffsetPositiveLimit;
    private readonly float usualAlong = camera.BallXFollowLimit, usualForKeeper = camera.GoalkeeperFOV;
    private readonly float usualAhead = camera.BallXOffset;
    private bool wasBehindKicker;

    protected override void OnUpdate()
    {
        if (Clock.Delta <= 0 || !camera.Enabled)
            return;
        bool isBehindKicker = camera.IsBehindKicker;
        // It cuts to the view behind a kicker and back: on so long a swing it would look into the stands.
        float framesPerSecond = isBehindKicker == wasBehindKicker ? 1 / Clock.Delta : 0;
        wasBehindKicker = isBehindKicker;
        camera.PositionSmoothingMin = camera.RotationSmoothingMin = NearSeconds * framesPerSecond;
        camera.PositionSmoothingMax = camera.RotationSmoothingMax = FarSeconds * framesPerSecond;
        camera.FOVSmoothingMin = camera.FOVSmoothingMax = ZoomSeconds * framesPerSecond;
        (float attack, float lessFar) = Attack();
        camera.BallXOffset = usualAhead + attack * AheadOfAttack;
        Vector2 further = Further() ?? new Vector2(attack * furtherAtGoal, lessFar);
        bool isKeepersTurn = IsUsersKeeperAboutToKick();
        camera.GoalkeeperFOV = isKeepersTurn ? MathF.Min(usualForKeeper * WiderForKick, widest) : usualForKeeper;
        camera.BallXFollowLimit = isKeepersTurn ? UpfieldOfKeeper() : usualAlong + further.X;
        camera.BallZOffsetPositiveLimit = usualFar + further.Y;
        camera.BallZOffset = usualOffset + (isKeepersTurn ? NearerForKick : 0) - MathF.Max(BallHeight() - highest, 0) * across;
    }

    private static bool IsUsersKeeperAboutToKick() => SeController.instance?.match is { currentState: { } state } match
        && state is { IsTakenRestart: false, engineStateVal: engineStates.GOAL_KICK_PREPARE or engineStates.KEEPER_KICK_PREPARE }
        && !match.UserTeam.isBot && match.teamVal == match.managedTeam;

    private float UpfieldOfKeeper()
    {
        float aspect = (float)InterfaceHost.Width / InterfaceHost.Height;
        float seenToTheSide = camera.TransformTarget1.LocalPosition.Length() * aspect
            * MathF.Tan(float.DegreesToRadians(camera.GoalkeeperFOV / 2));
        return MathF.Max(PitchMeasures.HalfLength - GoalFromMiddle * seenToTheSide + camera.GoalkeeperXOffset, 0);
    }

    /// <summary>How near play is to the goal under attack, 0 to 1, and how much less far it may look across the pitch.</summary>
    private (float Near, float LessFar) Attack()
    {
        // A keeper who holds the ball looks for a man upfield, so he is what is seen.
        if (SeController.instance?.match is not { } match || camera.DoesGoalkeeperHaveBall() || IsUsersKeeperAboutToKick())
            return default;
        Vector3 play = camera.GetBallTargetPosition();
        float near = Share(MathF.Abs(play.X), GoalComesFrom, GoalIsSeenFrom);
        float far = float.Lerp(FarAtGoal, FarOnWing, Share(play.Z, FarOnWing, PitchMeasures.HalfWidth));
        bool isAttack = match.teams.ContainsKey(match.teamVal) && match.teams[match.teamVal].goalDirection * play.X > 0;
        return (isAttack ? near : 0, near * (far - usualFar));
    }

    private static float Share(float value, float start, float end) => Math.Clamp((value - start) / (end - start), 0, 1);

    /// <summary>None in open play.</summary>
    private Vector2? Further()
    {
        if (SeController.instance is not { ballVisual.Position: var ball, match: var match })
            return null;
        if (match.engineStateVal is engineStates.OUT_OF_PLAY or engineStates.TACTICS_CHANCE)
        {
            return MathF.Abs(ball.X) < PitchMeasures.HalfLength
                ? null
                : new Vector2(MathF.Min(WideAlong, FarthestWide - usualAlong), WideAcross);
        }
        bool isCorner = match.engineStateVal is engineStates.CORNER_PREPARE or engineStates.CORNER;
        if (!isCorner && match.engineStateVal != engineStates.THROW_IN_PREPARE)
            return null;
        if (match.UserTeam.isBot || match.teamVal != match.managedTeam)
            return isCorner ? corner : Vector2.Zero;
        return ball.Z < 0 ? nearSide : isCorner ? farCorner : farThrow;
    }

    /// <summary>The most between now and when the camera will have followed.</summary>
    private static float BallHeight()
    {
        if (VisualEngine.VisualEngineManager.instance?.GetBallTimeline().PhysicsBallPathTimeline is not { } flight
            || SeController.instance is not { } scene)
            return 0;
        float most = 0;
        for (int i = 0; i <= 4; i++)
            most = MathF.Max(most, flight.Position(scene.time + i * AheadSeconds / 4).Y);
        return most;
    }
}
