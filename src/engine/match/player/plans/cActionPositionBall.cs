namespace ME;

/// <summary>Places the ball for a kick.</summary>
public class cActionPositionBall() : cAction(Type.POSITION_BALL)
{
    public v3d velocity;
    public v3d position;
    public v3d targetPos;
    public cPlayer? targetPlayer;
    public float time;
    public v3d ballOffset;
}
