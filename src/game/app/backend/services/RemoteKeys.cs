namespace Zavo;

/// <summary>What the server can switch in a running game. The names are those it knows.</summary>
public enum RemoteKeys
{
    InterstitialConfig, InMaintenance, GraphicsMediumDeviceRequiredRAM, GraphicsHighDeviceRequiredRAM, Credits_Group_Sale,
    Cash_Group_Sale, SeasonPass_Sale, Pack_Sale, Kit_Sale, Badge_Sale, Stadium_Sale, Sale_Object, Individual_Product_Object,
    MatchTime, IAPShowcase, ABTestTracker, ProductPromoConfig, newMatchTutorial,
}
