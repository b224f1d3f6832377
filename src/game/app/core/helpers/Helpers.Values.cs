using static Zavo.CardConstants;

namespace Zavo;

public static partial class Helpers
{
    public static int GetPlayerClubValuePerRatingPointCost(PlayerCardType cardType)
    {
        CardCashValues values = ZavoMetaData.MetaData.CardCashValues;
        return cardType switch
        {
            PlayerCardType.Silver => values.Silver,
            PlayerCardType.Green => values.Green,
            PlayerCardType.Blue => values.Blue,
            PlayerCardType.Purple => values.Purple,
            _ => values.Gold,
        };
    }

    public static int CalculateClubValueForPlayers(Player player) =>
        GetPlayerClubValuePerRatingPointCost((PlayerCardType)player.PlayerData.CardType);

    public static long CalculateDraftPointsEstimate()
    {
        ZavoAccount account = ZavoController.Zavoaccount;
        return account.Players.Values.Sum(static player => (long)CalculateClubValueForPlayers(player))
            + 100L * account.Division.DivisionID + 100;
    }

    public static int GetCostValueForFastTrackType(ZavoConstants.FastTrackType type)
    {
        MetaDataContainer prices = ZavoMetaData.MetaData;
        return type switch
        {
            ZavoConstants.FastTrackType.packCostper30min => prices.PackOpenEarlyCostPer30Mins,
            ZavoConstants.FastTrackType.facilityCostPer30min => prices.FacilityCompleteCostPer30Mins,
            ZavoConstants.FastTrackType.trainingCostPer30min => prices.TrainingDrillCostPer30Mins,
            _ => 1,
        };
    }

    /// <summary>Each half hour that has begun is paid in full.</summary>
    public static int CalculateHourlyCreditCost(double totalHours, ZavoConstants.FastTrackType type) =>
        GetCostValueForFastTrackType(type) * (int)Math.Ceiling(2 * totalHours);

    /// <summary>Division 0 is the lowest and is shown as the last.</summary>
    public static int GetNormalisedDivisionNumber(int divisionNumber) =>
        ZavoMetaData.MetaData.DivisionData.Divisions.Count - divisionNumber;

    /// <summary>The mean of an opponent's first eleven, rounded up. Whom the game doesn't know adds nothing.</summary>
    public static int GetNonUserTeamRating(TeamData team)
    {
        int sum = (team.Tactics?.Lineup ?? []).Take(TacticsConstants.OnThePitch).Sum(static card =>
            card != null && StaticData.PlayerDataDict.TryGetValue(card.PlayerID, out PlayerData? player)
                ? player.AdjustedRating
                : 0);
        return (int)Math.Ceiling(sum / (double)TacticsConstants.OnThePitch);
    }

    /// <summary>On the controller, so that it goes on while the card is turned away.</summary>
    public static void StartPlayerCardFillProgress(CardProgressBar progressBar) =>
        ZavoController.Instance.StartRoutine(progressBar.FillProgressBar());

    /// <summary>A phone's processor; this machine is none.</summary>
    public static string? GetAndroidArchitecture() => null;

    /// <summary>While a new user is led through the pages.</summary>
    public static bool IsTutorialScreen() => TutorialController.Instance?.activeTutorialScreenID
        is >= UIConstants.Screen.OnboardingLanding and <= UIConstants.Screen.OnboardingShop;

    public static bool HasInternetConnection() => ZavoController.Instance.InternetHandler.pingSentResult;
}
