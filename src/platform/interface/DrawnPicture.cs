using System.Numerics;

namespace Platform;

/// <summary>A picture that is drawn anew at every size, and so is sharp at every size.</summary>
public sealed class DrawnPicture(float width, float height, Action<Painter> draw) : Picture
{
    public Action<Painter> Draw { get; } = draw;

    /// <summary>The pixels of the last size in which it was painted.</summary>
    internal object? Kept { get; set; }

    public override Vector2 Size => new(width, height);
}
