using System.Numerics;

namespace Platform;

/// <summary>A rectangle with its origin at the top left, y down.</summary>
public readonly record struct Rect(float X, float Y, float Width, float Height)
{
    public static readonly Rect Empty = default;

    public Rect(Vector2 position, Vector2 size) : this(position.X, position.Y, size.X, size.Y) { }

    public float Right => X + Width;
    public float Bottom => Y + Height;
    public Vector2 Position => new(X, Y);
    public Vector2 Size => new(Width, Height);
    public Vector2 Centre => new(X + Width / 2, Y + Height / 2);
    public bool IsEmpty => Width <= 0 || Height <= 0;

    public bool Contains(Vector2 point) => point.X >= X && point.X < Right && point.Y >= Y && point.Y < Bottom;

    public Rect Grow(float by) => new(X - by, Y - by, Width + 2 * by, Height + 2 * by);

    public Rect Move(Vector2 by) => this with { X = X + by.X, Y = Y + by.Y };

    public bool Meets(Rect other) => other.X < Right && X < other.Right && other.Y < Bottom && Y < other.Bottom;

    public static Rect Between(float left, float top, float right, float bottom) => new(left, top, right - left, bottom - top);

    /// <summary>How far it is to the other; 0 where they touch.</summary>
    public float Away(Rect other) => Vector2.Max(
        Vector2.Max(other.Position - Position - Size, Position - other.Position - other.Size), Vector2.Zero).Length();

    /// <summary>The smallest rectangle around both; an empty one counts as nothing.</summary>
    public static Rect Around(Rect a, Rect b)
    {
        if (a.IsEmpty)
            return b;
        if (b.IsEmpty)
            return a;
        return Between(MathF.Min(a.X, b.X), MathF.Min(a.Y, b.Y), MathF.Max(a.Right, b.Right), MathF.Max(a.Bottom, b.Bottom));
    }

    public static Rect Common(Rect a, Rect b)
    {
        float left = MathF.Max(a.X, b.X);
        float top = MathF.Max(a.Y, b.Y);
        return new Rect(
            left, top, MathF.Max(0, MathF.Min(a.Right, b.Right) - left), MathF.Max(0, MathF.Min(a.Bottom, b.Bottom) - top));
    }

    /// <summary>The upright rectangle around this one after a transform.</summary>
    public Rect Through(in Matrix3x2 transform)
    {
        Vector2 a = Vector2.Transform(new Vector2(X, Y), transform);
        Vector2 b = Vector2.Transform(new Vector2(Right, Y), transform);
        Vector2 c = Vector2.Transform(new Vector2(Right, Bottom), transform);
        Vector2 d = Vector2.Transform(new Vector2(X, Bottom), transform);
        Vector2 least = Vector2.Min(Vector2.Min(a, b), Vector2.Min(c, d));
        Vector2 most = Vector2.Max(Vector2.Max(a, b), Vector2.Max(c, d));
        return new Rect(least, most - least);
    }
}
