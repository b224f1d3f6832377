namespace Zavo;

/// <summary>The fixed numbers and keys of the game around the match.</summary>
public static partial class ZavoConstants
{
    public const int WinCashRewards = 2500;
    public const int DrawCashRewards = 1000;
    public const int LossCashRewards = 500;
    public const int TrainingCardCreditBaseCost = 2500;
    public const int TrainingFacilityUpgradeBaseCashCost = 5000;
    public const int StadiumFacilityUpgradeBaseCreditsCost = 250;
    public const int BaseCompleteTrainingUpgradeCreditCost = 250;
    public const int ClubUpgradeOnboardingCostCash = 10000;
    public const int ClubUpgradeOnboardingCostCredits = 40;
    public const int ClanCreationCost = 200;
    public const int CreditcostPerClubValuePoint = 20;
    public const int CreditCostModifier = 5;

    public const int ElitePlayerCardMinimunType = 4;
    public const int MaxNumberOfPlayerCards = 400;

    /// <summary>Shown on the landing page to users without a gold card.</summary>
    public const int ShowcasePlayerID = 1170, DefaultShowcasePlayerID = ShowcasePlayerID;

    public const int MaxNumberOfTrainingCards = 400;
    public const int CardsPerPage = 24;
    public const int ExchangePlayersNumber = 6;
    public const int MinNumberOfPlayersInLineup = 16;
    public const int MinRequiredPlayersInSquad = 16;

    public const int SquadCapMaxCap = 275;
    public const int SquadCapSoftCap = 265;
    public const int SquadCapWarning2 = 255;
    public const int SquadCapWarning1 = 245;
    public const int SquadCapUndercap = 235;

    /// <summary>The accepted limits of facility requests; the menus stop at <see cref="MaxClubLevel"/>.</summary>
    public const int MaxFacilityLevel = 20;
    public const int MaxTrainingFacilityLevel = 10;
    public const int MaxClubLevel = 10;

    public const int MinimumCharacterLimit = 3;
    public const int MaximumCharacterLimit = 18;
    public const string StadiumName = "Stadium Name";
    public const string ClubName = "Club Name";
    public const string CLanName = "Clan Name";

    public const int SpotlightRefreshCost_try0 = 0;
    public const int SpotlightRefreshCost_try1 = 50;
    public const int SpotlightRefreshCost_try2 = 100;
    public const int SpotlightRefreshCost_try3 = 150;
    public const int SpotlightRefreshCost_try4 = 200;
    public const int SpotlightRefreshCost_try5 = 250;

    public const int MaxSeasonPassLevel = 50;
    public const long MaxOverflowXP = 2050000;
    public const long MaxBattlePassXP = 2000000;
    public const int MaxOverflowXPAdded = 50000;
    public const int DailyLoginRewardDays = 7;
    public const int NumberOfDivisions = 10;
    public const int MajorSeasonStartYear = 2023;

    public const int SeasonLeaderBoardFirstTierRange = 1;
    public const int SeasonLeaderBoardSecondTierRange = 2;
    public const int SeasonLeaderBoardThirdTierRange = 3;
    public const int SeasonLeaderBoardFourthTierRange = 10;
    public const int SeasonLeaderBoardFifthTierRange = 50;
    public const int SeasonLeaderBoardSixthTierRange = 100;
    public const int UnrankedTier = 1;
    public const int minNumberOfGamesForClanAccess = 10;

    public const int TeamRatingBronzeLow = 60;
    public const int TeamRatingBronzeHigh = 70;
    public const int TeamRatingSilverLow = 71;
    public const int TeamRatingSilverHigh = 80;
    public const int TeamRatingGoldLow = 81;
    public const int TeamRatingGoldHigh = 100;

    public const long TenMinsInMiliseconds = 600000;
    public const long FifteenMinsInMiliseconds = 900000;
    public const long ThirtyMinsInMiliseconds = 1800000;

    public const long SpecialAbilityTrainingCost = 2500;
    public const long SpecialAbilityTrainingTime = 1800000;

    public const int MaxMatchPacks = 4;
    public const string PackTypeCustom = "Custom";
    public const int MaxBronzePackCreditsCost = 20;
    public const int MaxSilverPackCreditsCost = 40;
    public const int MaxGoldPackCreditsCost = 120;
    public const int MaxDiamondPackCreditsCost = 240;
    public const string packTypeIdentifierDailyLogin = "#DailyLogin#";
    public const string packTypeIdentifierRewardLadder = "#RewardLadder#";
    public const string packTypeIdentifierSeasonPass = "#SeasonPass#";
    public const string packTypeIdentifierDivision = "#Division#";
    public const string packTypeIdentifierShop = "#Shop#";

    public const string FreePassColour = "00AAB2";
    public const string PremiumPassColour = "FFB800";
    public const string BronzeBackgroundColour = "9B6B49";
    public const string SilverBackgroundColour = "C4C4C4";
    public const string GoldBackgroundColour = "E0C823";
    public const string DiamondBackgroundColour = "1E5ACA";

    public const int InterstitialConfigTirggerDefault = 1;
    public const int InterstitialConfigFrequency = 2;
    public const bool ProductPromoConfigShowOnLaunch = true;
    public const int ProductPromoConfigFrequency = 2;
    public const string AndroidPreRegIAP = "qev_preregreward";

    public const string PREFS_ONE_SIGNAL_PERMISSION = "One_Signal_Permission";
    public const string PREFS_APPLE_USER_ID = "prefappleid";
    public const string HAS_ACCEPTED_TARGETTED_ADS = "AcceptedTargetedAds";
    public const string PlayerPrefsRateApp = "Qev-RateApp";
    public const string PlayerPrefsGameEnjoyment = "Qev-GameEnjoyment";
    public const string PlayerPrefsNewChallengeExchange = "Qev-New-Challenge-Exchange";
    public const string PlayerPrefsHaptics = "Haptic";

    public const string GameNameShort = "Qev";
    public const string PremiumPackName = "premium_datapack";
    public const string DefaultPackName = "default_datapack";
    public const string StaticDataPackName = "StaticData";

    public static readonly int DataPackFetchLimit = 20;
    public static readonly int PremiumDataPackID = 12005;
    public static readonly int DataPackNameSearchMinLength = 4;
    public static readonly int DefaultPackID = 11;

    /// <summary>Ordinary log lines are written only while this is set.</summary>
    public static bool isLoggingEnabled { get; set; }

    /// <summary>Where player photos lie, when a service for them is set; a photo's file name follows.</summary>
    public static string WikiURLPlayerImage => Settings.GetText("playerImageAddress");

    public static string DataPackUserId => "Qev-" + CustomerDataController.Instance.GetCurUserID();

    public static Colour GetPlayerColour(int index) => Colour.Hex(cardColours[Math.Clamp(index, 0, cardColours.Count - 1)]);

    public static string GetPackTypeNameForTranslation(string packID)
    {
        string id = packID.ToLowerInvariant();
        string? tier = new[] { "bronze", "silver", "gold", "diamond" }.FirstOrDefault(id.Contains);
        return tier == null ? "" : $"zavo-{tier}-pack-name";
    }

    /// <summary>Per cent by which a club level multiplies the cash of a match.</summary>
    public static int GetMatchCashMultipier(int clubLevel) => clubLevel switch
    {
        >= 3 and <= 19 => 100 + (clubLevel - 1) / 2 * 10,
        20 => 200,
        _ => 100,
    };
}
