namespace Zavo;

/// <summary>Moves a camera's picture by a share of the window, so that a panel beside it covers nothing.</summary>
public sealed class CameraViewportOffsetter : Component
{
    private const float Least = 0.001f;

    /// <summary>To the left and down.</summary>
    public Vector2 viewportOffset { get; set; }

    public void UpdateViewport()
    {
        Camera camera = Get<Camera>()!;
        Vector2 size = Vector2.Max(new Vector2(Least), Vector2.One - Vector2.Abs(viewportOffset));
        // Places in the window are counted from its top here.
        float left = MathF.Max(0, -viewportOffset.X), top = MathF.Max(0, viewportOffset.Y);
        camera.Area = new Vector4(left, top, size.X, size.Y);
        camera.Correction = Matrix4x4.CreateScale(1 / size.X, 1 / size.Y, 1) * Matrix4x4.CreateTranslation(
            (1 - 1 / size.X) * SideOf(viewportOffset.X), (1 - 1 / size.Y) * SideOf(viewportOffset.Y), 0);
    }

    protected override void OnLateUpdate() => UpdateViewport();

    private static float SideOf(float offset) => offset >= 0 ? 1 : -1;
}
