using System.Collections;

namespace ME;

/// <summary>One thing for each side, found by the side; walks home first.</summary>
public sealed class Sides<T> : IEnumerable<T> where T : class
{
    private readonly T?[] items = new T?[2];

    public T this[TeamID side]
    {
        get => items[(int)side]!;
        set => items[(int)side] = value;
    }

    public bool ContainsKey(TeamID side) => side is TeamID.HOME or TeamID.AWAY && items[(int)side] != null;

    public IEnumerator<T> GetEnumerator()
    {
        foreach (var item in items)
            if (item != null) yield return item;
    }

    IEnumerator IEnumerable.GetEnumerator() => GetEnumerator();
}
