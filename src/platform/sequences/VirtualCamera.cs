using System.Numerics;

namespace Platform;

/// <summary>A point of view that draws nothing itself: a <see cref="CameraBrain"/> puts a real camera there.</summary>
public sealed class VirtualCamera : Component
{
    public float FieldOfViewDegrees { get; set; } = 40;
    public float Near { get; set; } = 0.3f;

    /// <summary>See <see cref="Camera.FocusMetres"/>.</summary>
    public float FocusMetres { get; set; }

    /// <summary>Without one it looks along its object's forward axis.</summary>
    public SceneObject? LookAt { get; set; }

    public Vector3 LookOffset { get; set; }

    /// <summary>With one, the object's own place counts from the followed object.</summary>
    public SceneObject? Follow { get; set; }

    public (Vector3 Position, Quaternion Rotation) View
    {
        get
        {
            Vector3 position = Object.Position;
            if (Follow.Exists())
                position += Follow.Position - (Object.Parent?.Position ?? Vector3.Zero);
            return LookAt.Exists()
                ? (position, Rotations.Look(LookAt.Position + LookOffset - position, Vector3.UnitY))
                : (position, Object.Rotation);
        }
    }
}
