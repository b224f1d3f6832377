/*
 * Describes the next opponent: name, cosmetics, formation, player ids and recent results.
 */
namespace Zavo;

public sealed class NextOpponentData
{
    public string? name;

    /// <summary>Ids of what the club wears.</summary>
    public int badge, kit, banner;

    public int formationID;

    [JsonProperty("players")]
    public List<int> playerIDs = [];

    public List<ZavoConstants.MatchResult> lastFixtures = [];
}
