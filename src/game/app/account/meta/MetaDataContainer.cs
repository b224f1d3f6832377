namespace Zavo;

/// <summary>Without one of these the game can't work, so reading fails when a key is missing.</summary>
[JsonObject(ItemRequired = Required.Always)]
public sealed class MetaDataContainer
{
    public InGameItemsContainerZavo InGameItems { get; set; } = null!;
    public DivisionDataContainer DivisionData { get; set; } = null!;
    public PlayerDataContainer PlayerData { get; set; } = null!;
    public CardCashValues CardCashValues { get; set; } = null!;
    public SeasonDataContainer SeasonData { get; set; } = null!;

    // Credits to finish half an hour early.
    public int PackOpenEarlyCostPer30Mins { get; set; }
    public int TrainingDrillCostPer30Mins { get; set; }
    public int FacilityCompleteCostPer30Mins { get; set; }

    /// <summary>Club level to the minutes of building it.</summary>
    public Dictionary<int, int> ClubLevelUpgradeTimes { get; set; } = null!;

    /// <summary>Club level to its price in cash.</summary>
    public Dictionary<int, int> ClubLevelCosts { get; set; } = null!;

    public int CreateGroupCashCost { get; set; }

    /// <summary>Season to the footballers who can be collected in it.</summary>
    public Dictionary<int, List<int>> AllStickerBook { get; set; } = null!;
}
