/*
 * Finds a key by its hash: _Buckets gives the first slot of a chain, and _Next leads from slot to
 * slot until -1. Hash, key and value of an entry lie at the same slot number in their arrays.
 * Remove unlinks a slot and puts it on a free list, which also runs through _Next, and Insert
 * takes slots from there before it uses new ones or calls Resize. Each change raises _Version, by
 * which a running Enumerator notices it.
 */
using System.Collections;
using System.Diagnostics.CodeAnalysis;

namespace ME.Data;

/// <summary>
/// A hash map in five plain arrays. Its order depends on inserts and removals only: a new key takes the place that was
/// freed last, else the end. The simulation walks these maps, so the order is part of the match.
/// </summary>
public partial class SerializableDictionary<TKey, TValue> : IDictionary<TKey, TValue> where TKey : notnull
{
    /// <summary>
    /// First slot of each chain, or -1 for an empty one. Its length is the divisor for the hashes,
    /// so it must change together with the chains.
    /// </summary>
    private int[] _Buckets = null!;
    /// <summary>
    /// Zero or more for a slot in use, -1 for a freed one. Every walk over the slots relies on
    /// this.
    /// </summary>
    private int[] _HashCodes = null!;
    /// <summary>
    /// The next slot in the same bucket or, for a freed slot, the next free one; -1 ends both.
    /// </summary>
    private int[] _Next = null!;
    /// <summary>
    /// Slots handed out so far, freed ones included. After five inserts and two removals it is 5,
    /// _FreeCount is 2 and Count is 3.
    /// </summary>
    private int _Count;
    private int _Version;
    private int _FreeList;
    private int _FreeCount;
    private TKey[] _Keys = null!;
    private TValue[] _Values = null!;
    private readonly IEqualityComparer<TKey> _Comparer;

    public SerializableDictionary() : this(0, null) { }

    public SerializableDictionary(int capacity) : this(capacity, null) { }

    public SerializableDictionary(IEqualityComparer<TKey>? comparer) : this(0, comparer) { }

    public SerializableDictionary(int capacity, IEqualityComparer<TKey>? comparer)
    {
        ArgumentOutOfRangeException.ThrowIfNegative(capacity);
        Initialize(capacity);
        _Comparer = comparer ?? EqualityComparer<TKey>.Default;
    }

    public SerializableDictionary(IDictionary<TKey, TValue> dictionary) : this(dictionary, null) { }

    public SerializableDictionary(IDictionary<TKey, TValue> dictionary, IEqualityComparer<TKey>? comparer)
        : this(dictionary?.Count ?? 0, comparer)
    {
        // A null gets this far because the call above reads its count with a fallback of 0.
        ArgumentNullException.ThrowIfNull(dictionary);
        foreach (KeyValuePair<TKey, TValue> pair in dictionary)
            Add(pair.Key, pair.Value);
    }

    public int Count => _Count - _FreeCount;

    public bool IsReadOnly => false;

    public TValue this[TKey key]
    {
        get
        {
            int slot = FindIndex(key);
            return slot >= 0 ? _Values[slot] : throw new KeyNotFoundException(key.ToString());
        }
        set => Insert(key, value, add: false);
    }

    /// <summary>
    /// The default is only returned, not stored.
    /// </summary>
    public TValue this[TKey key, TValue defaultValue]
    {
        get
        {
            int slot = FindIndex(key);
            return slot >= 0 ? _Values[slot] : defaultValue;
        }
    }

    /// <summary>A new array each time, in the map's order.</summary>
    public TKey[] Keys => Live(_Keys);

    /// <summary>A new array each time, in the map's order.</summary>
    public TValue[] Values => Live(_Values);

    ICollection<TKey> IDictionary<TKey, TValue>.Keys => Keys;

    ICollection<TValue> IDictionary<TKey, TValue>.Values => Values;

    /// <summary>
    /// A new copy on each call, with the default comparer; changes to it do not reach this map.
    /// </summary>
    public Dictionary<TKey, TValue> AsDictionary => new(this);

    public bool ContainsKey(TKey key) => FindIndex(key) >= 0;

    public bool ContainsValue(TValue value)
    {
        // Freed slots must be skipped: they hold the default value, so a search for null or 0
        // could find one of them.
        for (int slot = 0; slot < _Count; slot++)
            if (_HashCodes[slot] >= 0 && EqualityComparer<TValue>.Default.Equals(_Values[slot], value))
                return true;
        return false;
    }

    public bool TryGetValue(TKey key, [MaybeNullWhen(false)] out TValue value)
    {
        int slot = FindIndex(key);
        value = slot >= 0 ? _Values[slot] : default;
        return slot >= 0;
    }

    public void Add(TKey key, TValue value) => Insert(key, value, add: true);

    public bool Remove(TKey key)
    {
        ArgumentNullException.ThrowIfNull(key);
        // last stays -1 while the slot looked at is the head of its chain; then the bucket itself
        // has to be changed, not a neighbour.
        int hash = HashOf(key), bucket = hash % _Buckets.Length, last = -1;
        for (int slot = _Buckets[bucket]; slot >= 0; last = slot, slot = _Next[slot])
        {
            if (_HashCodes[slot] != hash || !_Comparer.Equals(_Keys[slot], key))
                continue;
            if (last < 0)
                _Buckets[bucket] = _Next[slot];
            else
                _Next[last] = _Next[slot];
            _HashCodes[slot] = -1;
            // Must come after the unlinking above, which still needs the old link. The slot goes
            // to the front of the free list: after removing slots 1 and then 3, the next new keys
            // take 3 and then 1.
            _Next[slot] = _FreeList;
            // Lets go of the key and value, so that the map does not keep them alive.
            _Keys[slot] = default!;
            _Values[slot] = default!;
            _FreeList = slot;
            _FreeCount++;
            _Version++;
            return true;
        }
        return false;
    }

    public void Clear()
    {
        // Tests the slots handed out, not Count. A map emptied by Remove is still reset here, so
        // that new keys start again at slot 0.
        if (_Count < 1)
            return;
        Array.Fill(_Buckets, -1);
        Array.Clear(_Keys, 0, _Count);
        Array.Clear(_Values, 0, _Count);
        Array.Clear(_HashCodes, 0, _Count);
        Array.Clear(_Next, 0, _Count);
        _Count = 0;
        _FreeList = -1;
        _FreeCount = 0;
        _Version++;
    }

    void ICollection<KeyValuePair<TKey, TValue>>.Add(KeyValuePair<TKey, TValue> item) => Add(item.Key, item.Value);

    bool ICollection<KeyValuePair<TKey, TValue>>.Contains(KeyValuePair<TKey, TValue> item)
    {
        int slot = FindIndex(item.Key);
        return slot >= 0 && EqualityComparer<TValue>.Default.Equals(_Values[slot], item.Value);
    }

    /// <summary>Removes the key, whatever its value.</summary>
    bool ICollection<KeyValuePair<TKey, TValue>>.Remove(KeyValuePair<TKey, TValue> item) => Remove(item.Key);

    public void CopyTo(KeyValuePair<TKey, TValue>[] array, int index)
    {
        ArgumentNullException.ThrowIfNull(array);
        if (index < 0 || index > array.Length)
            throw new ArgumentOutOfRangeException($"index = {index} array.Length = {array.Length}");
        // Checked before the first copy, so a target that is too small stays untouched.
        if (array.Length - index < Count)
            throw new ArgumentException(
                $"The number of elements in the dictionary ({Count}) is greater than the available space from index to the end of the destination array {array.Length}.");
        foreach (KeyValuePair<TKey, TValue> pair in this)
            array[index++] = pair;
    }

    public Enumerator GetEnumerator() => new(this);

    IEnumerator<KeyValuePair<TKey, TValue>> IEnumerable<KeyValuePair<TKey, TValue>>.GetEnumerator() => GetEnumerator();

    IEnumerator IEnumerable.GetEnumerator() => GetEnumerator();

    private void Initialize(int capacity)
    {
        // The size must be at least 1 even for capacity 0, because hashes are divided by it.
        int size = PrimeHelper.GetPrime(capacity);
        _Buckets = new int[size];
        // 0 is a real slot number, so an empty bucket needs -1.
        Array.Fill(_Buckets, -1);
        _Keys = new TKey[size];
        _Values = new TValue[size];
        _HashCodes = new int[size];
        _Next = new int[size];
        _FreeList = -1;
    }

    /// <summary>
    /// Clears the sign bit: a negative hash would give a negative bucket, and -1 is kept for freed
    /// slots. A hash of -1 becomes 2147483647.
    /// </summary>
    private int HashOf(TKey key) => _Comparer.GetHashCode(key) & int.MaxValue;

    private int FindIndex(TKey key)
    {
        ArgumentNullException.ThrowIfNull(key);
        return FindIndex(key, HashOf(key));
    }

    private int FindIndex(TKey key, int hash)
    {
        // Comparing the stored hashes first spares most calls of the comparer for keys that merely
        // share the bucket.
        for (int slot = _Buckets[hash % _Buckets.Length]; slot >= 0; slot = _Next[slot])
            if (_HashCodes[slot] == hash && _Comparer.Equals(_Keys[slot], key))
                return slot;
        return -1;
    }

    private void Insert(TKey key, TValue value, bool add)
    {
        ArgumentNullException.ThrowIfNull(key);
        int hash = HashOf(key), slot = FindIndex(key, hash);
        if (slot >= 0)
        {
            if (add)
                throw new ArgumentException("Key already exists: " + key);
            _Values[slot] = value;
            // Overwriting counts as a change too, so setting a value during a foreach makes its
            // next step throw.
            _Version++;
            return;
        }
        if (_FreeCount > 0)
        {
            slot = _FreeList;
            _FreeList = _Next[slot];
            _FreeCount--;
        }
        else
        {
            if (_Count == _Keys.Length)
                Resize();
            slot = _Count++;
        }
        // Worked out only now, because Resize may have changed the number of buckets.
        int bucket = hash % _Buckets.Length;
        _HashCodes[slot] = hash;
        // The new slot goes in front of its chain, so the old head must be linked before the
        // bucket is overwritten below.
        _Next[slot] = _Buckets[bucket];
        _Keys[slot] = key;
        _Values[slot] = value;
        _Buckets[bucket] = slot;
        _Version++;
    }

    /// <summary>Called only when every slot is in use.</summary>
    private void Resize()
    {
        // The new size must be greater than _Count, or Insert would have no slot to hand out.
        int size = PrimeHelper.ExpandPrime(_Count);
        Array.Resize(ref _Keys, size);
        Array.Resize(ref _Values, size);
        Array.Resize(ref _HashCodes, size);
        Array.Resize(ref _Next, size);
        _Buckets = new int[size];
        Array.Fill(_Buckets, -1);
        // The divisor has changed, so each chain is built anew from the stored hashes. Entries
        // keep their slots, and with them their order. A freed slot would break this, since its
        // hash of -1 gives a negative bucket.
        for (int slot = 0; slot < _Count; slot++)
        {
            int bucket = _HashCodes[slot] % size;
            _Next[slot] = _Buckets[bucket];
            _Buckets[bucket] = slot;
        }
    }

    private T[] Live<T>(T[] source)
    {
        // Count is exactly the number of slots that pass the test below. Keys and Values both come
        // from here, so the same index in the two belongs to one entry as long as the map is not
        // changed in between.
        var live = new T[Count];
        for (int slot = 0, next = 0; slot < _Count; slot++)
            if (_HashCodes[slot] >= 0)
                live[next++] = source[slot];
        return live;
    }
}
