using Newtonsoft.Json;

namespace Server;

/// <summary>The reward of a major season that is still to be opened.</summary>
public sealed class EndOfSeason
{
    [JsonProperty("packAchieved")] public string PackAchieved { get; set; } = "";

    /// <summary>The client can let a player choose some footballers; none are offered.</summary>
    public List<object> PlayerPicks { get; set; } = [];
}
