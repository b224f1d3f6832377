namespace Zavo;

public sealed class Kit
{
    public int HomeID { get; set; } = 1;
    public string HomePrimaryColour { get; set; } = "FF0000";
    public string HomeSecondaryColour { get; set; } = "FFFFFF";
    public string HomeTertiaryColour { get; set; } = "000000";
    public string HomeKitStyle { get; set; } = "Block";

    /// <summary>Puts the user's club into another kit, whichever kit is asked.</summary>
    public void UpdateKit(int kitID)
    {
        CosmeticKitData? kit = StaticData.GetCosmeticKitDataByID(kitID);
        if (kit?.MetaData == null)
        {
            Debug.LogError($"Zavo.Kit() - ID '{kitID}' not found in JSON.");
            return;
        }
        CosmeticKitMetaData look = kit.MetaData;
        Kit worn = ZavoController.Zavoaccount.Club.Kit;
        worn.HomeID = kitID;
        worn.HomePrimaryColour = look.shirtColour;
        worn.HomeSecondaryColour = string.IsNullOrEmpty(look.stripeColour) ? look.socksColour : look.stripeColour;
        worn.HomeTertiaryColour = look.socksColour;
        worn.HomeKitStyle = look.style;
    }
}
