using System.Globalization;

namespace Zavo;

/// <summary>
/// What holds until the server says otherwise: a constant for each of its switches, under the switch's own name, and the
/// two settings that come as records.
/// </summary>
public static class RemoteDefaults
{
    public const string InterstitialConfig = """{"Trigger":1,"Frequency":2}""";
    public const bool InMaintenance = false;
    public const int GraphicsMediumDeviceRequiredRAM = 5000;
    public const int GraphicsHighDeviceRequiredRAM = 10000;
    public const bool Credits_Group_Sale = false;
    public const bool Cash_Group_Sale = false;
    public const bool SeasonPass_Sale = false;
    public const bool Pack_Sale = false;
    public const bool Kit_Sale = false;
    public const bool Badge_Sale = false;
    public const bool Stadium_Sale = false;
    public const string Sale_Object = """{"IAPSaleProducts":[]}""";
    public const string Individual_Product_Object =
        """
        {"Header":"iap-sale-bund","Description":"iap-sale-descrip-bund","Sale_Background_Image":"Bundle1","Sale_Product_Image":null,"Sale_Start_Timestamp":1662426797461,"Sale_End_Timestamp":1667174400000}
        """;
    public const string MatchTime = "3.0";
    public const string ABTestTracker = "NoTest";
    public const string ProductPromoConfig = """{"ShowOnLaunch":true,"MatchFrequency":2}""";

    /// <summary>Matches between two adverts, when the server names no number.</summary>
    public const int ADInterstialRate = 4;

    /// <summary>Nothing for a switch that has none.</summary>
    public static string? Find(string name) =>
        ValueOf(name) is { } value ? Convert.ToString(value, CultureInfo.InvariantCulture) : null;

    internal static object? ValueOf(string name) => typeof(RemoteDefaults).GetField(name)?.GetRawConstantValue();

    public static InterstitialConfig InterstitialConfigValues { get; set; } = new();
    public static ProductPromoConfig ProductPromoConfigValues { get; set; } = new();
}
