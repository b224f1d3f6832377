/*
 * Plain data without logic: an unset email or advertising ID is empty text, an unset country or
 * language is null.
 */
namespace Zavo;

/// <summary>Sent when a club is founded.</summary>
public sealed class CustomerDeviceData
{
    public string Email { get; set; } = "";
    public string AdvertisingID { get; set; } = "";
    public string? CountryCode { get; set; }
    public string? Language { get; set; }
    public bool IsOver18 { get; set; }
}
