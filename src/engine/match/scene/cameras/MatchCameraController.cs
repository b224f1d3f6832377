namespace ME;

/// <summary>Owns every camera rig of the match scene and keeps one of them on.</summary>
public sealed partial class MatchCameraController : Component
{
    private const float RadiansPerDegree = 0.017453292f, DegreesPerRadian = 57.29578f;

    public static MatchCameraController? instance;

    public MatchCamera? CUSTOM_CAM, OVERVIEW, MODE_2D, MATCH_EDITOR;
    public MatchCamera? PENALTY_LEFT, PENALTY_RIGHT, PENALTY_LEFT_STAND, PENALTY_RIGHT_STAND;
    public MatchCamera? GOAL_CUTSCENE, QUICK_MATCH, TV_CAM;
    public MatchCamera? Vorn_CAM, Vorn_REPLAY_CAM, Vorn_CAM_TV, Vorn_CAM_LOW, Vorn_CAM_SIDELINE;
    public MatchCamera? STAND_CAM, PANORAMIC_CAM;
    public MatchCamera? FAST_FORWARD_CLOSE_TO_GOAL, FAST_FORWARD_NEAR_CORNER_FLAG;
    public MatchCamera? FAST_FORWARD_NEAR_CORNER_FLAG_OPPOSITE, FAST_FORWARD_DUGOUT;
    public MatchCamera? REPLAY_FOLLOW_BALL, REPLAY_CROWD, REPLAY_CROWD_BEHIND, REPLAY_BEHIND_GOAL, REPLAY_OPPOSITE_END;
    public MatchCamera? REPLAY_GOAL_LINE, REPLAY_AREA_LINE, REPLAY_ABOVE_GOAL, REPLAY_FAR_WIDE;
    public MatchCamera? REPLAY_PENALTY_FAR_CENTER, REPLAY_CORNER_CLOSE, REPLAY_CORNER_FAR;

    /// <summary>By camera type; empty until the cameras are woken.</summary>
    public MatchCamera?[] cameras = [];

    public MatchCamera? currentCam, debugCam;
    public CameraTypes currentCamType, debugCamType;
    public bool isInDebugCamMode;
    public int currentDebugCam;
    public v3d debugCamPosition;
    public float debugCamRotation;
    public bool inEditorMode;
    public Camera? overlayCamera, UI3DCamera;
    public bool CamerasActive, matchQuitting;
    public CoreMatchCameraBackend? CameraBackend;

    private MatchdayConstants.CameraMode selectedCameraMode = MatchdayConstants.CameraMode.Sideline;
    private bool awakendCameras;
    private CameraBehaviour lastBehaviour = CameraBehaviour.STATIC;
    private CameraTypes lastCamView = CameraTypes.Vorn_CAM;

    public Camera? ActiveCamera => currentCam?.camera;

    /// <summary>The user's choice among the four play cameras; writing it switches to that camera.</summary>
    public MatchdayConstants.CameraMode SelectedCameraMode
    {
        get => selectedCameraMode;
        set
        {
            selectedCameraMode = value;
            AwakenCameras(CameraMode.Vorn);
            SwitchToCamera(GetCameraSelectedType(), isDebugCam: false);
        }
    }

    public static float GetVertivalFOV(float HorizontalFOV, float aspectRatio) =>
        2 * MathF.Atan(MathF.Tan(HorizontalFOV * RadiansPerDegree / 2) / aspectRatio) * DegreesPerRadian;

    public static float GetHorizontalFOV(float verticalFOV, float aspectRatio) =>
        2 * MathF.Atan(MathF.Tan(verticalFOV * RadiansPerDegree / 2) * aspectRatio) * DegreesPerRadian;

    public CameraTypes GetCameraTypeForMode(MatchdayConstants.CameraMode mode) => mode switch
    {
        MatchdayConstants.CameraMode.TV => CameraTypes.Vorn_CAM_TV,
        MatchdayConstants.CameraMode.Stadium => CameraTypes.Vorn_CAM_LOW,
        MatchdayConstants.CameraMode.Sideline => CameraTypes.Vorn_CAM_SIDELINE,
        _ => CameraTypes.Vorn_CAM,
    };

    public CameraTypes GetCameraSelectedType() => GetCameraTypeForMode(selectedCameraMode);

    /// <summary>The camera that shows play in a mode of the scene.</summary>
    public CameraTypes GetCameraTypeForSceneMode(CameraMode mode) => mode switch
    {
        CameraMode.TV => CameraTypes.TV_CAM,
        CameraMode.Panoramic => CameraTypes.PANORAMIC_CAM,
        CameraMode.Overview => CameraTypes.OVERVIEW,
        CameraMode.Stand => CameraTypes.STAND_CAM,
        CameraMode.Vorn_REPLAY => CameraTypes.Vorn_REPLAY_CAM,
        _ => GetCameraSelectedType(),
    };

    public MatchCamera? GetCameraFromType(CameraTypes camType)
    {
        MatchCamera?[] all = awakendCameras ? cameras : InTypeOrder();
        return (uint)camType < all.Length ? all[(int)camType] : null;
    }

    public Camera? GetActiveCamera() => currentCam.Exists() && currentCam.camera.Exists() ? currentCam.camera : null;

    public Camera? getDebugCam() => (isInDebugCamMode ? debugCam : currentCam)?.camera;

    public bool IsPositionNearCamera(Vector3 pos, float minDist)
    {
        foreach (MatchCamera? rig in cameras)
        {
            if (rig != null && Vector3.Distance(rig.Object.Position, pos) < minDist)
                return true;
        }
        return false;
    }

    public void InitCamera() => CameraBackend ??= new CoreMatchCameraBackend(Object);

    public void SetCamerasActive(bool active)
    {
        CamerasActive = active;
        foreach (SceneObject child in Object.Children)
            child.SetActive(active);
    }

    public void AwakenCameras(CameraMode camMode)
    {
        if (awakendCameras)
            return;
        cameras = InTypeOrder();
        foreach (MatchCamera? rig in cameras)
            rig?.SetupCamera();
        TV_CAM?.SetPlatformSpecificFOV();
        STAND_CAM?.SetPlatformSpecificFOV();
        if (camMode is CameraMode.Panoramic or CameraMode.Overview or CameraMode.Stand)
            SwitchToCamera(GetCameraTypeForSceneMode(camMode), isDebugCam: false);
        awakendCameras = true;
    }

    public void SignalMatchQuitting()
    {
        foreach (MatchCamera? rig in cameras)
            rig?.matchQuitting = true;
    }

    public void SwitchToCamera(CameraTypes camView, bool isDebugCam = false)
    {
        if (inEditorMode)
            return;
        MatchCamera? wanted = GetCameraFromType(camView);
        foreach (MatchCamera? rig in cameras)
        {
            if (rig == null)
                continue;
            if (rig != wanted)
            {
                if (isDebugCam || !isInDebugCamMode)
                    rig.SetEnabled(false);
                continue;
            }
            (isDebugCam ? ref debugCam : ref currentCam) = rig;
            currentCamType = camView;
            rig.SetEnabled(true);
        }
    }

    /// <summary>Without a target nothing changes, so a request for a still view never cuts into play.</summary>
    public void SetCameraBehaviour(CameraTypes camView, CameraBehaviour behaviour, SceneObject? newTarget, bool snapTo)
    {
        if (newTarget == null || GetCameraFromType(camView) is not { } rig)
            return;
        bool hasOtherTarget = rig.target != null && rig.target != newTarget;
        if (!hasOtherTarget && behaviour == lastBehaviour && camView == lastCamView)
            return;
        SwitchToCamera(camView);
        rig.SetBehaviour(newTarget, behaviour, snapTo);
        (lastBehaviour, lastCamView) = (behaviour, camView);
    }

    public void SetTVCameraBehaviour(CameraBehaviour behaviour, SceneObject? newTarget, bool snapTo) =>
        SetCameraBehaviour(GetCameraSelectedType(), behaviour, newTarget, snapTo);

    public void EnableCurrentCam(bool enable) => currentCam?.SetEnabled(enable);

    public void SetCameraGimbal(SceneObject gimbalObject) => currentCam?.SetGimbal(gimbalObject);

    public void NextDebugCamera()
    {
        isInDebugCamMode = !isInDebugCamMode;
        if (isInDebugCamMode)
        {
            currentDebugCam++;
            debugCamType = CameraTypes.CUSTOM_CAM;
            SwitchToCamera(debugCamType, isDebugCam: true);
            return;
        }
        currentDebugCam = 0;
        // The debug switch has overwritten the current type; the current camera still knows the way back.
        SwitchToCamera(currentCam == null ? GetCameraSelectedType() : (CameraTypes)Array.IndexOf(cameras, currentCam));
    }

    protected override void OnCreated()
    {
        if (instance.Exists() && instance != this)
            Object.Destroy();
        else
            instance = this;
    }

    protected override void OnStart() => InitCamera();

    protected override void OnDestroyed()
    {
        CameraBackend?.Release();
        if (instance == this)
            instance = null;
    }

    private MatchCamera?[] InTypeOrder() =>
    [
        CUSTOM_CAM, TV_CAM, OVERVIEW, MODE_2D, MATCH_EDITOR,
        PENALTY_LEFT, PENALTY_RIGHT, PENALTY_LEFT_STAND, PENALTY_RIGHT_STAND, GOAL_CUTSCENE,
        REPLAY_FOLLOW_BALL, REPLAY_CROWD, REPLAY_CROWD_BEHIND, REPLAY_BEHIND_GOAL, REPLAY_OPPOSITE_END,
        REPLAY_GOAL_LINE, REPLAY_AREA_LINE, REPLAY_ABOVE_GOAL, REPLAY_FAR_WIDE,
        QUICK_MATCH, PANORAMIC_CAM, STAND_CAM,
        FAST_FORWARD_CLOSE_TO_GOAL, FAST_FORWARD_NEAR_CORNER_FLAG, FAST_FORWARD_NEAR_CORNER_FLAG_OPPOSITE, FAST_FORWARD_DUGOUT,
        REPLAY_PENALTY_FAR_CENTER, REPLAY_CORNER_CLOSE, REPLAY_CORNER_FAR,
        Vorn_CAM, Vorn_REPLAY_CAM, Vorn_CAM_TV, Vorn_CAM_LOW, Vorn_CAM_SIDELINE,
    ];
}
