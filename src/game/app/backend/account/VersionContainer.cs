namespace Zavo;

/// <summary>The versions of the game that the server accepts.</summary>
public sealed class VersionContainer
{
    [JsonProperty("iOS")]
    public List<string> IOS { get; set; } = [];

    public List<string> Android { get; set; } = [];
}
