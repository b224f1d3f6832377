/*
 * Fills the shared tables from the JSON files that come with the game, and empties them again.
 * PopulateStaticData runs the readers in turn and sets DataLoaded last, which turns later calls
 * into no-ops until Reset clears the flag. The file readers go through ReadFile and Parse, which
 * throw rather than hand on a null. The banned words load apart from the rest: nobody awaits them,
 * a failure is only logged, and the BannedWords getter starts the next try.
 */
namespace Zavo;

public static partial class StaticData
{
    private static Task? bannedWordsLoading;
    private static List<string> bannedWords = [];

    /// <summary>
    /// Words that names may not contain. Should their file have failed to load, asking for them tries again.
    /// </summary>
    public static List<string> BannedWords
    {
        get
        {
            // True when no load was started or the last one has ended, so calls during a running
            // load don't start a second. The caller may still get the empty list, because the load
            // replaces the field later and doesn't fill the list already handed out.
            if (bannedWords.Count == 0 && bannedWordsLoading is not { IsCompleted: false })
                PopulateBannedWords();
            return bannedWords;
        }
        set => bannedWords = value;
    }

    /// <summary>Reads the files that come with the game, once. A failed one leaves the rest for the next call.</summary>
    public static async Task PopulateStaticData()
    {
        if (DataLoaded)
            return;
        GetCountryData();
        GetTrainingDrillsData();
        await GetFacilitiesUpgradesData();
        await GetTrainingFeatureUnlockData();
        await GetExchangeFeatureUnlockData();
        PopulateBannedWords();
        // Set only after the awaited readers succeed: if one throws, the flag stays false and the
        // next call reads them all again.
        DataLoaded = true;
    }

    /// <summary>Nothing of it is known, as before the first start.</summary>
    internal static void Reset()
    {
        (EndOfSeasonPacksMeta, MetaDataPackData, ShopMetaData) = (null, null, null);
        (MetaDataCosmeticKitData, MetaDataCosmeticNameplateData) = ([], []);
        (MetaDataCosmeticBadgeData, MetaDataCosmeticBundlesData) = ([], []);
        (BattlePassData, OverflowBattlePassData, RewardLadderData, PlayerExchangeChallengeData) = (null, null, null, null);
        (DailyLoginRewardsList, LeaderBoardRewards, AbilitiesData) = ([], [], new AbilitiesData());
        (OpenGroupCodes, DevUIDS, MinorSeasonValueType) = ([], [], 0);

        (TrainingFeatureUnlocks, ExchangeFeatureUnlocks) = (null, null);
        (Countries, FacilitiesUpgradeData, AvailableChallenges, SpecialAbilities) = ([], [], [], []);
        (bannedWords, bannedWordsLoading, DataLoaded) = ([], null, false);

        // New dictionaries are assigned instead of clearing the old ones, so whoever still holds
        // an old one keeps its entries.
        PlayerDataDict = [];
        (PlayerDataPackData, DefaultPlayerDataPackData, PlayerDataPackDataActionImage, DataPackIDUsed) = ([], [], [], -1);
    }

    public static void GetTrainingDrillsData() => SpecialAbilities =
    [
        new() { AbilityID = 3, Duration = 15, MaxDuration = 30 },
        new() { AbilityID = 4, Duration = 10, MaxDuration = 25 },
        new() { AbilityID = 5, Duration = 20, MaxDuration = 40 },
        new() { AbilityID = 6, Duration = 0, MaxDuration = 15 },
        new() { AbilityID = 7, Duration = 8, MaxDuration = 18 },
    ];

    public static async Task GetFacilitiesUpgradesData() =>
        FacilitiesUpgradeData = await ReadFile<List<FacilitiesDataJSONobj>>("TrainingFacilityLevelsJSON");

    public static async Task GetTrainingFeatureUnlockData() =>
        TrainingFeatureUnlocks = await ReadFile<Dictionary<int, TrainingFeatureUnlock>>("TrainingFeatureUnlockJson");

    public static async Task GetExchangeFeatureUnlockData() =>
        ExchangeFeatureUnlocks = await ReadFile<Dictionary<int, ExchangeFeatureUnlock>>("ExchangeFeatureUnlockJSON");

    public static async Task GetObjectivesData() => AvailableChallenges = await ReadFile<List<Challenge>>("Objectives");

    /// <summary>Starts the load and returns at once.</summary>
    public static void PopulateBannedWords() => bannedWordsLoading = LoadBannedWords();

    /// <summary>
    /// Catches its own exceptions because its task is never awaited. After a failure the list is
    /// still empty and the task complete, which is just what lets the getter try again.
    /// </summary>
    private static async Task LoadBannedWords()
    {
        try
        {
            bannedWords = await ReadFile<List<string>>("ProfanitiesJSON");
        }
        catch (Exception exception)
        {
            Debug.LogException(exception, "names can't be checked for banned words until the list loads");
        }
    }

    private static async Task<T> ReadFile<T>(string name) => Parse<T>(name, await Resources.LoadAsync<string>(name));

    private static T Parse<T>(string name, string? text)
    {
        if (text == null)
            throw new InvalidDataException($"The game's file \"{name}\" is missing.");
        // Empty text or a JSON "null" deserializes to null and ends in this exception; malformed
        // JSON throws from the converter itself.
        return JsonConvert.DeserializeObject<T>(text, new RewardsConverter())
            ?? throw new InvalidDataException($"The game's file \"{name}\" is empty.");
    }
}
