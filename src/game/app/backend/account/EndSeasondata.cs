namespace Zavo;

public sealed class EndSeasondata
{
    [JsonProperty("Stats")]
    public EndOfSeasonStats EndSeasonStats = new();

    [JsonProperty("DivisionData")]
    public EndOfSeasonDivision EndSeasonDivisionData = new();

    public int BattlePassLevel;
    public string? RewardedPack;
    public int RewardedDraftPoints;

    /// <summary>Rewards that came by themselves, as the server names them.</summary>
    public JArray? Unclaimed;

    /// <summary>None without points.</summary>
    public int? LeaderboardPlace;
}
