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

public sealed class EndSeasondata
{
    [JsonProperty("Stats")]
    public EndOfSeasonStats EndSeasonStats = new();

    [JsonProperty("DivisionData")]
    public EndOfSeasonDivision EndSeasonDivisionData = new();

    public int BattlePassLevel;
    public string? RewardedPack;

    /// <summary>The coins that came with the rewarded pack, and those of its players who are new to the club.</summary>
    public long RewardedCash;

    public HashSet<int>? Newcomers;

    public int RewardedDraftPoints;

    /// <summary>Rewards that came by themselves, as the server names them.</summary>
    public JArray? Unclaimed;
}

public sealed class EndOfSeasonDivision
{
    [JsonProperty("Highest")]
    public int HighestDivision;

    [JsonProperty("Current")]
    public int CurrentDivision;
}

public sealed class EndOfSeasonStats
{
    public int Draws, Wins, Losses;
}
