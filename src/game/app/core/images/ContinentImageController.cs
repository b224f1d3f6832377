using System.Globalization;

namespace Zavo;

/// <summary>Pictures of the continents; the first two characters of a picture's name are its number.</summary>
public static class ContinentImageController
{
    private const string Folder = "Continents/";

    private static readonly Lazy<Dictionary<int, Picture?>> continents = new(static () => Resources.Names
        .Where(static name => name.StartsWith(Folder, StringComparison.Ordinal))
        .GroupBy(static name => int.Parse(name.AsSpan(Folder.Length, 2), CultureInfo.InvariantCulture))
        .ToDictionary(static group => group.Key, static group => Resources.Load<Picture>(group.First())));

    public static Picture? GetContinentImage(int continent) =>
        continents.Value.GetValueOrDefault(continent) ?? Resources.Load<Picture>("defaultcountry");
}
