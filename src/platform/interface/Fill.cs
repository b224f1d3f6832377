using System.Numerics;

namespace Platform;

/// <summary>
/// What a shape is filled with: one colour, or a run from one to another. Places are fractions of the shape's box,
/// so a fill is defined once and fits every size.
/// </summary>
public readonly record struct Fill(FillKind Kind, Colour From, Colour To, Vector2 Start, Vector2 End)
{
    public static implicit operator Fill(Colour colour) => new(FillKind.Plain, colour, colour, default, default);

    public static Fill Down(Colour top, Colour bottom) => new(FillKind.Line, top, bottom, Vector2.Zero, Vector2.UnitY);

    public static Fill Across(Colour left, Colour right) => new(FillKind.Line, left, right, Vector2.Zero, Vector2.UnitX);

    public static Fill Slant(Colour topLeft, Colour bottomRight) =>
        new(FillKind.Line, topLeft, bottomRight, Vector2.Zero, Vector2.One);

    /// <summary>From a centre to a rim; the radii are fractions of the box's width and height.</summary>
    public static Fill Glow(Colour centre, Colour rim, Vector2 at, Vector2 radius) =>
        new(FillKind.Round, centre, rim, at, radius);

    public bool IsClear => From.A <= 0 && To.A <= 0;

    public static Fill Lerp(Fill a, Fill b, float t) =>
        (t < 0.5f ? a : b) with
        {
            From = Colour.Lerp(a.From, b.From, t),
            To = Colour.Lerp(a.To, b.To, t),
        };
}
