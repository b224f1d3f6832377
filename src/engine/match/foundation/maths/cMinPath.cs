namespace ME;

/// <summary>The answer of <see cref="v3d.minPathToLine"/>.</summary>
public class cMinPath
{
    public bool success;
    public v3d vIntercept;
    public v3d vPointToIntercept;
    public v3d vStartToIntercept;
    public float dPointToIntercept;
    public float dStartToIntercept;

    /// <summary>"p" for the perpendicular foot, "s" for the segment's start, "e" for its end.</summary>
    public string intType = "";
}
