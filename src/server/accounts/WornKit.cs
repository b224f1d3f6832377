namespace Server;

public sealed class WornKit
{
    public int HomeID { get; set; } = 1;
    public string HomePrimaryColour { get; set; } = "FF0000";
    public string HomeSecondaryColour { get; set; } = "FFFFFF";
    public string HomeTertiaryColour { get; set; } = "000000";
    public string HomeKitStyle { get; set; } = "Block";

    public void Wear(Kit kit)
    {
        HomeID = kit.ID;
        HomePrimaryColour = kit.Shirt;
        HomeSecondaryColour = kit.Stripe != "" ? kit.Stripe : kit.Socks;
        HomeTertiaryColour = kit.Socks;
        HomeKitStyle = kit.Style;
    }
}
