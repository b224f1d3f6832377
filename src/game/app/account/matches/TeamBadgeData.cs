namespace Zavo;

public sealed class TeamBadgeData : TeamColorData
{
    /// <summary>Takes the key "id" from the inherited field, which then stays 0.</summary>
    [JsonProperty("id")]
    public int ID;

    public string?[] ToColourArray() => [PrimaryColour, SecondaryColour, TertiaryColour];
}
