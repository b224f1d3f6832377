namespace ME;

/// <summary>Two persons that stand in each other's way; the pair keeps the side on which they pass.</summary>
public class cCollisionPair
{
    /// <summary>Touched in the current update.</summary>
    public bool active;
    public v3d lastOffset;
}
