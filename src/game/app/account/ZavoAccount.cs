/*
 * Gives the menus one object through which to read and change the user's account. Most properties
 * keep nothing themselves: each access goes through Download or User to the data that
 * CustomerDataController holds at that moment, and a set writes straight back to it. A few values,
 * such as lastResultData, SeasonPassLevel and newPlayersIDsList, live in this object instead and
 * do not change when the download is replaced. CustomerDataController.Instance and its
 * CustomerDataHolder must be in place before a forwarding property is touched, as nothing here
 * checks them for null.
 */
namespace Zavo;

/// <summary>
/// The user's account as the menus see it. Nearly all of it is a window on the downloaded data, so whoever writes here
/// or there is seen by everyone at once.
/// </summary>
public sealed partial class ZavoAccount
{
    /// <summary>The division before its last change, for the pages that show the change.</summary>
    [JsonIgnore]
    public UsersDivision? PreviousDivision { get; set; }

    /// <summary>The card that an advert boosts for the next match; -1 for none.</summary>
    public int playerBoostedForNextMatchID = -1;

    /// <summary>
    /// Held here and not in the download, as is postMatchData, so new customer data does not clear
    /// it. It is null until somebody sets it, and readers must allow for that.
    /// </summary>
    public ResultData? lastResultData { get; set; }
    public PostMatchData? postMatchData { get; set; }

    /// <summary>Reported when a season pass is bought.</summary>
    public int SeasonPassLevel { get; set; } = 1;

    /// <summary>Footballers who came during play and whose cards the user has not looked at yet.</summary>
    public List<int> newPlayersIDsList = [];

    /// <summary>
    /// Looked up anew at each access, so a replaced CustomerDataHolder is seen at once. Keeping the
    /// result in a field would leave the menus reading the old data.
    /// </summary>
    private static CustomerData Download => CustomerDataController.Instance.CustomerDataHolder;
    private static UserDataContainer User => Download.Userdata;
    /// <summary>
    /// The server's clock, not the device's, so that changing the time on a phone does not bring a
    /// timed thing nearer.
    /// </summary>
    private static DateTime Now => CustomerDataController.Instance.ServerTime;

    /// <summary>
    /// The setter only assigns. It does not check for a negative balance, so whoever spends must
    /// compare the price with the balance first.
    /// </summary>
    public long ZavoCash { get => User.Zavo_Cash; set => User.Zavo_Cash = value; }
    public long ZavoCredits { get => User.Credits; set => User.Credits = value; }
    public long Club_Value { get => User.Club_Value; set => User.Club_Value = value; }
    /// <summary>
    /// Stamina lies under Metadata and not under Userdata like the currencies, so replacing the
    /// user's container alone leaves it as it was.
    /// </summary>
    public int Stamina { get => Download.Metadata.Stamina; set => Download.Metadata.Stamina = value; }
    /// <summary>
    /// Passes on the collection that User yields without copying it here; assigning puts another
    /// collection in its place.
    /// </summary>
    public OrderedDictionary<string, int> Packs { get => User.Zavo_Packs; set => User.Zavo_Packs = value; }
    public long FreePackNextAvailable { get => User.FreePackNextAvailable; set => User.FreePackNextAvailable = value; }
    /// <summary>
    /// There is no setter: packs are added and removed through the dictionary, which cannot be
    /// swapped from here.
    /// </summary>
    public Dictionary<int, TimedPack> TimedPacks => User.TimedPacks;
    public TimedPackFullSlot ExtraSlotPack { get => User.ExtraSlotPack; set => User.ExtraSlotPack = value; }

    public Club Club { get => User.Zavo_Club; set => User.Zavo_Club = value; }
    /// <summary>
    /// Reads the facility's level, which is stored apart from the facility that Stadium returns.
    /// Setting one does not update the other here, so an upgrade has to see to both.
    /// </summary>
    public int ClubLevel { get => User.Zavo_Facility_Level; set => User.Zavo_Facility_Level = value; }
    public ClubStadium Stadium { get => User.Zavo_Facility; set => User.Zavo_Facility = value; }
    public List<int> Cosmetics_Badges { get => User.Cosmetics_Badges; set => User.Cosmetics_Badges = value; }
    public List<int> Cosmetics_Bundles { get => User.Cosmetics_Bundles; set => User.Cosmetics_Bundles = value; }
    public List<int> Cosmetics_Kits { get => User.Cosmetics_Kits; set => User.Cosmetics_Kits = value; }

    /// <summary>The banners are what the shop calls nameplates.</summary>
    public List<int> Cosmetics_Banners { get => User.Cosmetics_Banners; set => User.Cosmetics_Banners = value; }

    /// <summary>
    /// From here on the stored names run together what these names part with an underscore, so a
    /// search for one spelling misses the other.
    /// </summary>
    public List<int> Cosmetics_Stadium_Seats { get => User.Cosmetics_StadiumSeats; set => User.Cosmetics_StadiumSeats = value; }

    public List<int> Cosmetics_Stadium_Pitch
    {
        get => User.Cosmetics_StadiumPitchStyles;
        set => User.Cosmetics_StadiumPitchStyles = value;
    }

    public List<int> Cosmetics_Stadium_CornerFlags
    {
        get => User.Cosmetics_StadiumCornerFlags;
        set => User.Cosmetics_StadiumCornerFlags = value;
    }

    /// <summary>The owned cards by player id. Their order is that in which they came, and decides ties.</summary>
    public OrderedDictionary<int, Player> Players { get => User.Zavo_Players; set => User.Zavo_Players = value; }

    public cTactics Tactics { get => User.Zavo_Tactics; set => User.Zavo_Tactics = value; }

    /// <summary>The footballers whom the user has ever had of those worth collecting.</summary>
    public List<int> StickerBook { get => User.StickerBook ??= []; set => User.StickerBook = value; }

    public Training Training { get => User.Zavo_Training; set => User.Zavo_Training = value; }
    public int TrainingFacilityLevel { get => User.Zavo_TrainingFacilityLevel; set => User.Zavo_TrainingFacilityLevel = value; }

    /// <summary>
    /// The stored value is the time of the facility's upgrade, a number that does not count down by
    /// itself.
    /// </summary>
    public long TrainingFacilityTimer
    {
        get => User.Zavo_TrainingFacilityUpgradeTime;
        set => User.Zavo_TrainingFacilityUpgradeTime = value;
    }

    /// <summary>
    /// Counts purchases of training credits, not the credits; nothing here resets it.
    /// </summary>
    public int TrainingCreditBoughtTimes
    {
        get => User.Zavo_CreditBoughtTrainingAmount;
        set => User.Zavo_CreditBoughtTrainingAmount = value;
    }

    /// <summary>
    /// DivisionID rises towards the top, while DivisionNumberNormalised falls: with 10 divisions,
    /// id 9 becomes 1 and id 0 becomes 10.
    /// </summary>
    public UsersDivision Division { get => User.Zavo_Division; set => User.Zavo_Division = value; }

    /// <summary>By division id.</summary>
    public Dictionary<int, DivisionHistory> DivisionHistory
    {
        get => User.Zavo_DivisionTrackedData;
        set => User.Zavo_DivisionTrackedData = value;
    }

    public SeasonalData SeasonalData { get => User.SeasonalData; set => User.SeasonalData = value; }
    public PastFixture[] LastFixtures { get => User.Zavo_LastFixtures; set => User.Zavo_LastFixtures = value; }
    /// <summary>
    /// Kept beside the user's container and not in it, and null when no opponent is set.
    /// </summary>
    public NextOpponentData? nextOpponent { get => Download.NextOpponentData; set => Download.NextOpponentData = value; }
    public EndOfSeasonData endOfSeasonData { get => User.EndOfSeasonData; set => User.EndOfSeasonData = value; }
    public UsersBattlePass battlePassData { get => User.Zavo_BattlePass; set => User.Zavo_BattlePass = value; }
    public int RewardLadderIndex { get => User.RewardLadderIndex; set => User.RewardLadderIndex = value; }
    public DailyLogin DailyLogin { get => User.DailyLogin; set => User.DailyLogin = value; }

    /// <summary>
    /// The daily, seasonal and account objectives are three separate lists, so replacing one when
    /// its period ends leaves the others alone.
    /// </summary>
    public List<Challenge> DailyObjectives { get => User.ChallengesDaily; set => User.ChallengesDaily = value; }
    public List<Challenge> SeasonalObjectives { get => User.ChallengesSeasonal; set => User.ChallengesSeasonal = value; }
    public List<Challenge> AccountObjectives { get => User.ChallengesAccount; set => User.ChallengesAccount = value; }

    public List<string> CompletedExchangeChallenges
    {
        get => User.PlayerExchangeChallenges;
        set => User.PlayerExchangeChallenges = value;
    }

    /// <summary>
    /// Holds a list although its name is singular; inside this class the name also matches the type
    /// of the elements.
    /// </summary>
    public List<SpotlightPlayer> SpotlightPlayer { get => User.SpotlightPlayers; set => User.SpotlightPlayers = value; }
    public int SpotlightRefreshCount { get => User.SpotlightRefreshCount; set => User.SpotlightRefreshCount = value; }

    public long PlayerSpotlightRefreshTimer
    {
        get => User.PlayerSpotlightRefreshTimer;
        set => User.PlayerSpotlightRefreshTimer = value;
    }

    public string? GroupID { get => User.GroupID; set => User.GroupID = value; }
    public UserClanData UserClanData { get => User.UserClanData; set => User.UserClanData = value; }

    /// <summary>
    /// Null means that no stage is stored, which is different from the enum's or object's first
    /// value.
    /// </summary>
    public GameStage? GameStage { get => User.GameStage; set => User.GameStage = value; }
    public string? userLanguage { get => User.Language; set => User.Language = value; }
    public bool isBanned { get => User.Banned; set => User.Banned = value; }
    public bool AcceptTargetedAds { get => User.AcceptedTargetedAds; set => User.AcceptedTargetedAds = value; }

    /// <summary>
    /// This and the next two values sit on the download itself and not in Userdata. Setting them
    /// only records the wish; the request is not sent from here.
    /// </summary>
    public bool HasUserRequestedDeletion
    {
        get => Download.AccountDeletionRequested;
        set => Download.AccountDeletionRequested = value;
    }

    public bool HasUserRequestedData { get => Download.GDPRDataRequested; set => Download.GDPRDataRequested = value; }
    public long UserTrackingConsentRemovedDate { get => Download.GDPRejectedDate; set => Download.GDPRejectedDate = value; }

    /// <summary>As people count: 1 is the top division.</summary>
    public int DivisionNumberNormalised => ZavoMetaData.MetaData.DivisionData.Divisions.Count - Division.DivisionID;

    /// <summary>
    /// Turns the stored number into a DateTime and compares it with the server's clock. The exact
    /// moment already counts as reached. Comparing DateTimes ignores their time zone kind, so
    /// ToTime and ServerTime must use the same one.
    /// </summary>
    private static bool IsReached(long time) => Now >= CustomerDataController.ToTime(time);
}
