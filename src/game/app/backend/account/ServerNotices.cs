/*
 * Groups small data types for the server's notices and settings, none with logic. What the JSON
 * lacks keeps its initial value: maintenance off, lists empty, 10 boosts and 250 credits.
 */
namespace Zavo;

/// <summary>
/// Reason may be null even while Enabled is true, so check it before looking up the text.
/// </summary>
public sealed class Maintenance
{
    public bool Enabled { get; set; }

    /// <summary>The key of a text for the maintenance page.</summary>
    public string? Reason { get; set; }
}

/// <summary>The versions of the game that the server accepts.</summary>
public sealed class VersionContainer
{
    /// <summary>
    /// The attribute keeps the spelling iOS when written; Android already matches its property
    /// name.
    /// </summary>
    [JsonProperty("iOS")]
    public List<string> IOS { get; set; } = [];

    public List<string> Android { get; set; } = [];
}

public sealed class ErrorSettings
{
    [JsonProperty("ErrorsToIgnore")]
    public List<string> ErrorIgnoreList { get; set; } = [];

    [JsonProperty("ErrorsForReportBugModal")]
    public List<string> ErrorsReportBugModalToggleList { get; set; } = [];
}

public sealed class ReleaseDayRewards
{
    [JsonProperty("Boosts")]
    public int RewardBoostAmount { get; set; } = 10;

    [JsonProperty("Credits")]
    public int RewardCreditsAmount { get; set; } = 250;
}

public sealed class DailyLoginRewardsContents
{
    /// <summary>
    /// The type allows null entries, so test each one before use.
    /// </summary>
    public List<RewardItem?> FirstWeekRewards { get; set; } = [];
}
