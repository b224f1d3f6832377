namespace Zavo;

/// <summary>Takes its model away where that would stand between the match's camera and play. Whoever wants that asks.</summary>
public sealed class DisableObjectIfInfrontOfCamera : Component
{
    public const float distToDisable = 50;

    private Model? model;

    public void CheckDistance()
    {
        if (MatchCameraController.instance?.GetActiveCamera() is { } camera)
            model?.Enabled = Vector3.Distance(camera.Object.Position, Object.Position) >= distToDisable;
    }

    protected override void OnStart() => model = Get<Model>();
}
