using System.Numerics;

namespace Platform;

/// <summary>
/// A named node of a scene's tree with a place in space and components. It belongs to no scene until it is added to
/// one, or to a parent that is in one. Scene space is left-handed: x right, y up, z forward.
/// </summary>
public partial class SceneObject
{
    private readonly List<SceneObject> children = [];
    private readonly List<Component> components = [];
    private bool activeSelf = true;

    public SceneObject(string name = "") => Name = name.Length > 0 ? name : GetType().Name;

    public string Name { get; set; }
    public string Tag { get; set; } = "";

    /// <summary>Decides which cameras and which pointer tests see the object.</summary>
    public string Layer { get; set; } = "Default";

    public Scene? Scene { get; private set; }
    public SceneObject? Parent { get; private set; }
    public ChildList Children => new(children);

    /// <summary>False from the moment it is destroyed, although it leaves the tree only at the frame's end.</summary>
    public bool IsAlive { get; private set; } = true;

    public bool ActiveSelf => activeSelf;

    /// <summary>Active with all its parents.</summary>
    public bool IsActive => activeSelf && (Parent == null || Parent.IsActive);

    public SceneObject Root => Parent?.Root ?? this;

    public string Path => Parent == null || Parent.Parent == null && Parent.Name == "" ? Name : $"{Parent.Path}/{Name}";

    public int SiblingIndex
    {
        get => Parent?.children.IndexOf(this) ?? 0;
        set
        {
            if (Parent == null)
                return;
            Parent.children.Remove(this);
            Parent.children.Insert(Math.Clamp(value, 0, Parent.children.Count), this);
            Parent.OnChildrenChanged();
        }
    }

    public void SetActive(bool active)
    {
        if (activeSelf == active)
            return;
        activeSelf = active;
        OnActiveChanged();
        RefreshComponents();
    }

    public T AddChild<T>(T child) where T : SceneObject
    {
        child.SetParent(this);
        return child;
    }

    /// <summary>
    /// Moves the object below another one, or out of the tree. Local values stay unless the world place is kept.
    /// </summary>
    public void SetParent(SceneObject? parent, bool keepWorldPlace = false)
    {
        if (parent == Parent)
            return;
        for (SceneObject? above = parent; above != null; above = above.Parent)
        {
            if (above == this)
                throw new InvalidOperationException($"{Path} can't be put below its own child {parent!.Path}.");
        }
        (Vector3 position, Quaternion rotation) = (Position, Rotation);
        SceneObject? old = Parent;
        old?.children.Remove(this);
        Parent = parent;
        parent?.children.Add(this);
        bool isSameScene = Scene == parent?.Scene;
        SetScene(parent?.Scene);
        if (isSameScene)
            OnPlaced();
        MarkMoved();
        if (keepWorldPlace)
            (Position, Rotation) = (position, rotation);
        old?.OnChildrenChanged();
        parent?.OnChildrenChanged();
        RefreshComponents();
    }

    /// <summary>Finds a child by its exact names, "A/B/C", hidden ones included.</summary>
    public SceneObject? Find(string path)
    {
        SceneObject? at = this;
        foreach (string name in path.Split('/', StringSplitOptions.RemoveEmptyEntries))
        {
            at = at.ChildNamed(name);
            if (at == null)
                return null;
        }
        return at;
    }

    public T? Find<T>(string path) where T : class => Find(path) is not { } found ? null : found as T ?? found.Get<T>();

    /// <summary>The first object of that name anywhere below, hidden ones included.</summary>
    public SceneObject? FindAnywhere(string name)
    {
        foreach (SceneObject child in children)
        {
            if (child.IsAlive && child.Name == name)
                return child;
            if (child.FindAnywhere(name) is { } found)
                return found;
        }
        return null;
    }

    private SceneObject? ChildNamed(string name)
    {
        foreach (SceneObject child in children)
        {
            if (child.IsAlive && child.Name == name)
                return child;
        }
        return null;
    }

    public IReadOnlyList<Component> Components => components;

    public T Add<T>() where T : Component, new() => Add(new T());

    public T Add<T>(T component) where T : Component
    {
        component.Object = this;
        components.Add(component);
        component.Refresh();
        return component;
    }

    public T? Get<T>() where T : class
    {
        foreach (Component component in components)
        {
            if (component is T found)
                return found;
        }
        return null;
    }

    public T GetOrAdd<T>() where T : Component, new() => Get<T>() ?? Add<T>();

    public T? GetInParents<T>() where T : class => Get<T>() ?? Parent?.GetInParents<T>();

    /// <summary>On this object or the first below it, hidden ones included.</summary>
    public T? GetInChildren<T>() where T : class
    {
        if (Get<T>() is { } own)
            return own;
        foreach (SceneObject child in children)
        {
            if (child.IsAlive && child.GetInChildren<T>() is { } found)
                return found;
        }
        return null;
    }

    public void CollectInChildren<T>(List<T> found) where T : class
    {
        if (!IsAlive)
            return;
        foreach (Component component in components)
        {
            if (component is T match)
                found.Add(match);
        }
        foreach (SceneObject child in children)
            child.CollectInChildren(found);
    }

    internal void Remove(Component component)
    {
        if (components.Remove(component))
            component.End();
    }

    /// <summary>Counts as missing at once; its components end and it leaves the tree at the end of the frame.</summary>
    public void Destroy()
    {
        if (!IsAlive)
            return;
        MarkDead();
        GameLoop.DestroyAtFrameEnd(this);
    }

    private void MarkDead()
    {
        IsAlive = false;
        foreach (SceneObject child in children)
            child.MarkDead();
    }

    internal void End()
    {
        IsAlive = false;
        foreach (Component component in components.ToArray())
            component.End();
        foreach (SceneObject child in children.ToArray())
            child.End();
        SceneObject? parent = Parent;
        if (parent != null && parent.children.Remove(this))
            parent.OnChildrenChanged();
        Parent = null;
        SetScene(null);
        Guard.Forget(this);
    }

    internal void SetScene(Scene? scene)
    {
        if (Scene == scene)
            return;
        Scene = scene;
        for (int i = 0; i < children.Count; i++)
            children[i].SetScene(scene);
        OnPlaced();
    }

    internal void RefreshComponents()
    {
        // Call-backs may add to either list, so both are walked by index.
        for (int i = 0; i < components.Count; i++)
            components[i].Refresh();
        for (int i = 0; i < children.Count; i++)
            children[i].RefreshComponents();
    }

    protected virtual void OnChildrenChanged() { }

    protected virtual void OnActiveChanged() { }

    /// <summary>Came into a scene, left it, or moved below another parent.</summary>
    protected virtual void OnPlaced() { }

    public override string ToString() => Path;
}
