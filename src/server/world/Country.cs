using Newtonsoft.Json;

namespace Server;

/// <summary>
/// A row of countries.json: what every reader of countries knows, whose names its people have, and how many of the
/// footballers come from there.
/// </summary>
public sealed record Country(
    int ID, string CountryID, string Code, string Name, string Nationality, int Continent, int Economy,
    float Latitude, float Longitude, bool Popular, int FlagID, string HomeColour1,
    [property: JsonProperty("names")] string People,
    [property: JsonProperty("share")] int Share);
