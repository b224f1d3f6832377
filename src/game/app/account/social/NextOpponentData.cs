namespace Zavo;

public sealed class NextOpponentData
{
    public string? name;
    public TeamBadgeData? badge;
    public TeamKitData? kit;
    public TeamBannerData? banner;
    public int formationID;

    [JsonProperty("players")]
    public List<int> playerIDs = [];

    public List<ZavoConstants.MatchResult> lastFixtures = [];
}
