namespace Zavo;

/// <summary>The club's ground seen from above.</summary>
public static class VornMap
{
    /// <summary>Shows the work on a level; set while the map is open.</summary>
    public static Action<int>? InitialiseStadiumUpgrade { get; set; }
}
