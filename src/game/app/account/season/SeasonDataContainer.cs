namespace Zavo;

/// <summary>
/// The calendar: the major season is that of the divisions, the minor one that of the season pass. Each ends in a window
/// between its finish date and its end date.
/// </summary>
public sealed class SeasonDataContainer
{
    [JsonProperty("hasFinished")]
    public bool HasFinished { get; set; }

    [JsonProperty("minorResetFrequencyDays")]
    public int MinorSeasonResetFrequency { get; set; }

    [JsonProperty("minorSeasonNumber")]
    public int MinorSeasonNumber { get; set; }

    [JsonProperty("endDate")]
    public DateTime MajorSeasonEndDate { get; set; }

    [JsonProperty("seasonEndDownTimeHours")]
    public float SeasonEndDownTimeHours { get; set; }

    [JsonProperty("minorSeasonEndDate")]
    public DateTime MinorSeasonEndDate { get; set; }

    [JsonProperty("finishDate")]
    public DateTime MajorSeasonFinishDate { get; set; }

    [JsonProperty("seasonNumber")]
    public int MajorSeasonNumber { get; set; }

    [JsonProperty("resetFrequencyDays")]
    public int MajorSeasonResetFrequencyDays { get; set; }

    [JsonProperty("minorSeasonFinishDate")]
    public DateTime MinorSeasonFinishDate { get; set; }
}
