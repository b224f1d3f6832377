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

    /// <summary>The engine walks both sides hundreds of times a state, so that this makes no garbage.</summary>
    public Walk GetEnumerator() => new(items);

    IEnumerator<T> IEnumerable<T>.GetEnumerator() => GetEnumerator();

    IEnumerator IEnumerable.GetEnumerator() => GetEnumerator();

    public struct Walk(T?[] items) : IEnumerator<T>
    {
        private int at = -1;

        public readonly T Current => items[at]!;

        readonly object IEnumerator.Current => Current;

        public bool MoveNext()
        {
            while (++at < items.Length)
                if (items[at] != null)
                    return true;
            return false;
        }

        public void Reset() => at = -1;

        public readonly void Dispose() { }
    }
}
