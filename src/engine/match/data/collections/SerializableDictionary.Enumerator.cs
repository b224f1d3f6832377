/*
 * Walks the slots of a SerializableDictionary from the lowest to the highest, reading its arrays
 * directly. It notes the map's version at the start, and MoveNext and Reset compare it before
 * doing anything. Freed slots are passed over, so the order is that of the slots and not of the
 * inserts.
 */
using System.Collections;

namespace ME.Data;

public partial class SerializableDictionary<TKey, TValue>
{
    /// <summary>Fails on the next step after the map was changed.</summary>
    public struct Enumerator : IEnumerator<KeyValuePair<TKey, TValue>>
    {
        private readonly SerializableDictionary<TKey, TValue> _Dictionary;
        private readonly int _Version;
        private int _Index;
        private KeyValuePair<TKey, TValue> _Current;

        internal Enumerator(SerializableDictionary<TKey, TValue> dictionary)
        {
            _Dictionary = dictionary;
            _Version = dictionary._Version;
        }

        public readonly KeyValuePair<TKey, TValue> Current => _Current;

        readonly object IEnumerator.Current => _Current;

        public readonly void Dispose() { }

        public bool MoveNext()
        {
            CheckVersion();
            // _Count takes in freed slots, which carry the hash -1. With slots 0 to 2 in use and 1
            // freed, the walk yields 0 and 2.
            while (_Index < _Dictionary._Count)
            {
                int slot = _Index++;
                if (_Dictionary._HashCodes[slot] < 0)
                    continue;
                _Current = new KeyValuePair<TKey, TValue>(_Dictionary._Keys[slot], _Dictionary._Values[slot]);
                return true;
            }
            // Puts the index beyond the end, so that further calls keep returning false until
            // Reset.
            _Index = _Dictionary._Count + 1;
            _Current = default;
            return false;
        }

        public void Reset()
        {
            CheckVersion();
            _Index = 0;
            _Current = default;
        }

        private readonly void CheckVersion()
        {
            if (_Version != _Dictionary._Version)
                throw new InvalidOperationException(
                    $"Enumerator version {_Version} != Dictionary version {_Dictionary._Version}");
        }
    }
}
