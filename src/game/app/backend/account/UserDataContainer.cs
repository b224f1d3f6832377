/*
 * Mirrors the user's state as the JSON carries it. Where no JsonProperty gives another name, the
 * property's name is also the JSON name, so renaming such a property changes the format. There is
 * no logic here: the initial values stand for what the JSON lacks, and whoever holds the object
 * may change any part of it.
 */
namespace Zavo;

/// <summary>All that belongs to the user: money, club, cards, progress.</summary>
public sealed class UserDataContainer
{
    public long SeasonNumber { get; set; }
    public GameStage? GameStage { get; set; }
    public string? Language { get; set; }
    public long FreePackNextAvailable { get; set; }
    public long GDPRAcceptedDate { get; set; }

    /// <summary>
    /// The JSON name ends in Data, the property in Date. Without the attribute the value would not
    /// be found under the name that the JSON uses.
    /// </summary>
    [JsonProperty("GDPRRejectedData")]
    public long GDPRRejectedDate { get; set; }

    /// <summary>
    /// One list of numbers for each kind of cosmetic. They start empty, not null, so they can be
    /// searched even when the JSON leaves them out.
    /// </summary>
    public List<int> Cosmetics_Bundles { get; set; } = [];
    public List<int> Cosmetics_Badges { get; set; } = [];
    public List<int> Cosmetics_Banners { get; set; } = [];
    public List<int> Cosmetics_Kits { get; set; } = [];
    public List<int> Cosmetics_StadiumCornerFlags { get; set; } = [];
    public List<int> Cosmetics_StadiumPitchStyles { get; set; } = [];
    public List<int> Cosmetics_StadiumSeats { get; set; } = [];

    public long Club_Value { get; set; }
    public long Zavo_Cash { get; set; } = 500;
    public Club Zavo_Club { get; set; } = new();
    public SeasonalData SeasonalData { get; set; } = new();
    public int Zavo_TrainingFacilityLevel { get; set; }
    public long Zavo_TrainingFacilityUpgradeTime { get; set; }

    /// <summary>
    /// Travels as FacilityLevel and is separate from Zavo_Facility, which holds the stadium itself.
    /// It starts at 1, the training facility's level at 0.
    /// </summary>
    [JsonProperty("FacilityLevel")]
    public int Zavo_Facility_Level { get; set; } = 1;

    public ClubStadium Zavo_Facility { get; set; } = new();
    public Training Zavo_Training { get; set; } = new();
    public int Zavo_CreditBoughtTrainingAmount { get; set; } = 1;
    public cTactics Zavo_Tactics { get; set; } = new(cleanCopy: true);
    /// <summary>
    /// Keeps the players in the order in which they were added, which a plain Dictionary does not
    /// promise.
    /// </summary>
    public OrderedDictionary<int, Player> Zavo_Players { get; set; } = [];
    public UsersDivision Zavo_Division { get; set; } = new();
    public OrderedDictionary<string, int> Zavo_Packs { get; set; } = [];
    public Dictionary<int, TimedPack> TimedPacks { get; set; } = [];
    public Dictionary<int, DivisionHistory> Zavo_DivisionTrackedData { get; set; } = [];
    /// <summary>
    /// An array, so a new set of fixtures replaces the old one whole. Under Json.NET's default
    /// settings, populating the same object twice would instead add to the lists here and double
    /// their entries.
    /// </summary>
    public PastFixture[] Zavo_LastFixtures { get; set; } = [];
    public UsersBattlePass Zavo_BattlePass { get; set; } = new();

    [JsonProperty("FullSlotPack")]
    public TimedPackFullSlot ExtraSlotPack { get; set; } = new();

    [JsonProperty("Zavo_Clan")]
    public UserClanData UserClanData { get; set; } = new();

    [JsonProperty("Spotlight_RefreshTimer")]
    public long PlayerSpotlightRefreshTimer { get; set; }

    [JsonProperty("Spotlight_RefreshCount")]
    public int SpotlightRefreshCount { get; set; }

    /// <summary>
    /// The bare name Spotlight is the list of players; its timer and count have the same prefix
    /// with a suffix.
    /// </summary>
    [JsonProperty("Spotlight")]
    public List<SpotlightPlayer> SpotlightPlayers { get; set; } = [];

    public bool Banned { get; set; }

    [JsonProperty("End_of_Season")]
    public EndOfSeasonData EndOfSeasonData { get; set; } = new();

    public List<string> PlayerExchangeChallenges { get; set; } = [];

    /// <summary>
    /// The three lists are Challenges in code but Objectives in the JSON.
    /// </summary>
    [JsonProperty("ObjectivesDaily")]
    public List<Challenge> ChallengesDaily { get; set; } = [];

    [JsonProperty("ObjectivesSeasonal")]
    public List<Challenge> ChallengesSeasonal { get; set; } = [];

    [JsonProperty("ObjectivesAccount")]
    public List<Challenge> ChallengesAccount { get; set; } = [];

    public DailyLogin DailyLogin { get; set; } = new();

    [JsonProperty("TargetedAds")]
    public bool AcceptedTargetedAds { get; set; }

    public long Credits { get; set; } = 100;
    public bool PreOrdered { get; set; }
    public bool PreOrderRewardClaimed { get; set; }

    /// <summary>
    /// A field, not a property; Json.NET handles public fields as well. Null means that there are
    /// no earlier results to show.
    /// </summary>
    [JsonProperty("PreviousLeaderboardResults")]
    public PreviousLeaderboardResults? PreviousLeaderBoardResults;

    public string? GroupID { get; set; }
    /// <summary>
    /// Null until a value arrives, unlike the lists above, so test it before use.
    /// </summary>
    public List<int>? StickerBook { get; set; }
    public int RewardLadderIndex { get; set; }
}
