namespace Zavo;

/// <summary>The situation in which an ability's button is shown.</summary>
public enum AbilityControlType { None = 0, Offensive = 1, Defensive = 2, Keeper = 3, Passive = 4 }
