namespace Zavo;

/// <summary>The kits, badges or other looks that a club may choose from, and the chosen one.</summary>
public abstract class UserCosmetic
{
    public int ItemID;
    public string Name = "";
    public List<int> UnlockedIDs = [];
    public ZavoConstants.CosmeticType cosmeticType;

    public abstract void InitSelectionOnclick(int itemID);

    public abstract void PlayCreationAnimation();

    public virtual void SaveID(int ID) => ItemID = ID;
}
