namespace ME;

/// <summary>A play camera: it shows the ball, the space ahead of it and the goal under attack, and stays calm.</summary>
public sealed partial class VornCameraController2 : Component
{
    public const float MaxTimeToMoveTowards5050 = 3.5f, MinShotPosition = 12, MaxAngleFromGoal = 60;
    public const float FreeKickOwnHalfFOV = 10, FreeKickCenter = 0;

    private const float HalfLength = PitchData.Dimensions.Pitch.HalfLength;
    private const float SnapSeconds = 0.1f;

    public enum eMode { None, GeneralPlay, Penalty, FreeKick, FreeKickShot }

    public Camera VornCamera = null!;

    /// <summary>A point on the grass, a pivot on it, and on the pivot two mounts, of which one leads the camera.</summary>
    public SceneObject TransformTargetPosition = null!, TransformTargetPivot = null!, TransformTarget1 =
        null!, TransformTarget2 = null!;

    public bool IsCameraTargetDefault = true;

    public float BallXFollowScale, BallXFollowLimit, BallXOffsetStart, BallXOffsetEnd, BallXOffset;
    public bool BallXSymmetry;
    /// <summary>While the user aims a throw: how far along the pitch it looks from the ball, in place of ahead of play.</summary>
    public float? TowardsAim;

    public float BallZFollowScale, BallZFollowLimit, BallZOffset, BallZOffsetPositiveLimit, BallZOffsetNegativeLimit;
    public bool BallZOffsetLimits;

    public float RotationXScale, RotationXStart, RotationXLimit, RotationYScale, RotationYStart, RotationYLimit;
    public float RotationYAdditionalAngle, RotationMaxAngle, RotationOffset, RotationTiltMin, RotationTiltMax;
    public bool UseRotationTilt, UseRotationYScale, RotationXSymmetry;

    public float FOVXScale, FOVXStart, FOVXLimit, FOVMax, FOVMin, FOVAlter;
    public bool FOVSymmetry;

    public float GoalkeeperXOffset, GoalkeeperRotation, GoalkeeperFOV, PenaltyCameraFOV, FreeKickShotCameraFOV =
        17, CornerKickZoom;
    public bool UseFreeKickSettings;
    public Vector3[] CameraRotationPenalty = [new(14, -90, 0), new(14, 90, 0)];
    public Vector3[] CameraPositionPenalty = [new(0, 11.3f, 0), new(0, 11.3f, 0)];
    public Vector3[] FreeKickCameraOffsets = [Vector3.Zero, Vector3.Zero, new(0, 0, -10)];

    /// <summary>Metres that the camera is behind its target; between them the smoothing goes from Min to Max.</summary>
    public float SmoothingDistanceMin, SmoothingDistanceMax;

    /// <summary>In frames.</summary>
    public float PositionSmoothingMin, PositionSmoothingMax, RotationSmoothingMin, RotationSmoothingMax,
        FOVSmoothingMin, FOVSmoothingMax;

    public bool UpdateCamera = true, isTablet;
    public float SnapCentreTimer;

    private float directionMultiplier = -1;
    private Vector3 prevFrameCamPos, targetCamPos, camPosVelocity, camRotVelocity;
    private Quaternion prevFrameCamRot, targetCamRot;
    private float prevFrameCamFOV, targetCamFOV, camFOVVelocity;

    /// <summary>The one that the user has chosen.</summary>
    public static VornCameraController2? Instance { get; internal set; }

    public static bool FixedPlayDirectionCamera => true;

    public float Dir => directionMultiplier;

    public SceneObject TransformTargetCamera => IsCameraTargetDefault ? TransformTarget1 : TransformTarget2;

    private static cMatch? Match => SeController.instance?.quon?.match;

    public static void SnapAllCamerasToFieldCenter()
    {
        if (MatchCameraController.instance is not { } all)
            return;
        foreach (MatchCamera? rig in (ReadOnlySpan<MatchCamera?>)[all.Vorn_CAM, all.Vorn_CAM_TV,
            all.Vorn_CAM_LOW, all.Vorn_CAM_SIDELINE])
            rig?.Get<VornCameraController2>()?.SnapCameraToFieldCentre();
    }

    public static Quaternion QuaternionSmoothDamp(Quaternion current, Quaternion target, ref Vector3 velocity,
        float frames, float step) =>
        Rotations.FromEulerDegrees(
            SmoothDampEuler(Rotations.ToEulerDegrees(current), Rotations.ToEulerDegrees(target), ref velocity, frames, step));

    public static Vector3 SmoothDampEuler(Vector3 current, Vector3 target, ref Vector3 velocity, float frames, float step) =>
        step == 0 ? current : frames == 0 ? target : new Vector3(
            Smoothing.DampAngle(current.X, target.X, ref velocity.X, frames * step, step),
            Smoothing.DampAngle(current.Y, target.Y, ref velocity.Y, frames * step, step),
            Smoothing.DampAngle(current.Z, target.Z, ref velocity.Z, frames * step, step));

    public void SnapCameraToFieldCentre() => SnapCentreTimer = SnapSeconds;

    public void SetCameraMultiplier(float goalDirection)
    {
        directionMultiplier = goalDirection;
        Object.LocalEulerDegrees = new Vector3(0, goalDirection < 0 ? 0 : -180, 0);
        UpdateCameraPositionTarget();
        (prevFrameCamPos, prevFrameCamRot) = (TransformTargetCamera.Position, TransformTargetCamera.Rotation);
        camPosVelocity = camRotVelocity = Vector3.Zero;
        (VornCamera.Object.Position, VornCamera.Object.Rotation) = (prevFrameCamPos, prevFrameCamRot);
    }

    public Vector3 GetCameraPosition() => VornCamera.Object.Position;

    /// <summary>Puts another camera where this one will come to rest.</summary>
    public void ShowTarget(Camera other) =>
        (other.Object.Position, other.Object.Rotation, other.FieldOfViewDegrees) = (targetCamPos, targetCamRot, targetCamFOV);

    public void SwapCameraTarget(bool newTargetState) => IsCameraTargetDefault = newTargetState;

    public void AdjustCameraZoomForTablet() => isTablet = true;

    public void UpdateFOVAlterToZoomLevel(MatchdayConstants.ZoomLevel newZoomLevel) => FOVAlter = newZoomLevel switch
    {
        MatchdayConstants.ZoomLevel.Narrow => -8.5f,
        MatchdayConstants.ZoomLevel.Wide => -3,
        MatchdayConstants.ZoomLevel.Sideline => 0,
        _ => -5.5f,
    };

    /// <summary>The developers' sliders for the older camera move nothing here.</summary>
    public void SetFOV(float value) { }

    /// <inheritdoc cref="SetFOV"/>
    public void SetView(float value) { }

    protected override void OnCreated()
    {
        prevFrameCamPos = targetCamPos = VornCamera.Object.Position;
        prevFrameCamRot = targetCamRot = VornCamera.Object.Rotation;
        prevFrameCamFOV = targetCamFOV = VornCamera.FieldOfViewDegrees;
    }

    /// <summary>It rests while another camera is chosen, and would show the centre, or glide from where it was then.</summary>
    protected override void OnEnabled()
    {
        Instance = this;
        if (Match == null)
            return;
        SnapCentreTimer = 0;
        ChangeModeAtOnce();
        UpdateCameraPositionTarget();
        JumpToTarget();
    }

    protected override void OnDestroyed()
    {
        if (Instance == this)
            Instance = null;
    }

    protected override void OnLateUpdate()
    {
        if (!UpdateCamera)
            return;
        if (SnapCentreTimer > 0)
        {
            SnapToCentre();
        }
        else
        {
            UpdateCameraPositionTarget();
            SmoothBlendCamera();
        }
        (VornCamera.Object.Position, VornCamera.Object.Rotation) = (prevFrameCamPos, prevFrameCamRot);
        VornCamera.FieldOfViewDegrees = prevFrameCamFOV;
        UpdateCameraMode();
    }

    private void SnapToCentre()
    {
        SnapCentreTimer -= Clock.Delta;
        FrameGeneralPlay(new Vector3(0, GetBallTargetPosition().Y, 0));
        targetCamPos.X = 0;
        JumpToTarget();
    }

    private void JumpToTarget()
    {
        (prevFrameCamPos, prevFrameCamRot, prevFrameCamFOV) = (targetCamPos, targetCamRot, targetCamFOV);
        (camPosVelocity, camRotVelocity, camFOVVelocity) = (Vector3.Zero, Vector3.Zero, 0);
    }

    private void SmoothBlendCamera()
    {
        float step = Clock.Delta, behind = Share(MathF.Abs(prevFrameCamPos.X - targetCamPos.X),
            SmoothingDistanceMin, SmoothingDistanceMax);
        float position = float.Lerp(PositionSmoothingMin, PositionSmoothingMax, behind);
        float rotation = float.Lerp(RotationSmoothingMin, RotationSmoothingMax, behind);
        float zoom = float.Lerp(FOVSmoothingMin, FOVSmoothingMax, behind);
        prevFrameCamPos = Smoothing.Damp(prevFrameCamPos, targetCamPos, ref camPosVelocity, position * step, step);
        prevFrameCamRot = QuaternionSmoothDamp(prevFrameCamRot, targetCamRot, ref camRotVelocity, rotation, step);
        prevFrameCamFOV = Smoothing.Damp(prevFrameCamFOV, targetCamFOV, ref camFOVVelocity, zoom * step, step);
    }

    /// <summary>How far a value has come from a start to a limit, 0 to 1; 0 where the two were left equal.</summary>
    private static float Share(float value, float start, float limit, float scale = 1) =>
        limit == start ? 0 : Math.Clamp((value - start) * scale / (limit - start), 0, 1);
}
