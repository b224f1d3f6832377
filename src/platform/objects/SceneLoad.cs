namespace Platform;

/// <summary>A scene on its way: done once it was built and its objects were created.</summary>
public sealed class SceneLoad
{
    public bool IsDone { get; private set; }
    public Scene? Scene { get; private set; }
    public event Action<Scene>? Completed;

    internal void Finish(Scene scene)
    {
        Scene = scene;
        IsDone = true;
        Completed?.Invoke(scene);
    }
}
