namespace Zavo;

/// <summary>How the last season ended for the user.</summary>
public sealed class SeasonEndData
{
    [JsonProperty("playerData")]
    public OrderedDictionary<int, PlayerData> PlayerData = [];

    [JsonProperty("packPlayers")]
    public List<int> rewardedPackplayers = [];

    [JsonProperty("endSeasonData")]
    public EndSeasondata? SeasonalEndData;
}
