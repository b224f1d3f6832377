/*
 * Places the player around obj1, as far from it as obj2 is, and gives him the same turn as his
 * rotation.
 */
namespace VisualEngine;

/// <summary>Turns a player about a pivot.</summary>
public sealed class PositioningTester : Component
{
    public SceneObject? obj1, obj2, player;
    public Vector3 direction;

    /// <summary>Degrees.</summary>
    public float angle, rotationAngle;

    protected override void OnUpdate()
    {
        if (obj1 == null || obj2 == null)
            return;
        direction = obj2.Position - obj1.Position;
        // Measured from obj2 back to obj1, so obj2 on the +X side gives -90. The turn below does
        // not use it.
        angle = float.RadiansToDegrees(MathF.Atan2(-direction.X, -direction.Z));
        Quaternion turn = Rotations.FromEulerDegrees(new Vector3(0, rotationAngle, 0));
        player?.Position = obj1.Position + Vector3.Transform(direction, turn);
        player?.Rotation = turn;
    }
}
