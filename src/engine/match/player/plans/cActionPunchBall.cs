namespace ME;

/// <summary>The keeper punches the ball away.</summary>
public class cActionPunchBall(v3d velocity) : cAction(Type.PUNCH_BALL)
{
    public v3d velocity = velocity;
}
