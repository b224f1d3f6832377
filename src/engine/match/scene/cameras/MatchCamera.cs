namespace ME;

/// <summary>One camera rig: its lens, its switch, and the behaviour that moves it while it is on.</summary>
public sealed partial class MatchCamera : Component
{
    public const int FOLLOW_NOWT = 0, FOLLOW_BALL = 1, FOLLOW_TAGGED = 2;
    public const float EASE_IN_TIME = 2;

    /// <summary>Degrees within which a camera that follows and zooms may turn.</summary>
    public sealed class RotationLimits
    {
        public float minHorizontalTilt, maxHorizontalTilt, defaultVerticalTilt, minVerticalTilt, maxVerticalTilt;
    }

    public static Action? OnMatchCameraUpdate;

    public CameraBehaviour behaviour = CameraBehaviour.STATIC;

    /// <summary>What it follows, and where the follow-ball replay aims.</summary>
    public SceneObject? target, target2;

    public SceneObject? gimbal, gimbalCameraTarget;
    public bool controlledByVirtualCamera;
    public Camera? camera;
    public VirtualCamera? vcamera;
    public CameraBrain? brain;
    public bool matchQuitting;
    public float defaultFOV, targetFOV = 22;
    public Vector3 defaultCameraPos;
    public Quaternion defaultRotation, defaultCameraRotation;
    public float easeInTime, easeInAmount;
    public int debugFollowBall;
    public float debugBallDist = 15;

    /// <summary>Degrees a second, for the television view.</summary>
    public float cameraMaxSpeed = 5;

    public float editorFOV, editorZoom, editorTilt, editorRotation;
    public float editorFOVChange = 20, editorZoomChange = 35, editorTiltChange = 35;
    public float closeZoomFOV, farZoomFOV, closeObjectDistance, farObjectDistance;
    public readonly RotationLimits limits = new();
    public bool preventRotationDuringGoal, allowMovement = true;

    private Vector3 startingEuler;

    public Vector3 StartingEuler => startingEuler;

    public float FOV
    {
        get => camera?.FieldOfViewDegrees ?? vcamera?.FieldOfViewDegrees ?? 0;
        set
        {
            if (camera != null)
                camera.FieldOfViewDegrees = value;
            else
                vcamera?.FieldOfViewDegrees = value;
        }
    }

    public float NearClipPlane
    {
        get => camera?.Near ?? vcamera?.Near ?? 0;
        set
        {
            if (camera != null)
                camera.Near = value;
            else
                vcamera?.Near = value;
        }
    }

    public float Aspect => Lens == null ? 0 : InterfaceHost.CanvasSize.X / InterfaceHost.CanvasSize.Y;

    private SceneObject? Lens => camera?.Object ?? vcamera?.Object;

    public static float ClampOneEighty(float angle) => MathF.Abs(angle) <= 180 ? angle : MathF.IEEERemainder(angle, 360);

    public void SetupCamera()
    {
        AssignCamera();
        previousTilt = limits.defaultVerticalTilt;
        startingEuler = Object.LocalEulerDegrees;
    }

    public void AssignCamera()
    {
        if (camera != null)
            return;
        camera = Object.GetInChildren<Camera>();
        if (camera == null)
            vcamera = Object.GetInChildren<VirtualCamera>();
        if (Lens is not { } lens)
            return;
        (defaultCameraPos, defaultRotation, defaultCameraRotation) = (lens.LocalPosition, Object.Rotation, lens.Rotation);
        defaultFOV = targetFOV = FOV;
    }

    public void SetEnabled(bool enabled)
    {
        AssignCamera();
        camera?.Enabled = enabled;
        if (controlledByVirtualCamera || camera == null)
            vcamera?.Enabled = enabled;
        if (controlledByVirtualCamera)
            brain?.Enabled = enabled;
        else if (camera != null)
            Get<VornCameraController2>()?.Enabled = enabled;
    }

    /// <summary>A target's scale carries a wish: its x the field of view, its z the camera's distance.</summary>
    public void SetBehaviour(SceneObject? camTarget, CameraBehaviour camBahaviour, bool snapTo)
    {
        (behaviour, target) = (camBahaviour, camTarget);
        if (target != null)
        {
            gimbal?.Position = target.Position;
            targetFOV = target.LocalScale.X > 2 ? target.LocalScale.X : defaultFOV;
            if (snapTo)
                SnapViewTo(target);
            if (behaviour == CameraBehaviour.REPLAY_FOLLOW_BALL && target2 != null)
                Object.Children[0].Rotation = LevelLook(Object, target2);
        }
        if (behaviour == CameraBehaviour.REPLAY_FOLLOW_AND_ZOOM)
            UpdateFollowAndZoomCamera(useSmoothing: false);
    }

    public void SnapTo(SceneObject obj, bool ignoreRotation = false)
    {
        (Object.Position, Object.Rotation) = (obj.Position, obj.Rotation);
        smoothingVector = Vector3.Zero;
    }

    public void SetGimbal(SceneObject gimbalObject) => (gimbal, gimbalCameraTarget) = (gimbalObject, gimbalObject.Children[0]);

    /// <summary>Every screen gets the authored field of view.</summary>
    public void SetPlatformSpecificFOV() { }

    private void SnapViewTo(SceneObject place)
    {
        SnapTo(place);
        FOV = targetFOV;
        (smoothingFloat, smoothingVectorZoom) = (0, Vector3.Zero);
        if (behaviour != CameraBehaviour.TV)
            return;
        OnMatchCameraUpdate?.Invoke();
        Lens?.Parent?.Rotation = place.Rotation;
    }

    private static Quaternion LevelLook(SceneObject from, SceneObject to) =>
        Rotations.Look((to.Position - from.Position) with { Y = 0 }, Vector3.UnitY);
}
