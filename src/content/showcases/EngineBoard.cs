using System.Numerics;
using ME;
using Platform;
using static ME.PitchData.Dimensions;
using Lines = ME.PitchData.Dimensions.Pitch;

namespace Content;

/// <summary>The engine's pitch from above, in its own metres: x to the right, y down.</summary>
internal sealed class EngineBoard : Widget
{
    private const float PixelsPerMetre = 12.6f, Around = 6;

    private static readonly Colour Grass = Colour.Hex("#2E6B45"), Chalk = Colour.Hex("#E6F0E8").WithAlpha(0.75f);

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
        Matrix3x2.Invert(ToCanvas, out Matrix3x2 inverse);
        Vector2 at = (Vector2.Transform(onCanvas, inverse) - Size / 2) / PixelsPerMetre;
        return new v3d(at.X, at.Y, 0);
    }

    protected override bool CatchesByNature => true;

    protected override void Paint(Painter painter)
    {
        painter.Box(new Rect(default, Size), Grass, Look.SmallCorner);
        PaintLines(painter);
        foreach (v3d dot in Dots)
            painter.Oval(Circle(dot, 3), Look.Accent);
        foreach (Mark mark in Marks)
            PaintMark(painter, mark);
        if (Ball is { } ball)
            painter.Oval(Circle(ball, 9), Colour.White);
    }

    private void PaintMark(Painter painter, Mark mark)
    {
        Vector2 at = OnBoard(mark.Place);
        painter.Oval(Circle(mark.Place, mark.IsPerson ? 17 : 5), mark.Colour);
        var words = new TextLayout(mark.Words, mark.IsPerson ? placeWords with { Weight = FontWeight.SemiBold } : placeWords);
        if (mark.IsPerson)
            at -= words.Size / 2;
        else
            at += new Vector2(mark.Place.vx > Lines.QuarterLength ? -words.Size.X - 8 : 8, -words.Size.Y - 1);
        painter.Text(words, at, Look.Ink);
    }

    private void PaintLines(Painter painter)
    {
        Frame(painter, 0, Lines.HalfLength, Lines.HalfWidth);
        painter.Line(OnBoard(new v3d(0, -Lines.HalfWidth, 0)), OnBoard(new v3d(0, Lines.HalfWidth, 0)), Chalk, 2);
        painter.Arc(Circle(v3d.zero, 9.15f * PixelsPerMetre), 0, 360, Chalk, 2);
        foreach (int end in (int[])[-1, 1])
        {
            Frame(painter, end * (Lines.HalfLength - PenaltyArea.Length / 2), PenaltyArea.Length / 2, PenaltyArea.HalfWidth);
            Frame(painter, end * (Lines.HalfLength - SixYardBox.Length / 2), SixYardBox.Length / 2, SixYardBox.HalfWidth);
            Frame(painter, end * (Lines.HalfLength + Goal.Depth / 2), Goal.Depth / 2, Goal.Width / 2);
        }
    }

    private void Frame(Painter painter, float x, float halfLength, float halfWidth)
    {
        Vector2 corner = OnBoard(new v3d(x - halfLength, -halfWidth, 0));
        painter.Frame(new Rect(corner.X, corner.Y, halfLength * 2 * PixelsPerMetre, halfWidth * 2 * PixelsPerMetre), Chalk, 2);
    }

    private Rect Circle(v3d place, float radius) => new(OnBoard(place) - new Vector2(radius), new Vector2(radius * 2));

    private Vector2 OnBoard(v3d place) => Size / 2 + new Vector2(place.vx, place.vy) * PixelsPerMetre;
}
