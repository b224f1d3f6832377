namespace Zavo;

public sealed class GroupMember
{
    public string UID = "", ClubName = "";
    public int BadgeID, NameplateID, KitID;

    /// <summary>By season.</summary>
    public Dictionary<int, DivisionHistory> DivisionHistory = [];

    public SeasonalData SeasonalData = new();
    public int DivisionID, GoalsScored;
    public TopScorer TopScorer = new();
    public int TotalPoints;
    public bool IsAdmin;
}
