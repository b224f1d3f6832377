namespace Platform;

/// <summary>Keeps the camera on its object at the point of view of one virtual camera.</summary>
public sealed class CameraBrain : Component
{
    public VirtualCamera? Live { get; set; }

    public Camera? Camera => Get<Camera>();

    protected override void OnLateUpdate()
    {
        if (!Live.Exists() || Camera is not { } camera)
            return;
        (Object.Position, Object.Rotation) = Live.View;
        (camera.FieldOfViewDegrees, camera.Near, camera.FocusMetres) = (Live.FieldOfViewDegrees, Live.Near, Live.FocusMetres);
    }
}
