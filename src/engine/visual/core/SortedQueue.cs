/*
 * Keeps elements in ascending order in a circular array whose logical index 0 lies at
 * m_StartIndex. Slot turns a logical index into an array place, and the other methods build on it.
 * Add shifts the shorter side to make room, while removal at either end moves only the start or
 * the count. Vacated slots are reset to default, so the array holds on to nothing that was
 * removed.
 */
using System.Collections;

namespace VisualEngine;

/// <summary>A ring that is always sorted, so that both history and a cut future are dropped without moving the rest.</summary>
public sealed class SortedQueue<T> : ICollection<T> where T : IComparable<T>, IEquatable<T>
{
    public const int k_DefaultCapacity = 10;
    public const int k_MinInitialCapacity = 4;

    private T[] m_DataArray;
    private int m_StartIndex;

    public SortedQueue(int initialCapacity = k_DefaultCapacity) =>
        m_DataArray = new T[Math.Max(initialCapacity, k_MinInitialCapacity)];

    public int Count { get; private set; }
    public bool IsReadOnly => false;
    public int m_CurrentCapacity => m_DataArray.Length;

    /// <summary>By reference, since the elements may be large.</summary>
    public ref readonly T this[int index] => ref Slot(index);

    public T GetElementAt(int index) => Slot(index);

    /// <summary>Goes after its equals.</summary>
    public void Add(T element)
    {
        EnsureCapacity(Count + 1);
        int place = Count;
        // The search runs from the back, so an element that arrives in order is placed after one
        // comparison.
        while (place > 0 && Slot(place - 1).CompareTo(element) > 0)
            place--;
        // With 8 elements, place 2 gives 2 < 6 and the front moves; place 4 gives 4 < 4, which is
        // false, and the back moves.
        if (place < Count - place)
        {
            // Adding the capacity less one and wrapping steps the start back by one, which opens a
            // free slot 0 for the front to move into.
            m_StartIndex = GetDataArrayIndex(m_CurrentCapacity - 1);
            for (int i = 0; i < place; i++)
                Slot(i) = Slot(i + 1);
        }
        else
        {
            for (int i = Count; i > place; i--)
                Slot(i) = Slot(i - 1);
        }
        Slot(place) = element;
        Count++;
    }

    public void Clear()
    {
        Array.Clear(m_DataArray);
        m_StartIndex = Count = 0;
    }

    public bool Contains(T element) => IndexOf(element) >= 0;

    public bool Remove(T element)
    {
        int index = IndexOf(element);
        if (index >= 0)
            RemoveAt(index);
        return index >= 0;
    }

    public void RemoveAt(int index)
    {
        // The first element goes by moving the start, without shifting the others.
        if (index == 0)
        {
            RemoveFirstElements(1);
            return;
        }
        // After the shift the last slot is a leftover, which the call below clears.
        for (int i = index; i < Count - 1; i++)
            Slot(i) = Slot(i + 1);
        RemoveLastElements(1);
    }

    public void RemoveFirstElements(int quantity)
    {
        if (quantity >= Count)
        {
            Clear();
            return;
        }
        for (; quantity > 0; quantity--, Count--)
        {
            // Cleared before the start moves, since Slot(0) means the next element afterwards.
            Slot(0) = default!;
            m_StartIndex = GetDataArrayIndex(1);
        }
    }

    public void RemoveLastElements(int quantity)
    {
        if (quantity >= Count)
        {
            Clear();
            return;
        }
        for (; quantity > 0; quantity--)
            Slot(--Count) = default!;
    }

    /// <summary>Its equals stay, unless nothing comes before them.</summary>
    public void RemoveAfterElement(T element)
    {
        // From 3, 5, 5, 8 a cut at 5 leaves 3, 5, 5, but a cut at 3 leaves nothing.
        if (Count == 0 || Slot(0).CompareTo(element) >= 0)
        {
            Clear();
            return;
        }
        // Needs no test for an empty queue, because the first element is known to come before the
        // given one.
        while (Slot(Count - 1).CompareTo(element) > 0)
            RemoveLastElements(1);
    }

    public void CopyTo(T[] destinationArray, int index)
    {
        for (int i = 0; i < Count; i++)
            destinationArray[index + i] = Slot(i);
    }

    public Enumerator GetEnumerator() => new(this);

    IEnumerator<T> IEnumerable<T>.GetEnumerator() => GetEnumerator();

    IEnumerator IEnumerable.GetEnumerator() => GetEnumerator();

    private ref T Slot(int index) => ref m_DataArray[GetDataArrayIndex(index)];

    /// <summary>
    /// One subtraction is enough while start and index are both below the capacity: with capacity
    /// 10, start 8 and index 5 give 13, which wraps to 3.
    /// </summary>
    private int GetDataArrayIndex(int index) =>
        m_StartIndex + index is var slot && slot >= m_CurrentCapacity ? slot - m_CurrentCapacity : slot;

    private int IndexOf(T element)
    {
        for (int i = 0; i < Count; i++)
        {
            if (Slot(i).Equals(element))
                return i;
        }
        return -1;
    }

    private void EnsureCapacity(int desiredCount)
    {
        if (m_CurrentCapacity >= desiredCount)
            return;
        var larger = new T[Math.Max(2 * m_CurrentCapacity, desiredCount)];
        CopyTo(larger, 0);
        m_DataArray = larger;
        // CopyTo has written the elements in logical order from 0, so the ring starts there again.
        m_StartIndex = 0;
    }

    /// <summary>Reads the queue as it is at each step; a change on the way is no error.</summary>
    public struct Enumerator(SortedQueue<T> queue) : IEnumerator<T>
    {
        /// <summary>
        /// One before the first, because MoveNext steps before it reads.
        /// </summary>
        private int m_Index = -1;

        public T Current { get; private set; } = default!;

        readonly object IEnumerator.Current => Current;

        public bool MoveNext()
        {
            if (++m_Index >= queue.Count)
                return false;
            Current = queue[m_Index];
            return true;
        }

        public void Reset() => (m_Index, Current) = (-1, default!);

        public readonly void Dispose() { }
    }
}
