namespace Zavo;

public sealed class Club
{
    public string Name { get; set; } = "";
    public string Nationality { get; set; } = "ENG";
    public int PreferredFormation { get; set; }
    public string PrimaryColour { get; set; } = "FF0000";
    public string SecondaryColour { get; set; } = "FFFFFF";
    public int BadgeID { get; set; } = 1;
    public Kit Kit { get; set; } = new();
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

    public Club() { }

    public Club(string name, string nationality, int formation, string primaryColour, string secondaryColour)
    {
        Name = name;
        Nationality = nationality;
        PreferredFormation = formation;
        PrimaryColour = primaryColour;
        SecondaryColour = secondaryColour;
    }

    /// <summary>The name of the user's club, whichever club is asked.</summary>
    public string GetName(bool appendClubID) => ZavoController.Zavoaccount.Club.Name;

    public int GetNumberOfMatchesPlayed() => TotalWins + TotalDraws + TotalLosses;
}
