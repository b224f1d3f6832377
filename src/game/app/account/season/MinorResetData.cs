/*
 * Carries a season's results: match counts, divisions, pass level and reward.
 */
namespace Zavo;

public sealed class MinorResetData
{
    public SeasonStats? Stats;
    public DivisionData? DivisionData;
    public int BattlepassLevel;

    [JsonProperty("reward")]
    public string? Reward;
}
