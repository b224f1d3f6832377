using System.Numerics;

namespace Content;

/// <summary>The moment with the ball, in the ground's space. Baking leads the surface exactly onto it.</summary>
public sealed record Touch(float Time, Surface Surface, Vector3 Ball)
{
    public const float BallRadius = VisualEngine.MatchConst.k_BallRadius;

    /// <summary>The ball's velocity before and after.</summary>
    public Vector3 In { get; init; }

    public Vector3 Out { get; init; }

    /// <summary>False for him who comes too late, or is robbed.</summary>
    public bool Meets { get; init; } = true;

    public Vector3 BallAt(float time)
    {
        Vector3 place = Ball + (time < Time ? In : Out) * (time - Time);
        return place with { Y = MathF.Max(place.Y, BallRadius) };
    }
}
