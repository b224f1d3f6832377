namespace ME;

/// <summary>
/// A surface that the ball may hit. The set is fixed data of the engine, the same for every stadium, because it decides
/// how a match goes on.
/// </summary>
public sealed class MatchEngineCollider
{
    public const string LayerName = "MatchBallColliders";

    /// <summary>-2 gives a mirror's rebound, -1 takes all speed into the surface.</summary>
    public float Restitution = -2;

    /// <summary>What is left of the speed along the ground.</summary>
    public float Dampening = 1;

    /// <summary>Corners of the box in scene space.</summary>
    public Vector3 Min;
    public Vector3 Max;
}
