/*
 * Find only checks that the key exists and answers with a finished task; the card itself is loaded
 * by Make, at every call.
 */
namespace Zavo;

/// <summary>Makes cards of one size.</summary>
public sealed record CardTemplate(string Key)
{
    public static Task<CardTemplate?> Find(string key)
    {
        if (Resources.Has(key))
            return Task.FromResult<CardTemplate?>(new CardTemplate(key));
        Debug.LogError("Addressable Key Not Found: " + key);
        return Task.FromResult<CardTemplate?>(null);
    }

    public Task<SceneObject?> Make() => Resources.LoadAsync<SceneObject>(Key);
}
