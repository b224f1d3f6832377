using System.Globalization;

namespace Zavo;

/// <summary>When the shop's offers change.</summary>
public sealed class ShopMetaData
{
    public DateTime shopRegenTimestamp { get; set; }
    public DateTime shopRegenTimestampAdjusted { get; set; }
    public int regenFrequencyHours { get; set; }

    /// <summary>Makes these the times that hold.</summary>
    public void Store()
    {
        StaticData.ShopMetaData = this;
        Settings.Set("UPDATED_SHOP_TIME", shopRegenTimestampAdjusted.AddMinutes(-2).ToString("O", CultureInfo.InvariantCulture));
    }
}
