namespace ME;

/// <summary>A challenge to be judged.</summary>
public class cFoul
{
    public cPlayer tackledPlayer = null!;
    public cPlayer tackler = null!;
    public tackleTypes type;
}
