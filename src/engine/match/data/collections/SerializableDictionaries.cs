/*
 * Keeps loosely typed values under string keys for an engine state. Set brings small whole numbers
 * and enumerations to int, and the getters then test for the exact type. A missing key and a value
 * of another type look the same to the caller: both give the fallback, null or a zero vector.
 */
namespace ME.Data;

public static class SerializableDictionaries
{
    /// <summary>
    /// What an engine state remembers besides its fixed fields. Whole numbers and enumerations are kept as int.
    /// </summary>
    public sealed class ESI : SerializableDictionary<string, object?>
    {
        public int GetInt(string key, int fallback = 0) =>
            TryGetValue(key, out object? value) && value is int number ? number : fallback;

        /// <summary>
        /// A stored int is not converted: 3 gives the fallback, 3f gives 3.
        /// </summary>
        public float GetFloat(string key, float fallback = 0) =>
            TryGetValue(key, out object? value) && value is float number ? number : fallback;

        public bool GetBool(string key, bool fallback = false) =>
            TryGetValue(key, out object? value) && value is bool flag ? flag : fallback;

        public string GetText(string key, string fallback = "") =>
            TryGetValue(key, out object? value) && value is string text ? text : fallback;

        public v3d GetVec(string key) => TryGetValue(key, out object? value) && value is v3d vector ? vector : v3d.zero;

        public T? Get<T>(string key) where T : class => TryGetValue(key, out object? value) ? value as T : null;

        /// <summary>
        /// A boxed enumeration or short would not match the int test in GetInt. The indexer and Add
        /// of the base class store values unconverted.
        /// </summary>
        public void Set(string key, object? value) => this[key] = value switch
        {
            Enum code => Convert.ToInt32(code),
            byte or short => Convert.ToInt32(value),
            _ => value,
        };

        /// <summary>
        /// A key that holds null counts as present and is left alone.
        /// </summary>
        public void SetIfMissing(string key, object value)
        {
            if (!ContainsKey(key))
                Set(key, value);
        }
    }
}
