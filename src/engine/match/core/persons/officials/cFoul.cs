namespace ME;

/// <summary>A challenge to be judged.</summary>
public class cFoul
{
    public cPlayer tackledPlayer = null!;
    public cPlayer tackler = null!;
    public tackleTypes type;

    /// <summary>The shown time when it was decided, where a press may have brought it about.</summary>
    public float plannedAt = float.NegativeInfinity;
}
