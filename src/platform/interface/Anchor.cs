using System.Numerics;

namespace Platform;

/// <summary>
/// The part of its parent that a widget keeps to, in fractions from the top left. Where it has no width or height, the
/// widget keeps its own size and hangs at that line. A row uses only the upright part, a column only the level part.
/// </summary>
public sealed record Anchor(float Left, float Top, float Right, float Bottom)
{
    public static readonly Anchor Fill = new(0, 0, 1, 1);
    public static readonly Anchor Centre = At(0.5f, 0.5f);
    public static readonly Anchor TopLeft = At(0, 0), TopCentre = At(0.5f, 0), TopRight = At(1, 0);
    public static readonly Anchor MiddleLeft = At(0, 0.5f), MiddleRight = At(1, 0.5f);
    public static readonly Anchor BottomLeft = At(0, 1), BottomCentre = At(0.5f, 1), BottomRight = At(1, 1);

    /// <summary>As wide or high as the parent, along one of its edges.</summary>
    public static readonly Anchor TopEdge = new(0, 0, 1, 0), BottomEdge = new(0, 1, 1, 1);
    public static readonly Anchor LeftEdge = new(0, 0, 0, 1), RightEdge = new(1, 0, 1, 1);
    public static readonly Anchor MiddleAcross = new(0, 0.5f, 1, 0.5f);

    public static Anchor At(float x, float y) => new(x, y, x, y);

    /// <summary>The point of the widget that is held there, unless it says otherwise.</summary>
    internal Vector2 Pivot => new(Left == Right ? Left : 0.5f, Top == Bottom ? Top : 0.5f);
}
