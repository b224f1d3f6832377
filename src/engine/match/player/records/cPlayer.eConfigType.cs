namespace ME;

public partial class cPlayer
{
    /// <summary>The kick shapes tried for a pass into space.</summary>
    public enum eConfigType
    {
        Ground = 0,
        Low = 1,
        Mid = 2,
        High = 3,
        Extra1 = 4,
        Extra2 = 5,
        Extra3 = 6,
        Extra4 = 7,
        TOTAL_CONFIG_TYPES = 8,
    }
}
