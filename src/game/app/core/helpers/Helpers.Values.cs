namespace Zavo;

public static partial class Helpers
{
    public static int GetPlayerClubValuePerRatingPointCost(CardConstants.PlayerCardType cardType) => throw new NotImplementedException();

    public static int CalculateClubValueForPlayers(Player player) => throw new NotImplementedException();

    public static long CalculateDraftPointsEstimate() => throw new NotImplementedException();

    public static int GetCostValueForFastTrackType(ZavoConstants.FastTrackType type) => throw new NotImplementedException();

    /// <summary>Each half hour that has begun is paid in full.</summary>
    public static int CalculateHourlyCreditCost(double totalHours, ZavoConstants.FastTrackType type) =>
        GetCostValueForFastTrackType(type) * (int)Math.Ceiling(2 * totalHours);

    public static int GetNormalisedDivisionNumber(int divisionNumber) => throw new NotImplementedException();

    public static int GetNonUserTeamRating(TeamData team) => throw new NotImplementedException();

    public static string? GetAndroidArchitecture() => null;

    public static bool HasInternetConnection() => ZavoController.Instance.InternetHandler.pingSentResult;

    public static bool IsTutorialScreen() => false;
}
