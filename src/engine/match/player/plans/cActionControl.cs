namespace ME;

/// <summary>A touch that sets the ball up.</summary>
public class cActionControl() : cAction(Type.CONTROL)
{
    public v3d velocity;
    public v3d endPosition;
    public v3d targetPos;
    public cPlayer? targetPlayer;
    public float time;
    public v3d ballOffset;
}
