using System.Numerics;

namespace Platform;

/// <summary>The upright room in which a pointer finds its object, in the object's own space.</summary>
public sealed class CapsuleCollider : Component
{
    public Vector3 Centre { get; set; }
    public float Radius { get; set; } = 0.5f;
    public float Height { get; set; } = 1;
}
