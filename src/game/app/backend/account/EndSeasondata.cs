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
}
