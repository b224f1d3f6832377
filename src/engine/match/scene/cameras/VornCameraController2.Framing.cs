using static ME.engineStates;

namespace ME;

/// <summary>Where the camera wants to be.</summary>
public sealed partial class VornCameraController2
{
    private const float LastKickSeconds = 1, WinnersZoom = 0.7f, MetresAroundInjury = 11;

    private Vector3 ballTarget;

    /// <summary>Half way between the ball and where it will next be kicked.</summary>
    public Vector3 GetBallTargetPosition()
    {
        if (ShouldHoldCameraPosition())
            return ballTarget;
        if (SeController.instance is not { ballVisual: { } ball } scene || NextKickPlace(scene.time) is not { } next)
            return ballTarget = Vector3.Zero;
        return ballTarget = (ball.Position + next) / 2;
    }

    public bool ShouldHoldCameraPosition() =>
        Match?.currentState is { } state && (state.engineStateVal, state.nextEngineStateVal) is
        (_, FOUL or YELLOW_CARD or RED_CARD or SENDING_OFF or CARD_DECISION or SECOND_YELLOW_CARD)
        or (not PENALTY_PREPARE, PENALTY_PREPARE) or (not FREE_KICK_PREPARE, FREE_KICK_PREPARE) or (SENDING_OFF, _)
        || Match?.engineStateVal == PENALTY_PREPARE && SeController.instance.IsWipeAwaited;

    public bool DoesGoalkeeperHaveBall()
    {
        if (Match is not { } match || SeController.instance.GetCurrentPlayerOnBall(false) is not { } holder)
            return false;
        return match.engineStateVal switch
        {
            PLAYER_IN_CONTROL => !match.newPOB() && holder.teamPos == 1,
            GOAL_KICK or KEEPER_KICK or KEEPER_KICK_PREPARE or GOAL_KICK_PREPARE =>
                match.nextEngineStateVal == match.engineStateVal,
            _ => false,
        };
    }

    public void UpdateCameraPositionTarget()
    {
        // It stays with the winners of a shoot-out until the result.
        if (Match is { engineStateVal: MATCH_END or MATCH_END_DEPART, shootoutComing: true })
            return;
        if (ShootoutWinner() is { } winner)
        {
            FrameWinner(winner.Position);
            return;
        }
        // Play rests for long then, and from afar one would see next to nothing.
        if (CoreMatchCameraBackend.PatientFigure(Match) is { } injured)
        {
            FrameInjury(injured.Position);
            return;
        }
        Vector3 ball = GetBallTargetPosition();
        switch (CurrentCameraMode)
        {
            case eMode.Penalty:
                targetCamPos = CameraPositionPenalty[PenaltyCameraIndex];
                targetCamRot = Rotations.FromEulerDegrees(CameraRotationPenalty[PenaltyCameraIndex]);
                targetCamFOV = PenaltyCameraFOV;
                break;
            case eMode.FreeKick:
                FrameFreeKick(ball);
                break;
            case eMode.FreeKickShot when Match?.IsInSetPieceInputState() == true:
                UpdateFreeKickShot();
                break;
            case eMode.FreeKickShot when IsFreeKickOnItsWay:
                break;
            case eMode.FreeKickShot or eMode.GeneralPlay:
                FrameGeneralPlay(ball);
                break;
        }
    }

    public bool DoWeNeedToMoveCameraTargetInFreeKick() => UsersAngleToGoal() > MaxAngleFromGoal;

    public bool ShouldUseFreeKickShot() => UsersAngleToGoal() < MaxAngleFromGoal;

    /// <summary>Who celebrates it, once the last kick has been seen.</summary>
    private static SceneObject? ShootoutWinner() => Match is { } match && (match.engineStateVal == SHOOTOUT_CELEBRATE
        || match.nextEngineStateVal == SHOOTOUT_CELEBRATE && SeController.instance.time > match.time + LastKickSeconds)
            ? CoreMatchCameraBackend.ShootoutFigure(match)
            : null;

    private static Vector3? NextKickPlace(float time) =>
        VisualEngine.VisualEngineManager.instance?.GetBallTimeline().PhysicsBallPathTimeline is { } path
            ? path.Position(path.GetNextKickTime(time))
            : null;

    /// <summary>In degrees; none unless the user's player has the ball within shooting distance.</summary>
    private static float? UsersAngleToGoal()
    {
        if (Match == null || SeController.instance.GetCurrentPlayerOnBall(false) is not { } kicker)
            return null;
        v3d place = SeController.instance.GetKickPlace(kicker);
        int direction = kicker.team.goalDirection;
        if (kicker.team.homeAway != SeController.instance.homeAway || place.vx * direction < MinShotPosition)
            return null;
        return v3d.radToDeg(v3d.angleTo(new v3d(52 * direction, 0, 0), kicker.GetOppositionGoalPos() - place));
    }

    private static int GoalDirectionOf(TeamID side) =>
        Match is { } match && match.teams.ContainsKey(side) ? match.teams[side].goalDirection : 0;

    private void FrameGeneralPlay(Vector3 ball)
    {
        UpdateCameraTargetPosition(ball);
        UpdateCameraTargetRotation(ball);
        UpdateCameraFieldOfView(ball);
    }

    /// <summary>From where it shows a ball there, as nearer to a touchline the stand would be in the way.</summary>
    private void FrameInjury(Vector3 place)
    {
        FrameGeneralPlay(place);
        Vector3 way = place - targetCamPos;
        targetCamRot = Rotations.Look(way, Vector3.UnitY);
        targetCamFOV = 2 * v3d.radToDeg(MathF.Atan2(MetresAroundInjury / 2, way.Length()));
    }

    private void FrameWinner(Vector3 place)
    {
        MoveRigTo(place.X, place.Z);
        UpdateCameraTargetRotation(place);
        targetCamFOV = WinnersZoom * FieldOfViewAt(place);
    }

    private void UpdateCameraTargetPosition(Vector3 ball)
    {
        int attack = 0;
        if (Match is { engineStateVal: not (>= MATCH_FIRST_STATE and <= KICKOFF_LINEUP_TO_FORMATION) } match
            && !match.IsKickOff())
        {
            attack = GoalDirectionOf(match.teamVal);
            if (!RotationXSymmetry)
                directionMultiplier = GoalDirectionOf(SeController.instance.homeAway);
        }
        float lead = attack * Share(HalfLength - ball.X * Dir, BallXOffsetEnd, BallXOffsetStart) * BallXOffset;
        float x = AlongPitch(ball, TowardsAim ?? lead);
        if (DoesGoalkeeperHaveBall() && SeController.instance.GetTimeToNext5050() is not (> 0 and < MaxTimeToMoveTowards5050))
            x += UpfieldOfKeeper(ball);
        float z = AcrossPitch(ball) - BallZOffset;
        MoveRigTo(x, BallZOffsetLimits ? MathF.Min(MathF.Max(z, BallZOffsetNegativeLimit), BallZOffsetPositiveLimit) : z);
    }

    private void UpdateCameraTargetRotation(Vector3 ball)
    {
        if (Match == null)
            return;
        float direction = RotationXSymmetry ? Dir : GoalDirectionOf(SeController.instance.homeAway);
        float along = Share(RotationXSymmetry ? MathF.Abs(ball.X) : ball.X * direction, RotationXStart,
            RotationXLimit, RotationXScale);
        float across = UseRotationYScale ? Share(-direction * ball.Z, RotationYStart, RotationYLimit, RotationYScale) : 0;
        float angle = along * (DoesGoalkeeperHaveBall() ? GoalkeeperRotation : RotationMaxAngle)
            + across * RotationYAdditionalAngle;
        float yaw = RotationXSymmetry ? direction * (ball.X < 0 ? -angle : angle) : -direction * (angle + RotationOffset);
        SceneObject mount = TransformTargetCamera;
        if (UseRotationTilt)
            mount.LocalEulerDegrees = mount.LocalEulerDegrees with { X = float.Lerp(RotationTiltMin, RotationTiltMax, along) };
        TransformTargetPivot.LocalEulerDegrees = new Vector3(0, yaw, 0);
        targetCamRot = mount.Rotation;
    }

    private void UpdateCameraFieldOfView(Vector3 ball)
    {
        float alteration = (IsCameraTargetDefault ? 0 : 3)
            + (Match?.engineStateVal == CORNER_PREPARE ? CornerKickZoom : FOVAlter);
        targetCamFOV = DoesGoalkeeperHaveBall() ? GoalkeeperFOV : FieldOfViewAt(ball) + alteration;
    }

    private void FrameFreeKick(Vector3 ball)
    {
        bool isInOwnHalf = GoalDirectionOf(Match?.currentState?.teamInPlay ?? TeamID.UNDEFINED) < 0 ? ball.X > 0 : ball.X < 0;
        if (isInOwnHalf)
        {
            OwnHalfFreeKickCameraTargetPosition(ball);
            UpdateFreeKickInOwnHalfFOV();
        }
        else
        {
            UpdateFreeKickCameraTargetPosition(ball);
            UpdateFreeKickFOV(ball);
        }
        UpdateCameraTargetRotation(ball);
        if (DoWeNeedToMoveCameraTargetInFreeKick() && ball.Z < 0)
            targetCamPos.Z += 10;
    }

    private void OwnHalfFreeKickCameraTargetPosition(Vector3 ball)
    {
        float lead = Dir * Share(ball.X * Dir + HalfLength, BallXOffsetStart, BallXOffsetEnd) * BallXOffset;
        MoveRigTo(AlongPitch(ball, lead) + UpfieldOfKeeper(ball), AcrossPitch(ball) + Dir * BallZOffset);
    }

    private void UpdateFreeKickInOwnHalfFOV() => targetCamFOV = GoalkeeperFOV;

    private void UpdateFreeKickCameraTargetPosition(Vector3 ball)
    {
        MoveRigTo(ball.X, ball.Z);
        if (ballTarget.Z > 15 && MatchCameraController.instance?.currentCamType == CameraTypes.Vorn_CAM_TV)
            targetCamPos += FreeKickCameraOffsets[2];
    }

    private void UpdateFreeKickFOV(Vector3 ball) => targetCamFOV = FieldOfViewAt(ball);

    /// <summary>From behind and above the kicker, at the goal.</summary>
    private void UpdateFreeKickShot()
    {
        if (SeController.instance.GetCurrentPlayerOnBall(false) is not { } kicker)
            return;
        Vector3 eye = kicker.GetPositionAbs(SeController.instance.time).ToScreen() + new Vector3(0, 6, 0);
        Vector3 goal = kicker.GetOppositionGoalPos().ToScreen();
        targetCamPos = eye - 27 * Rotations.Normalize((goal - eye) with { Y = -0.5f * eye.Y });
        targetCamRot = Rotations.Look(goal - targetCamPos, Vector3.UnitY);
        targetCamFOV = FreeKickShotCameraFOV;
    }

    private float AlongPitch(Vector3 ball, float lead) =>
        Math.Clamp(ball.X * BallXFollowScale + lead, -BallXFollowLimit, BallXFollowLimit);

    private float AcrossPitch(Vector3 ball) => Math.Clamp(ball.Z * BallZFollowScale, -BallZFollowLimit, BallZFollowLimit);

    private float UpfieldOfKeeper(Vector3 ball) => (ball.X * Dir > 0 ? -GoalkeeperXOffset : GoalkeeperXOffset) * Dir;

    private float FieldOfViewAt(Vector3 ball) =>
        float.Lerp(FOVMax, FOVMin, Share(FOVSymmetry ? MathF.Abs(ball.X) : ball.X * Dir, FOVXStart, FOVXLimit, FOVXScale));

    private void MoveRigTo(float x, float z)
    {
        TransformTargetPosition.Position = new Vector3(x, 0, z);
        targetCamPos = TransformTargetCamera.Position;
    }
}
