using Newtonsoft.Json;

namespace Server;

/// <summary>The reward of a major season that is still to be opened.</summary>
public sealed class EndOfSeason
{
    [JsonProperty("packAchieved")] public string PackAchieved { get; set; } = "";

    public List<Pick> PlayerPicks { get; set; } = [];

    /// <summary>Some footballers, of whom the player keeps one.</summary>
    public sealed class Pick
    {
        public Footballer[] PlayerData { get; set; } = [];
        public int? PickedID { get; set; }

        public bool Picked => PickedID != null;
    }
}
