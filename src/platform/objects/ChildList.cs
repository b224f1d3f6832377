using System.Collections;

namespace Platform;

/// <summary>An object's children in their order. Walking through them allocates nothing.</summary>
public readonly struct ChildList(List<SceneObject> items) : IReadOnlyList<SceneObject>
{
    public int Count => items.Count;

    public SceneObject this[int index] => items[index];

    public List<SceneObject>.Enumerator GetEnumerator() => items.GetEnumerator();

    IEnumerator<SceneObject> IEnumerable<SceneObject>.GetEnumerator() => items.GetEnumerator();

    IEnumerator IEnumerable.GetEnumerator() => items.GetEnumerator();
}
