/*
 * Holds one club's leaderboard row, which LeaderBoardsdata looks up by UID.
 */
namespace Zavo;

public sealed class LeaderBoardEntry
{
    public long Score;
    public int NameplateID;
    public long UpdatedAt;
    public string? ClubName;
    public int KitID;
    public long CreatedAt;
    public int BadgeID, MinorSeasonNumber;
    public string? UID;
}
