namespace Zavo;

/// <summary>A step of the season pass.</summary>
public sealed class BattlePassLevel
{
    public RewardItem? FreeReward, PremiumReward;

    /// <summary>Points within the level.</summary>
    public int XPRequired;

    /// <summary>Points from the start of the pass up to this level.</summary>
    public int XPAccumlated;

    public int Level;
}
