namespace Zavo;

/// <summary>The account as the server sends it after sign-in.</summary>
public sealed partial class CustomerData
{
    [JsonProperty("userdata")]
    public UserDataContainer Userdata { get; set; } = new();

    [JsonProperty("metadata")]
    public MetaDataContainer Metadata { get; set; } = new();

    [JsonProperty("seasonResetData")]
    public SeasonResetData SeasonResetData = new();

    public bool AccountDeletionRequested { get; set; }

    public bool GDPRDataRequested { get; set; }

    /// <summary>How many the server will still reward today, by their kind.</summary>
    public Dictionary<string, int> AdvertsLeft { get; set; } = [];

    public long GDPRejectedDate { get; set; }
    public long DailyLogin { get; set; }

    [JsonProperty("newsFeed")]
    public List<NewsfeedData> NewsfeedData { get; set; } = [];

    [JsonProperty("nextOpponent")]
    public NextOpponentData? NextOpponentData { get; set; }

    [JsonProperty("leaderboard")]
    public List<LeaderBoardEntry> LeaderBoardsdataList { get; set; } = [];

    /// <summary>As the leaderboard was fetched last.</summary>
    public int OwnScore { get; set; }
}

/// <summary>The clock and the calendar, sent with every reply.</summary>
public sealed class TimerData
{
    public long SeasonPassFinishDate { get; set; }
    public long SeasonPassEndDate { get; set; }

    [JsonProperty("ServerTime")]
    public long CurrentServerTime { get; set; }

    [JsonProperty("maintenance")]
    public Maintenance Maintenance { get; set; } = new();
}

/// <summary>Sent when a club is founded.</summary>
public sealed class CustomerDeviceData
{
    public string Email { get; set; } = "";
    public string AdvertisingID { get; set; } = "";
    public string? CountryCode { get; set; }
    public string? Language { get; set; }
    public bool IsOver18 { get; set; }
}

/// <summary>How far the user has been led through the game. The server only remembers it.</summary>
public sealed class GameStage
{
    public long State { get; set; }
    public long StateStep { get; set; }
    public object? Data { get; set; }
}
