namespace Zavo;

/// <summary>What a user who ordered the game before its release is given.</summary>
public sealed class PreOrderRewardsContainer
{
    public int[] Kits { get; set; } = [];
    public int[] Badges { get; set; } = [];
    public int[] Nameplates { get; set; } = [];
    public int Cash { get; set; }
    public int[] Packs { get; set; } = [];
}
