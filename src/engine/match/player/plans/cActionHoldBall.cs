namespace ME;

/// <summary>Shields the ball and waits for support.</summary>
public class cActionHoldBall() : cAction(Type.HOLD_BALL)
{
    public v3d pos;
    public float time;
    public cClosestPlayer? block;
}
