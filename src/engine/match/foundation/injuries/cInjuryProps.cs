namespace ME;

/// <summary>The circumstances of a possible injury.</summary>
public class cInjuryProps
{
    public int teamPos;
    public float playerHeight;

    /// <summary>Of the contact, in metres.</summary>
    public float height;
    public float danger;
}
