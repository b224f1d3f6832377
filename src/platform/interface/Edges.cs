using System.Numerics;

namespace Platform;

/// <summary>Distances from the four edges. <c>24</c> means all around, <c>(24, 8)</c> at the sides and above and below.</summary>
public readonly record struct Edges(float Left, float Top, float Right, float Bottom)
{
    public float Across => Left + Right;
    public float Down => Top + Bottom;
    public Vector2 Size => new(Across, Down);
    public Vector2 Start => new(Left, Top);

    public static implicit operator Edges(float all) => new(all, all, all, all);

    public static implicit operator Edges((float Sides, float Ends) by) => new(by.Sides, by.Ends, by.Sides, by.Ends);

    public static implicit operator Edges((float Left, float Top, float Right, float Bottom) by) =>
        new(by.Left, by.Top, by.Right, by.Bottom);
}
