namespace Zavo;

/// <summary>When the shop's offers change.</summary>
public sealed class ShopMetaData
{
    public DateTime shopRegenTimestamp { get; set; }
    public DateTime shopRegenTimestampAdjusted { get; set; }
    public int regenFrequencyHours { get; set; }
}
