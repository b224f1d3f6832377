namespace Zavo;

public sealed class SeasonResetData
{
    public MinorResetData? endSeasonData;
}

public sealed class MinorResetData
{
    public SeasonStats? Stats;
    public DivisionData? DivisionData;
    public int BattlepassLevel;

    [JsonProperty("reward")]
    public string? Reward;

    /// <summary>Rewards that came by themselves, as the server names them: so they outlast being saved and read again.</summary>
    public JArray? Unclaimed;
}

public sealed class SeasonStats
{
    public int Draws, Wins, Losses;
}
