namespace ME;

/// <param name="reflections">Each camera below it that has a picture of its own is a probe.</param>
public sealed class MatchLighting(SceneObject reflections) : Component
{
    public static MatchLighting? instance;

    /// <summary>Once, when the stadium stands.</summary>
    public void CreateStadiumReflections()
    {
        List<Camera> probes = [];
        reflections.CollectInChildren(probes);
        foreach (Camera probe in probes)
            probe.Target?.Render(probe);
    }

    protected override void OnCreated()
    {
        if (instance.Exists())
            Object.Destroy();
        else
            instance = this;
    }
}
