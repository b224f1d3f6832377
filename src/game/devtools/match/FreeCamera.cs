/*
 * Drives the custom camera rig from the debug values of MatchCameraController. Creation notes
 * where the rig stands and turns the debug mode on, each late update places the rig from that
 * noted pose, and destruction leaves the mode and puts the rig back. Without a controller or rig
 * it does nothing.
 */
namespace Zavo;

/// <summary>Shows the match through the free camera. The sliders of the developers' panels move and turn it.</summary>
public sealed class FreeCamera : Component
{
    private Vector3 restPosition;
    private Quaternion restRotation;

    private static MatchCameraController? Cameras => MatchCameraController.instance;

    protected override void OnCreated()
    {
        if (Cameras is not { CUSTOM_CAM.Object: var rig } cameras)
            return;
        (restPosition, restRotation) = (rig.Position, rig.Rotation);
        // Called only when the mode is off, since the call changes the mode.
        if (!cameras.isInDebugCamMode)
            cameras.NextDebugCamera();
    }

    protected override void OnLateUpdate()
    {
        if (Cameras is not { isInDebugCamMode: true, CUSTOM_CAM.Object: var rig } cameras)
            return;
        Quaternion turn = Rotations.FromEulerDegrees(new Vector3(0, cameras.debugCamRotation, 0));
        // Reckoned from the rest pose each frame, so nothing adds up over time. The rest place
        // swings round the world's origin first and is shifted after.
        rig.Position = Vector3.Transform(restPosition, turn) + cameras.debugCamPosition.ToScreen();
        rig.Rotation = turn * restRotation;
    }

    protected override void OnDestroyed()
    {
        if (Cameras is not { isInDebugCamMode: true, CUSTOM_CAM.Object: var rig } cameras)
            return;
        cameras.NextDebugCamera();
        (rig.Position, rig.Rotation) = (restPosition, restRotation);
    }
}
