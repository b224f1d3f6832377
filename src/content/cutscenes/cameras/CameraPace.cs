using ME;
using Platform;
using Mode = ME.VornCameraController2.eMode;

namespace Content;

/// <summary>A play camera counts its smoothing in frames; set from seconds, it moves alike at every frame rate.</summary>
internal sealed class CameraPace(VornCameraController2 camera) : Component
{
    /// <summary>Quickly over a short way, and without a rush after a long pass.</summary>
    private const float NearSeconds = 0.6f, FarSeconds = 0.8f, ZoomSeconds = 0.8f;

    private bool wasBehindKicker;

    protected override void OnUpdate()
    {
        if (Clock.Delta <= 0 || !camera.Enabled)
            return;
        bool isBehindKicker = camera.CurrentCameraMode == Mode.Penalty
            || camera.CurrentCameraMode == Mode.FreeKickShot && SeController.instance?.match.IsInSetPieceInputState() == true;
        // It cuts to the view behind a kicker and back: on so long a swing it would look into the stands.
        float framesPerSecond = isBehindKicker == wasBehindKicker ? 1 / Clock.Delta : 0;
        wasBehindKicker = isBehindKicker;
        camera.PositionSmoothingMin = camera.RotationSmoothingMin = NearSeconds * framesPerSecond;
        camera.PositionSmoothingMax = camera.RotationSmoothingMax = FarSeconds * framesPerSecond;
        camera.FOVSmoothingMin = camera.FOVSmoothingMax = ZoomSeconds * framesPerSecond;
    }
}
