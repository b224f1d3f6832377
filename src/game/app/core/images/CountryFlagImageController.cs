namespace Zavo;

/// <summary>The flags of the world, each loaded when first asked for.</summary>
public static class CountryFlagImageController
{
    [OutlivesMatch] private static readonly Dictionary<string, Picture?> countryFlags = [];

    /// <summary>None for a country without a flag.</summary>
    public static Picture? GetFlagImage(string key)
    {
        string name = $"COUNTRYFLAGS/flag{key}";
        if (!countryFlags.TryGetValue(key, out Picture? flag) && Resources.Has(name))
            countryFlags[key] = flag = Resources.Load<Picture>(name);
        return flag;
    }
}
