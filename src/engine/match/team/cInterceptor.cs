namespace ME;

/// <summary>One player who could step into the line of a kick.</summary>
public class cInterceptor
{
    public int playerNum;
    public v3d point;
    public float ratio;
    public float dToPlayer;
    public float tToPlayer;
    public float dToPoint;
    public float tToPoint;
}
