using Newtonsoft.Json;

namespace Server;

/// <summary>A row of countries.json: what every reader of countries knows, and how the world draws footballers from there.</summary>
public sealed record Country(
    int ID, string CountryID, string Code, string Name, string Nationality, int Continent, int Economy,
    float Latitude, float Longitude, bool Popular, int FlagID, string HomeColour1,
    [property: JsonProperty("names")] string People,
    [property: JsonProperty("share")] int Share);
