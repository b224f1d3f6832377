namespace Zavo;

/// <param name="ShadowReach">In metres from the camera; 0 for no shadows.</param>
/// <param name="HasEffects">Whether finished pictures are graded.</param>
public sealed record RenderPreset(float ShadowReach, bool HasEffects)
{
    public bool SmoothsEdges => HasEffects;

    /// <summary>Who switched shadows off for himself gets none, however good the picture.</summary>
    public float AllowedShadowReach =>
        SettingToggles.AreShadowsOn ? ShadowReach : 0;

    /// <summary>On all that is open now.</summary>
    public void Install()
    {
        if (Scenes.Active?.Root is not { } root)
            return;
        if (root.GetInChildren<Daylight>() is { } light)
            (light.ShadowReach, light.SmoothsEdges) = (AllowedShadowReach, SmoothsEdges);
        List<Camera> cameras = [];
        root.CollectInChildren(cameras);
        cameras.ForEach(camera => camera.UsesPostProcessing = HasEffects);
    }
}
