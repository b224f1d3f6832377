namespace Server;

public sealed class ClubRecord
{
    public string Name { get; set; } = "";
    public string Nationality { get; set; } = "ENG";
    public int PreferredFormation { get; set; }
    public string PrimaryColour { get; set; } = "FF0000";
    public string SecondaryColour { get; set; } = "FFFFFF";
    public int BadgeID { get; set; } = 1;
    public WornKit Kit { get; set; } = new();
    public int BannerID { get; set; } = 1;
    public int SeatsCosmeticID { get; set; } = 1;
    public int CornerFlagCosmeticID { get; set; } = 1;
    public int PitchCosmeticID { get; set; } = 1;
    public int PitchLinesCosmeticID { get; set; } = 1;
    public int NetCosmeticID { get; set; } = 1;
    public int FireWorksCosmeticIDs { get; set; } = 1;
    public int TotalWins { get; set; }
    public int TotalDraws { get; set; }
    public int TotalLosses { get; set; }
    public int TotalGoals { get; set; }
    public int TotalGoalsConceded { get; set; }
}
