/*
 * Holds skin and kit materials by number until ResetCache empties both dictionaries.
 */
namespace Assets.Character;

public static class MatchVisualCache
{
    public static readonly Dictionary<int, Material> skinMaterials = [], kitMaterials = [];

    public static void ResetCache()
    {
        skinMaterials.Clear();
        kitMaterials.Clear();
    }
}
