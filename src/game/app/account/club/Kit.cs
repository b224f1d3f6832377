namespace Zavo;

public sealed class Kit
{
    public int HomeID { get; set; } = 1;
    public string HomePrimaryColour { get; set; } = "FF0000";
    public string HomeSecondaryColour { get; set; } = "FFFFFF";
    public string HomeTertiaryColour { get; set; } = "000000";
    public string HomeKitStyle { get; set; } = "Block";

    /// <summary>None for a kit that this machine doesn't know.</summary>
    public static Kit? Of(int kitID)
    {
        if (StaticData.GetCosmeticKitDataByID(kitID)?.MetaData is not { } look)
            return null;
        var kit = new Kit();
        kit.Wear(kitID, look);
        return kit;
    }

    /// <summary>Puts the user's club into another kit, whichever kit is asked.</summary>
    public void UpdateKit(int kitID)
    {
        if (StaticData.GetCosmeticKitDataByID(kitID)?.MetaData is { } look)
            ZavoController.Zavoaccount.Club.Kit.Wear(kitID, look);
        else
            Debug.LogError($"Zavo.Kit() - ID '{kitID}' not found in JSON.");
    }

    private void Wear(int kitID, CosmeticKitMetaData look)
    {
        HomeID = kitID;
        HomePrimaryColour = look.shirtColour;
        HomeSecondaryColour = look.SecondColour;
        HomeTertiaryColour = look.socksColour;
        HomeKitStyle = look.style;
    }
}
