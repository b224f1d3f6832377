namespace ME;

/// <summary>How the match drives the stadium. The host's loader fills the slots.</summary>
public static class MatchStadiumDelegates
{
    public delegate int IntFromTeam(TeamID team);

    public static Action? LoadCrowdMaterials;

    /// <summary>Capacity and attendance.</summary>
    public static Action<int, int>? SetCrowdCapacity;
    public static Action<bool>? ToggleCrowd;

    /// <summary>The two clubs, and whether there is a crowd.</summary>
    public static Action<int, int, bool>? GenerateStadium;
    public static Action<MatchdayStadiumPiece[], int, Colour, Colour, Colour, Colour, bool, bool>? GenerateStadiumInMatch;
    public static Action<Colour, bool>? SetSubBenchAppearance;

    /// <summary>Whether to show it, and whether this is a quick match.</summary>
    public static Action<bool, bool>? ShowCameraStandRoof;
    public static Action<float>? SetCrowdSpeed;

    /// <summary>0 disappointed, 1 sitting, 2 standing, 3 cheering.</summary>
    public static IntFromTeam? GetTeamAction;
    public static Action? DisableAllStadiumSections;
    public static Action<TeamID>? SetCrowdSitting, SetCrowdStanding, SetCrowdDisappointed, SetCrowdCheering;

    public static void Reset()
    {
        (LoadCrowdMaterials, SetCrowdCapacity, ToggleCrowd, GenerateStadium) = (null, null, null, null);
        (GenerateStadiumInMatch, SetSubBenchAppearance, ShowCameraStandRoof) = (null, null, null);
        (SetCrowdSpeed, GetTeamAction, DisableAllStadiumSections) = (null, null, null);
        SetCrowdSitting = SetCrowdStanding = SetCrowdDisappointed = SetCrowdCheering = null;
    }
}
