namespace ME;

/// <summary>What a dribble touch tells those who may end it.</summary>
public class TackleData
{
    public p3d Projectile = null!;
    public float TimeStep;
    public float AccelMod;
    public v3d PlayerTarget;
    public v3d BallTarget;

    /// <summary>The answer of the tackle rule when a defender went for the ball and missed it.</summary>
    public cPlayer? Beaten;
}
