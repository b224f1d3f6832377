namespace ME;

/// <summary>Where a cast ball meets a surface, in scene space.</summary>
public readonly record struct BallContact(Vector3 Centre, Vector3 Normal, MatchEngineCollider Collider);
