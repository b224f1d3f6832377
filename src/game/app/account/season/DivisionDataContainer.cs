namespace Zavo;

public sealed class DivisionDataContainer
{
    [JsonProperty("DivisionData")]
    public List<DivisionDataObject> Divisions { get; set; } = [];

    /// <summary>By division id, what is given for staying up (1), for promotion (2) and for the title (3).</summary>
    [JsonProperty("DivisionRewards")]
    public List<Dictionary<int, List<RewardItem>>> DivRewards { get; set; } = [];
}
