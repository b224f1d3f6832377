namespace Zavo;

/// <summary>How a division's season ended, and what it brings.</summary>
public sealed class DivisionUpdate
{
    public enum PromotionType { Relegation, NoChange, Promotion, Champions }

    /// <summary>The key of a pack, or nothing.</summary>
    public string reward = "";

    public PromotionType promoType = PromotionType.NoChange;
    public long cash;

    public override string ToString() => $"DivisionUpdate: reward: {reward} promoType: {promoType}";
}
