namespace Zavo;

public sealed class KitClashGroup
{
    public int KitGroupID { get; set; }
    public int[]? KitIDs { get; set; }
}
