namespace ME;

/// <summary>A first-time touch or header that redirects the ball.</summary>
public class cActionDeflection() : cAction(Type.DEFLECTION)
{
    public v3d velocity;
    public float delay = 0.396f;
    public bool forceKeepBall;
    public cPlayer? Deflector;
}
