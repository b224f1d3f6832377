/*
 * Describes a season-end pack by its cash, club value, cards per type and player picks.
 */
namespace Zavo;

public sealed class EndOfSeasonRewardPacks
{
    public string? PK;
    public long CashAmount, ClubValue;
    public DateTime createdAt;
    public List<PackContentData> PackContent = [];
    public string? PackName;
    public List<PlayerPicksData> playerPicks = [];
    public DateTime updatedAt;
    public string? SK, Description;
}
