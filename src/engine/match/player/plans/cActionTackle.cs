namespace ME;

/// <summary>A tackle that knocks the ball loose.</summary>
public class cActionTackle(v3d velocity) : cAction(Type.TACKLE)
{
    public v3d velocity = velocity;
    public float interceptDist;
}
