using System.Numerics;

namespace Platform;

/// <summary>The surface that the interface is drawn on. Distances are units of the current transform.</summary>
public abstract class Painter
{
    public abstract void Save();

    /// <summary>Ends what came after the last <see cref="Save"/> or <see cref="Fade"/>.</summary>
    public abstract void Restore();

    /// <summary>How many are still to be restored.</summary>
    public abstract int Depth { get; }

    public abstract void Transform(in Matrix3x2 transform);

    public abstract void Clip(Rect area, float corner = 0);

    public abstract void Clip(Shape shape);

    /// <summary>Draws what follows as one picture with that opacity, until <see cref="Restore"/>.</summary>
    public abstract void Fade(Rect area, float opacity);

    /// <summary>Makes an area transparent again.</summary>
    public abstract void Clear(Rect area);

    public abstract void Box(Rect area, in Fill fill, float corner = 0);

    /// <summary>A line of the given width just inside the area's edge.</summary>
    public abstract void Frame(Rect area, in Fill fill, float width, float corner = 0);

    public abstract void Shadow(Rect area, Colour colour, float blur, Vector2 offset, float corner = 0);

    public abstract void Oval(Rect area, in Fill fill);

    /// <summary>Part of a ring, clockwise from the top in degrees; a width of 0 fills the slice.</summary>
    public abstract void Arc(Rect area, float startDegrees, float sweepDegrees, in Fill fill, float width);

    public abstract void Line(Vector2 from, Vector2 to, Colour colour, float width);

    public abstract void Draw(Shape shape, in Fill fill);

    public abstract void Stroke(Shape shape, in Fill fill, float width);

    public abstract void Text(TextLayout text, Vector2 at, Colour colour, Colour outline = default);

    /// <summary>Draws a picture, or the part of it given in fractions, multiplied by a tint.</summary>
    public abstract void Picture(Picture picture, Rect to, Colour tint, Rect? part = null, float corner = 0);

    /// <summary>
    /// Fills an area with something costly that stays the same: it is drawn once for each size on screen, and what was
    /// made of it is held in <paramref name="kept"/>.
    /// </summary>
    public abstract void Kept(ref object? kept, Rect area, Action<Painter> draw);

    public void Translate(float x, float y) => Transform(Matrix3x2.CreateTranslation(x, y));
}
