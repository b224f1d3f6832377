namespace Zavo;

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
