namespace ME;

/// <summary>The simpler play camera: it trails the ball from the touchline and knows only open play and penalties.</summary>
public sealed class VornCameraController : Component
{
    public const float MaxAngle = 10, BaseRotation = 180, StartFacingGoal = 25, ExtendToOwnEndDist = 5;

    public enum eMode { None, GeneralPlay, Penalty }

    public static readonly float LeftLimit = -32, RightLimit = 32, TopLimit = -8, BottomLimit = 19;
    public static readonly float PlayDirectionOffset = 2, FollowSpeed = 3, KeeperZoomSpeed = 2, MaxKeeperZoom = 4;
    public static readonly float CameraBaseFOV = 21, CameraFOVRange = 6, CameraRotationStart = 19, CameraRotationRange = 15;
    public static readonly Vector3 CameraOffset = new(0, 25, 72), CameraOffsetRange = new(0, 0, -34);
    public static readonly Vector3[] CameraRotationPenalty = [new(5, -90, 0), new(5, 90, 0)];
    public static readonly Vector3[] CameraPositionPenalty = [new(0, 6, 0), new(0, 6, 0)];

    public float Multiplier = 1;
    public Camera Camera = null!;
    public Vector3 Position, CameraPosition;
    public Quaternion Rotation = Quaternion.Identity, CameraRotation = Quaternion.Identity;
    public bool DoWeMirrorCamera;
    public SceneObject? Target;
    public eMode CameraMode = eMode.GeneralPlay, PrevCameraMode = eMode.GeneralPlay, NextCameraMode = eMode.GeneralPlay;
    public float CameraSwitchDelay, CameraView = 0.18f, CameraViewFOV = 0.4f, CameraViewFOVOffset;
    public int PenaltyCameraIndex;

    public static VornCameraController? Instance { get; internal set; }

    private static SceneObject? Ball => SeController.instance?.ballVisual?.Parent;

    private static float Catchup => MathF.Min(Clock.Delta * FollowSpeed, 1);

    public void SetCameraMultiplier(float val)
    {
        Multiplier = val;
        DoWeMirrorCamera |= val > 0;
        if (Ball is { } ball)
            FollowPlay(ball);
    }

    public void SetTarget(SceneObject? target) => Target = target;

    public void SetView(float value) => CameraView = value;

    public void SetFOV(float value)
    {
        CameraViewFOV = value;
        Camera.FieldOfViewDegrees = CameraViewFOVOffset + CameraBaseFOV - CameraFOVRange * value;
    }

    public void ChangeMode(eMode newMode, float switchDelay) => (NextCameraMode, CameraSwitchDelay) = (newMode, switchDelay);

    public Vector3 GetCameraPosition() => Camera.Object.Position;

    public float GetAngleToRotateCameraTo() => MaxAngle;

    protected override void OnCreated() => Instance = this;

    protected override void OnDestroyed()
    {
        if (Instance == this)
            Instance = null;
    }

    protected override void OnLateUpdate()
    {
        if (Ball is not { } ball)
            return;
        if (CameraMode == eMode.GeneralPlay)
            FollowPlay(ball);
        else if (CameraMode == eMode.Penalty)
            WatchPenalty();
        SetFOV(CameraViewFOV);
        UpdateMode();
    }

    private void FollowPlay(SceneObject ball)
    {
        Vector3 followed = (Target ?? ball).Position;
        float mirror = DoWeMirrorCamera ? -1 : 1, zoom = CameraViewFOV + CameraViewFOVOffset;
        float left = LeftLimit - (Multiplier >= 0 ? ExtendToOwnEndDist : 0), right = RightLimit
            + (Multiplier <= 0 ? ExtendToOwnEndDist : 0);
        float far = TopLimit - 10 * mirror * CameraView - 10 * zoom, near = BottomLimit + 4 * mirror * CameraView + 4.5f * zoom;
        Position = new Vector3(
            Math.Clamp(followed.X - mirror * PlayDirectionOffset, left, right),
            followed.Y,
            MathF.Min(MathF.Max(followed.Z * mirror, far), near));
        CameraPosition = Swing(CameraPosition, Position + CameraOffset + CameraOffsetRange * CameraView, Catchup);

        float towardsGoal = Multiplier == 0 ? 0 : Math.Clamp(ball.Position.X / (StartFacingGoal * Multiplier), 0, 1);
        Rotation = Rotations.FromEulerDegrees(
            new Vector3(CameraRotationStart + CameraRotationRange * CameraView, BaseRotation + MaxAngle * towardsGoal, 0));
        CameraRotation = Quaternion.Slerp(CameraRotation, Rotation, Catchup);

        Camera.Object.Position = CameraPosition * new Vector3(1, 1, mirror);
        Camera.Object.Rotation = DoWeMirrorCamera
            ? Quaternion.CreateFromAxisAngle(Vector3.UnitY, MathF.PI) * CameraRotation
            : CameraRotation;

        int opens = SeController.instance.GetCurrentPlayerOnBall(false)?.teamPos == 1 ? 1 : -1;
        CameraViewFOVOffset = Math.Clamp(CameraViewFOVOffset + opens * KeeperZoomSpeed * Clock.Delta, 0, MaxKeeperZoom);
    }

    private void WatchPenalty()
    {
        SceneObject lens = Camera.Object;
        Position = CameraPositionPenalty[PenaltyCameraIndex];
        lens.LocalRotation =
            Quaternion.Slerp(lens.LocalRotation, Rotations.FromEulerDegrees(CameraRotationPenalty[PenaltyCameraIndex]), Catchup);
        lens.Position = Swing(lens.Position, Position, Catchup);
        CameraViewFOVOffset = 0;
    }

    private void UpdateMode()
    {
        eMode wanted = SeController.instance.match.engineStateVal == engineStates.PENALTY_PREPARE
            ? eMode.Penalty
            : eMode.GeneralPlay;
        if (wanted != NextCameraMode)
            ChangeMode(wanted, wanted == eMode.Penalty ? 0 : 1);
        if (CameraSwitchDelay <= 0 && CameraMode == NextCameraMode)
            return;
        CameraSwitchDelay -= Clock.Delta;
        if (CameraSwitchDelay > 0)
            return;
        (PrevCameraMode, CameraMode) = (CameraMode, NextCameraMode);
        Camera.Near = CameraMode == eMode.Penalty ? 12.8f : 24;
        if (CameraMode == eMode.Penalty && SeController.instance.GetCurrentPlayerOnBall(false) is { } taker)
            PenaltyCameraIndex = taker.team.goalDirection < 1 ? 1 : 0;
    }

    /// <summary>Along an arc round the centre spot, where a straight way would cut across the pitch.</summary>
    private static Vector3 Swing(Vector3 from, Vector3 to, float share)
    {
        Vector3 start = Rotations.Normalize(from), end = Rotations.Normalize(to), axis =
            Rotations.Normalize(Vector3.Cross(start, end));
        if (axis == Vector3.Zero)
            return Vector3.Lerp(from, to, share);
        float angle = MathF.Acos(Math.Clamp(Vector3.Dot(start, end), -1, 1));
        return Vector3.Transform(start, Quaternion.CreateFromAxisAngle(axis, angle * share)) * float.Lerp(from.Length(),
            to.Length(), share);
    }
}
