namespace Zavo;

/// <summary>The clubs of the two highest German divisions have these numbers in football data.</summary>
public static class ClubIDData
{
    public static bool IsGermanClub(int clubID) => clubID is >= 29 and <= 46 or 48 or >= 50 and <= 53 or >= 814 and <= 826;
}
