/*
 * Stores a record as JSON, in UTF-8, as Base64 text; Load undoes these steps in reverse order and
 * gives the type's default for a key that isn't set.
 */
using System.Text;

namespace Zavo;

/// <summary>Keeps whole records among the settings.</summary>
public static class SettingsStoreSerializer
{
    public static void Save(string key, object value) =>
        Settings.Set(key, Convert.ToBase64String(Encoding.UTF8.GetBytes(JsonConvert.SerializeObject(value))));

    public static T? Load<T>(string key) =>
        Settings.Has(key)
            ? JsonConvert.DeserializeObject<T>(Encoding.UTF8.GetString(Convert.FromBase64String(Settings.GetText(key))))
            : default;
}
