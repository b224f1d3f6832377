namespace ME;

/// <summary>The ball as others see it; the engine's ball binds the functions to itself.</summary>
public sealed class Ball
{
    public SceneObject? Visual;

    /// <summary>At a time counted from <see cref="Match.SimTime"/>.</summary>
    public Func<float, v3d> GetPosition = null!;

    /// <summary>At a match time.</summary>
    public Func<float, v3d> GetPositionAbs = null!;

    /// <summary>At a time counted from <see cref="Match.SimTime"/>.</summary>
    public Func<float, v3d> GetVelocity = null!;

    public Ball(Match match) => match.RegisterBall(this);
}
