namespace ME;

public sealed partial class MatchCamera
{
    // Smoothing times, in frames.
    public const float SetPieceSmoothing = 18, FOVSmoothing = 50, RotationSmoothing = 30, ShotSmoothing = 5;
    public const float LowerRotationSmoothing = 10, UpperRotationSmoothing = 30, PanoramicSmoothing = 70;
    public const float CutsceneRotationSmoothing = 30, CutsceneFOVSmoothing = 20;

    private const float GoalLine = PitchData.Dimensions.Pitch.HalfLength;
    private const float BehindTheNet = 52;

    public Vector3 viewportPoint;
    public float distanceToTarget, closenessFactor;

    private Vector3 smoothingVector, smoothingVectorZoom;
    private float smoothingTime, smoothingFloat, previousTilt, tiltSmoothing;
    private Quaternion targetDir = Quaternion.Identity;

    private static float Frame => SeController.FrameDeltaTime;

    public void UpdateFollowAndZoomCamera(bool useSmoothing)
    {
        if (target == null || camera == null)
            return;
        distanceToTarget = Vector3.Distance(Object.Position, target.Position);
        closenessFactor = distanceToTarget <= closeObjectDistance ? 0
            : distanceToTarget >= farObjectDistance ? 1
            : (distanceToTarget - closeObjectDistance) / (farObjectDistance - closeObjectDistance);
        targetFOV = float.Lerp(closeZoomFOV, farZoomFOV, closenessFactor);
        if (useSmoothing)
            ZoomTowards(targetFOV, CutsceneFOVSmoothing);
        else
            FOV = targetFOV;

        SceneObject lens = camera.Object;
        bool holdsStill = preventRotationDuringGoal && MathF.Abs(target.Position.X) >= BehindTheNet;
        float yaw = holdsStill ? lens.LocalEulerDegrees.Y : PanTowards(lens, target);
        lens.LocalEulerDegrees = new Vector3(limits.defaultVerticalTilt, yaw, 0);

        viewportPoint = camera.ToScreen(target.Position, Aspect);
        viewportPoint.Y = Math.Clamp(1 - viewportPoint.Y, 0, 1);
        float pitch = viewportPoint.Y switch
        {
            < 0.4f and var low => float.Lerp(limits.defaultVerticalTilt, limits.maxVerticalTilt, (0.4f - low) / 0.4f),
            > 0.6f and var high => float.Lerp(limits.defaultVerticalTilt, limits.minVerticalTilt, (high - 0.6f) / 0.4f),
            _ => limits.defaultVerticalTilt,
        };
        if (useSmoothing)
            pitch = Smoothing.Damp(previousTilt, pitch, ref tiltSmoothing, CutsceneFOVSmoothing * Frame, Clock.Delta);
        previousTilt = pitch;
        lens.LocalEulerDegrees = new Vector3(pitch, yaw, 0);
    }

    // Late, so that the ball has been placed for this frame.
    protected override void OnLateUpdate()
    {
        if (camera is not { Enabled: true, Object: var lens })
            return;
        easeInAmount = easeInTime * 0.5f;
        switch (behaviour)
        {
            case CameraBehaviour.TV when target != null:
                FollowLikeTelevision(lens, target);
                break;
            case >= CameraBehaviour.CORNER and <= CameraBehaviour.THROW_IN when target != null:
                ApproachSetPiece(lens, target);
                break;
            case CameraBehaviour.EDITOR:
                ShowEditorView(lens);
                break;
            case CameraBehaviour.REPLAY_FOLLOW_BALL when target != null:
                RideWithBall(target);
                break;
            case CameraBehaviour.REPLAY_FOLLOW_AND_ZOOM:
                UpdateFollowAndZoomCamera(useSmoothing: true);
                break;
            case CameraBehaviour.PANORAMIC when target != null && Clock.Scale > 0:
                Object.Position = Glide(Object.Position, target.Position, ref smoothingVector, PanoramicSmoothing);
                break;
        }
        easeInTime = MathF.Min(easeInTime + Clock.Delta, EASE_IN_TIME);
    }

    private void FollowLikeTelevision(SceneObject lens, SceneObject wanted)
    {
        if (Frame <= 0.001f || SeController.instance.IsTacticsOpen())
            return;
        SceneObject head = lens.Parent!;
        float cosine = MathF.Min(MathF.Abs(Quaternion.Dot(head.Rotation, wanted.Rotation)), 1);
        float angle = float.RadiansToDegrees(2 * MathF.Acos(cosine));
        if (angle > 0)
        {
            float seconds = (LowerRotationSmoothing + UpperRotationSmoothing) * Frame;
            float left = Smoothing.DampAngle(angle, 0, ref smoothingTime, seconds, Clock.Delta, cameraMaxSpeed);
            head.Rotation = Turn(head.Rotation, wanted.Rotation, 1 - left / angle);
        }
        ZoomTowards(wanted.LocalScale.X, FOVSmoothing);
        lens.LocalPosition = Glide(lens.LocalPosition, Vector3.UnitZ * wanted.LocalScale.Z,
            ref smoothingVectorZoom, FOVSmoothing);
    }

    private void ApproachSetPiece(SceneObject lens, SceneObject place)
    {
        lens.Position = Glide(lens.Position, place.Position, ref smoothingVector, SetPieceSmoothing);
        lens.Rotation = Rotations.Blend(lens.Rotation, place.Rotation, RotationSmoothing * Frame);
        ZoomTowards(targetFOV, SetPieceSmoothing);
    }

    private void ShowEditorView(SceneObject lens)
    {
        if (target != null)
            Object.Position = target.Position;
        FOV = defaultFOV + editorFOVChange * editorFOV;
        lens.LocalPosition = new Vector3(0, 0, editorZoomChange * editorZoom);
        NearClipPlane = MathF.Max(20 - 30 * editorZoom, 1);
        Object.LocalEulerDegrees = new Vector3(editorTiltChange * editorTilt, editorRotation, 0);
    }

    private void RideWithBall(SceneObject ball)
    {
        Object.Position = ball.Position;
        // Past the line the aim point would swing the view round.
        if (MathF.Abs(ball.Position.X) < GoalLine && target2 != null)
            targetDir = LevelLook(Object, target2);
        SceneObject arm = Object.Children[0];
        arm.Rotation = Turn(arm.Rotation, targetDir, Frame);
        arm.Children[0].LookAt(ball.Position, Vector3.UnitY);
    }

    private float PanTowards(SceneObject lens, SceneObject subject)
    {
        lens.Rotation = Turn(lens.Rotation, LevelLook(lens, subject), 2 * Frame);
        float least = limits.minHorizontalTilt = ClampOneEighty(limits.minHorizontalTilt);
        float most = limits.maxHorizontalTilt = ClampOneEighty(limits.maxHorizontalTilt);
        if (!SeController.instance.replayGoalLocation)
            (least, most) = (-most, -least);
        return MathF.Min(MathF.Max(ClampOneEighty(lens.LocalEulerDegrees.Y), least), most);
    }

    private void ZoomTowards(float degrees, float frames) =>
        FOV = Smoothing.Damp(FOV, degrees, ref smoothingFloat, frames * Frame, Clock.Delta);

    private static Vector3 Glide(Vector3 from, Vector3 to, ref Vector3 velocity, float frames) =>
        Smoothing.Damp(from, to, ref velocity, frames * Frame, Clock.Delta);

    private static Quaternion Turn(Quaternion from, Quaternion to, float share) =>
        Quaternion.Slerp(from, to, Math.Clamp(share, 0, 1));
}
