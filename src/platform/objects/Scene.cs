namespace Platform;

/// <summary>One loaded scene: a tree whose root has no name of its own.</summary>
public sealed class Scene
{
    internal Scene(string name)
    {
        Name = name;
        Root = new SceneObject { Name = "" };
        Root.SetScene(this);
    }

    public string Name { get; }
    public SceneObject Root { get; }
    public bool IsLoaded { get; internal set; }

    public T Add<T>(T item) where T : SceneObject => Root.AddChild(item);

    public override string ToString() => Name;
}
