/*
 * Keeps stand models by level and shows, hides or destroys them. Showing one level does not hide
 * the others, so to have exactly one visible takes SetStandActiveByLevel together with
 * DeactivateLevelsExcl.
 */
namespace Zavo;

/// <summary>One stand for each level, of which some are shown.</summary>
public sealed class StadiumStandContainer : Component
{
    public Dictionary<int, SceneObject> StandLevelDictionary { get; } = [];

    /// <summary>
    /// Throws if the level already has a stand, so the old entry must be removed first.
    /// </summary>
    public void AddStandEntry(int level, SceneObject stand) => StandLevelDictionary.Add(level, stand);

    public bool CheckContainsKey(int level) => StandLevelDictionary.ContainsKey(level);

    public SceneObject? GetStandFromKey(int level) => StandLevelDictionary.GetValueOrDefault(level);

    public void SetStandActiveByLevel(int level) => GetStandFromKey(level)?.SetActive(true);

    public void DeactivateLevelsExcl(int level)
    {
        foreach ((_, SceneObject stand) in StandLevelDictionary.Where(entry => entry.Key != level))
            stand.SetActive(false);
    }

    public void DeactivateAllStands()
    {
        foreach (SceneObject stand in StandLevelDictionary.Values)
            stand.SetActive(false);
    }

    /// <summary>Up to and including that level.</summary>
    public void RemoveStands(int upgradeLevel)
    {
        // The matches are copied to an array first because the loop removes entries from the
        // dictionary. With 3, levels 1 to 3 are destroyed and 4 stays.
        foreach ((int level, SceneObject stand) in StandLevelDictionary.Where(entry => entry.Key <= upgradeLevel).ToArray())
        {
            stand.Destroy();
            StandLevelDictionary.Remove(level);
        }
    }
}
