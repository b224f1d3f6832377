namespace Zavo;

/// <summary>
/// What is the same for every user: footballers, countries, packs, cosmetics, reward tables. Filled from files that come
/// with the game and from the server's replies.
/// </summary>
public static partial class StaticData
{
    // From the server's replies.
    public static List<EndOfSeasonRewardPacks>? EndOfSeasonPacksMeta { get; set; }
    public static PackContainer? MetaDataPackData { get; set; }
    public static List<CosmeticKitData> MetaDataCosmeticKitData { get; set; } = [];
    public static List<CosmeticGenericData> MetaDataCosmeticNameplateData { get; set; } = [];
    public static List<CosmeticGenericData> MetaDataCosmeticBadgeData { get; set; } = [];
    public static List<CosmeticBundleData> MetaDataCosmeticBundlesData { get; set; } = [];
    public static ShopMetaData? ShopMetaData { get; set; }

    /// <summary>The levels of the season pass, by level.</summary>
    public static List<BattlePassLevel>? BattlePassData;
    public static List<BattlePassLevel>? OverflowBattlePassData;
    public static List<RewardLadderRewards>? RewardLadderData;

    /// <summary>The next to end comes first.</summary>
    public static List<PlayerExchangeData>? PlayerExchangeChallengeData;

    /// <summary>One a day; a day whose reward the game does not know is null.</summary>
    public static List<RewardItem?> DailyLoginRewardsList = [];
    public static List<List<RewardItem>> LeaderBoardRewards = [];
    public static AbilitiesData AbilitiesData = new();
    public static List<string> OpenGroupCodes = [];
    public static List<string> DevUIDS = [];
    public static int MinorSeasonValueType;

    // From files that come with the game.
    public static Dictionary<int, TrainingFeatureUnlock>? TrainingFeatureUnlocks;
    public static Dictionary<int, ExchangeFeatureUnlock>? ExchangeFeatureUnlocks;
    public static OrderedDictionary<int, CountryData> Countries = [];
    public static List<FacilitiesDataJSONobj> FacilitiesUpgradeData = [];
    public static List<Challenge> AvailableChallenges = [];
    public static List<TrainedAbility> SpecialAbilities = [];

    /// <summary>Every footballer whom the game has heard of. Readers share the records.</summary>
    public static OrderedDictionary<int, PlayerData> PlayerDataDict = [];

    // Names and photos that users gave the footballers, by the id of the player database.
    public static Dictionary<int, DataPackPlayerdata> PlayerDataPackData = [];
    public static Dictionary<int, DataPackPlayerdata> DefaultPlayerDataPackData = [];
    public static Dictionary<int, string> PlayerDataPackDataActionImage = [];
    public static int DataPackIDUsed = -1;

    public static bool DataLoaded;

    public static double PackStaminaRate = 4 / 3.0;
    public static int MaxPackStamina = 15000;
    public static int BronzePackStaminaNeeded = 1000;
    public static int SilverPackStaminaNeeded = 5000;
    public static int GoldPackStaminaNeeded = 15000;
    public static readonly Dictionary<string, int> StaminaMap = new() { ["Bronze"] = 1000, ["Silver"] = 5000, ["Gold"] = 15000 };
}
