/*
 * Carries the new camera mode in a field that Describe prints.
 */
namespace ME.MatchdayEvent;

public sealed class UpdateCamera(MatchdayConstants.CameraMode newCameraMode) : MatchdayEventBase
{
    public MatchdayConstants.CameraMode NewCameraMode = newCameraMode;
}
