using System.Numerics;
using Platform;

namespace Content;

/// <summary>A camera that goes slowly round someone, or as the pointer drags it.</summary>
public sealed class WalkRound : Component
{
    private float angle = 2.6f, height = 2.1f;
    private Vector2 pointer;

    public required SceneObject Target { get; init; }
    public float Distance { get; init; } = 7;

    protected override void OnLateUpdate()
    {
        Vector2 moved = Input.PointerPosition - pointer;
        pointer = Input.PointerPosition;
        if (Input.IsHeld(0))
        {
            angle += moved.X * 0.006f;
            height = Math.Clamp(height + moved.Y * 0.02f, 0.4f, 12);
        }
        else
        {
            angle += Clock.Delta * 0.16f;
        }
        Vector3 middle = Target.Position + new Vector3(0, 0.95f, 0);
        Object.Position = Target.Position + new Vector3(MathF.Sin(angle) * Distance, height, MathF.Cos(angle) * Distance);
        Object.LookAt(middle, Vector3.UnitY);
    }
}
