/*
 * Scales and lifts an object according to the camera's distance times its field of view. OnCreated
 * subscribes TakeCamera, so the event that OnStart emits can already supply the current camera.
 * OnUpdate then works with whichever camera the latest event brought, and does nothing while there
 * is none.
 */
using ME.MatchdayEvent;

namespace ME;

/// <summary>Keeps something above a player equally large on the screen, and lifts it as the camera draws back.</summary>
/// <param name="fixedSize">Its scale for each metre of distance and degree of the field of view.</param>
public sealed class MatchCanvasScaler(float fixedSize) : Component
{
    private const float fixedDistance = 58, initialYpos = 2.8f, finalYPos = 4;

    private Camera? matchCamera;
    private float initialDistanceConst, finalDistanceConst;

    protected override void OnCreated() => MatchdayData.instance.events.AddListener<UpdateCamera>(TakeCamera);

    protected override void OnStart()
    {
        var mode = (MatchdayConstants.CameraMode)Settings.GetInt(MatchdayConstants.PREFS_MATCH_CAMERA_MODE);
        MatchdayData.instance.events.Emit(new UpdateCamera(mode));
        // The limits are set once, from the field of view of the first camera, and a later change
        // of camera keeps them.
        initialDistanceConst = fixedDistance * (matchCamera?.FieldOfViewDegrees ?? 1);
        finalDistanceConst = initialDistanceConst * finalYPos / initialYpos;
    }

    protected override void OnUpdate()
    {
        if (!matchCamera.Exists())
            return;
        float reach = Vector3.Distance(matchCamera.Object.Position, Object.Position) * matchCamera.FieldOfViewDegrees;
        // At an unchanged field of view the lift begins at 58 metres and is complete at 58 * 4 /
        // 2.8, about 83.
        float lift = Math.Clamp((reach - initialDistanceConst) / (finalDistanceConst - initialDistanceConst), 0, 1);
        Object.LocalPosition = Object.LocalPosition with { Y = float.Lerp(initialYpos, finalYPos, lift) };
        Object.LocalScale = new Vector3(reach * fixedSize);
    }

    protected override void OnDestroyed() => MatchdayData.instance.events.RemoveListener<UpdateCamera>(TakeCamera);

    private void TakeCamera(UpdateCamera e)
    {
        if (MatchCameraController.instance is { } cameras)
            matchCamera = cameras.GetCameraFromType(cameras.GetCameraTypeForMode(e.NewCameraMode))?.camera;
    }
}
