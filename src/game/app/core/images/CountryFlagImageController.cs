namespace Zavo;

/// <summary>The flags of the world, each loaded when first asked for.</summary>
public static class CountryFlagImageController
{
    private static readonly Dictionary<string, Picture?> countryFlags = [];

    public static Picture? GetFlagImage(string key)
    {
        if (!countryFlags.TryGetValue(key, out Picture? flag))
            countryFlags[key] = flag = Resources.Load<Picture>("COUNTRYFLAGS/flag" + key);
        return flag;
    }
}
