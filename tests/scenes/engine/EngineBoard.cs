/*
 * Draws a pitch with a margin around it, and on it whatever dots, marks and ball its owner
 * assigns. Places are in metres from the centre spot; OnBoard turns them into pixels for Paint,
 * and PlaceOf goes the other way for a point on the canvas. The two must stay inverse to each
 * other, or a dragged thing would not land under the pointer.
 */
using System.Numerics;
using ME;
using Platform;
using Lines = ME.PitchData.Dimensions.Pitch;

namespace Content;

/// <summary>The engine's pitch from above, in its own metres: x to the right, y down.</summary>
internal sealed class EngineBoard : Widget
{
    /// <summary>
    /// Around is a margin in metres on each of the four sides, so a pitch 100 m long would need
    /// (100 + 12) * 12.6 = 1411.2 pixels.
    /// </summary>
    private const float PixelsPerMetre = 12.6f, Around = 6;

    private readonly TextStyle placeWords = Look.Small with { Size = 20, Colour = Look.Ink };

    public EngineBoard()
    {
        Width = (Lines.Length + 2 * Around) * PixelsPerMetre;
        Height = (Lines.Width + 2 * Around) * PixelsPerMetre;
    }

    public readonly record struct Mark(v3d Place, string Words, Colour Colour, bool IsPerson = false);

    /// <summary>People are discs with their words in them, places are points with theirs beside them.</summary>
    public List<Mark> Marks { get; set => Change(ref field, value); } = [];

    public List<v3d> Dots { get; set => Change(ref field, value); } = [];

    public v3d? Ball { get; set => Change(ref field, value); }

    public v3d PlaceOf(Vector2 onCanvas)
    {
        // Undoes the canvas transform first, then the shift to the centre and the scale: a point
        // 126 pixels right of the middle becomes x = 10.
        Matrix3x2.Invert(ToCanvas, out Matrix3x2 inverse);
        Vector2 at = (Vector2.Transform(onCanvas, inverse) - Size / 2) / PixelsPerMetre;
        return new v3d(at.X, at.Y, 0);
    }

    protected override bool CatchesByNature => true;

    protected override void Paint(Painter painter)
    {
        var lines = new PitchLines(Size, PixelsPerMetre);
        lines.Paint(painter);
        lines.PaintGoals(painter);
        foreach (v3d dot in Dots)
            painter.Oval(Circle(dot, 3), Look.Accent);
        // Later shapes cover earlier ones, so marks lie over the dots and the ball over both.
        foreach (Mark mark in Marks)
            PaintMark(painter, mark);
        if (Ball is { } ball)
            painter.Oval(Circle(ball, 9), Colour.White);
    }

    private void PaintMark(Painter painter, Mark mark)
    {
        // Begins at the centre of the mark. A person's words move back by half their size to sit
        // in the disc; a place's words go above and to the right, or to the left beyond the
        // quarter line, where words 60 pixels wide start 68 pixels before the point.
        Vector2 at = OnBoard(mark.Place);
        painter.Oval(Circle(mark.Place, mark.IsPerson ? 17 : 5), mark.Colour);
        var words = new TextLayout(mark.Words, mark.IsPerson ? placeWords with { Weight = FontWeight.SemiBold } : placeWords);
        if (mark.IsPerson)
            at -= words.Size / 2;
        else
            at += new Vector2(mark.Place.vx > Lines.QuarterLength ? -words.Size.X - 8 : 8, -words.Size.Y - 1);
        painter.Text(words, at, Look.Ink);
    }

    private Rect Circle(v3d place, float radius) => new(OnBoard(place) - new Vector2(radius), new Vector2(radius * 2));

    private Vector2 OnBoard(v3d place) => Size / 2 + new Vector2(place.vx, place.vy) * PixelsPerMetre;
}
