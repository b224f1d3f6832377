using Newtonsoft.Json;
using Newtonsoft.Json.Linq;

namespace Server;

/// <summary>All that a player has. The client downloads it as it is written here.</summary>
public sealed class Account
{
    public const int EmptySlot = -1;

    private const int PointsForTopTitle = 100;

    [JsonProperty("Zavo_Cash")] public long Cash { get; set; }
    public long Credits { get; set; }
    [JsonProperty("Club_Value")] public long ClubValue { get; set; }

    [JsonProperty("Zavo_Club")] public ClubRecord Club { get; set; } = new();
    [JsonProperty("FacilityLevel")] public int ClubLevel { get; set; } = 1;
    [JsonProperty("Zavo_Facility")] public Stadium Stadium { get; set; } = new();
    [JsonProperty("Cosmetics_StadiumSeats")] public List<int> Seats { get; set; } = [1];
    [JsonProperty("Cosmetics_StadiumCornerFlags")] public List<int> CornerFlags { get; set; } = [1];
    [JsonProperty("Cosmetics_StadiumPitchStyles")] public List<int> PitchStyles { get; set; } = [1];
    [JsonProperty("Zavo_Training")] public TrainingGround Training { get; set; } = new();
    [JsonProperty("Zavo_TrainingFacilityLevel")] public int TrainingFacilityLevel { get; set; } = 1;

    /// <summary>In the order in which the cards came, which decides ties.</summary>
    [JsonProperty("Zavo_Players")] public OrderedDictionary<int, Card> Cards { get; set; } = [];
    [JsonProperty("Zavo_Tactics")] public JObject Tactics { get; set; } = [];

    [JsonProperty("Zavo_Division")] public DivisionRecord Division { get; set; } = new();
    [JsonProperty("Zavo_DivisionTrackedData")] public SortedDictionary<int, DivisionHistory> DivisionHistory { get; set; } = [];
    [JsonProperty("Zavo_LastFixtures")] public List<PastFixture> LastFixtures { get; set; } = [];
    [JsonProperty("SeasonalData")] public SeasonResults Season { get; set; } = new();
    public int SeasonNumber { get; set; }

    [JsonProperty("Zavo_Packs")] public Dictionary<string, int> Packs { get; set; } = [];
    public long FreePackNextAvailable { get; set; }
    [JsonProperty("Zavo_BattlePass")] public SeasonPassRecord SeasonPass { get; set; } = new();
    public DailyLogin DailyLogin { get; set; } = new();
    public int RewardLadderIndex { get; set; } = -1;

    public List<Objective> ObjectivesDaily { get; set; } = [];
    public List<Objective> ObjectivesSeasonal { get; set; } = [];
    public List<Objective> ObjectivesAccount { get; set; } = [];

    public List<Offer> Spotlight { get; set; } = [];
    [JsonProperty("Spotlight_RefreshTimer")] public long SpotlightRefreshTimer { get; set; }
    [JsonProperty("Spotlight_RefreshCount")] public int SpotlightRefreshCount { get; set; }

    [JsonProperty("Cosmetics_Kits")] public List<int> Kits { get; set; } = [];
    [JsonProperty("Cosmetics_Badges")] public List<int> Badges { get; set; } = [];
    [JsonProperty("Cosmetics_Banners")] public List<int> Nameplates { get; set; } = [];
    [JsonProperty("Cosmetics_Bundles")] public List<int> Bundles { get; set; } = [];

    [JsonProperty("End_of_Season")] public EndOfSeason? EndOfSeason { get; set; }
    [JsonProperty("PlayerExchangeChallenges")] public List<string> CompletedChallenges { get; set; } = [];
    [JsonProperty("PreviousLeaderboardResults")] public LeaderboardResult? LeaderboardResult { get; set; }
    public List<int> StickerBook { get; set; } = [];
    public string GroupID { get; set; } = "";

    public GameStage GameStage { get; set; } = new();
    public string Language { get; set; } = "en_EN";
    public bool PreOrderRewardClaimed { get; set; }
    public bool TargetedAds { get; set; }
    public long GDPRAcceptedDate { get; set; }
    [JsonProperty("GDPRRejectedData")] public long GDPRRejectedDate { get; set; }

    /// <summary>Once a club has been in every division, each title of the top one counts too.</summary>
    [JsonIgnore]
    public int LeaderboardScore => Season.Matches == 0 ? 0 : Season.Points
        + (DivisionHistory.Count > Server.Division.Top ? PointsForTopTitle * DivisionHistory[Server.Division.Top].Champions : 0);

    [JsonIgnore]
    public int[] LineUp
    {
        get => Tactics["lineUp"]!.ToObject<int[]>()!;
        set => Tactics["lineUp"] = new JArray(value.Cast<object>().ToArray());
    }

    [JsonIgnore] public int Formation => (int?)Tactics["inst"]?["formationid"] ?? 0;

    /// <summary>Both balances, as replies carry them.</summary>
    [JsonIgnore] public object Money => new { Credits, Cash };

    public List<int> StadiumGoods(string kind) => kind switch
    {
        "Stadium_Seat" => Seats,
        "Stadium_CornerFlag" => CornerFlags,
        _ => PitchStyles,
    };

    public void SpendCash(long amount)
    {
        if (Cash < amount)
            throw new Refusal("Not enough cash.");
        Cash -= amount;
    }

    public void SpendCredits(long amount)
    {
        if (Credits < amount)
            throw new Refusal("Not enough credits.");
        Credits -= amount;
    }

    public List<Objective> Objectives(ObjectiveKind kind) => kind switch
    {
        ObjectiveKind.Daily => ObjectivesDaily,
        ObjectiveKind.Seasonal => ObjectivesSeasonal,
        _ => ObjectivesAccount,
    };
}
