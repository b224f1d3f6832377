/*
 * Draws a pitch seen from above, scaled from metres to pixels and centred on a board of the given
 * size. Paint lays down the grass and the markings, and PaintGoals is a separate call for boards
 * with room beyond the goal lines. Both go through Frame and OnBoard, which turn pitch coordinates
 * with their origin at the centre spot into board pixels.
 */
using System.Numerics;
using Platform;
using static ME.PitchData.Dimensions;
using Lines = ME.PitchData.Dimensions.Pitch;

namespace Content;

/// <summary>Grass and lines of the pitch from above, in the middle of a board.</summary>
internal readonly record struct PitchLines(Vector2 BoardSize, float PixelsPerMetre)
{
    private const float Thickness = 2;

    private static readonly Colour Grass = Colour.Hex("#2E6B45"), Chalk = Colour.Hex("#E6F0E8").WithAlpha(0.75f);

    public void Paint(Painter painter)
    {
        painter.Box(new Rect(default, BoardSize), Grass, Look.SmallCorner);
        Frame(painter, 0, Lines.HalfLength, Lines.HalfWidth);
        painter.Line(OnBoard(0, -Lines.HalfWidth), OnBoard(0, Lines.HalfWidth), Chalk, Thickness);
        var circle = new Vector2(9.15f * PixelsPerMetre);
        painter.Arc(new Rect(BoardSize / 2 - circle, circle * 2), 0, 360, Chalk, Thickness);
        foreach (int end in (int[])[-1, 1])
        {
            // The box's centre lies half its length inside the goal line, so its outer edge falls
            // on that line; end mirrors it to the other side.
            Frame(painter, end * (Lines.HalfLength - PenaltyArea.Length / 2), PenaltyArea.Length / 2, PenaltyArea.HalfWidth);
            Frame(painter, end * (Lines.HalfLength - SixYardBox.Length / 2), SixYardBox.Length / 2, SixYardBox.HalfWidth);
        }
    }

    /// <summary>The goals stand outside the lines, where not every board has room.</summary>
    public void PaintGoals(Painter painter)
    {
        foreach (int end in (int[])[-1, 1])
            Frame(painter, end * (Lines.HalfLength + Goal.Depth / 2), Goal.Depth / 2, Goal.Width / 2);
    }

    /// <summary>
    /// Takes the centre along the pitch and half sizes, in metres; the rectangle is always centred
    /// across the width.
    /// </summary>
    private void Frame(Painter painter, float x, float halfLength, float halfWidth) =>
        painter.Frame(
            new Rect(OnBoard(x - halfLength, -halfWidth), new Vector2(halfLength, halfWidth) * 2 * PixelsPerMetre),
            Chalk, Thickness);

    private Vector2 OnBoard(float x, float y) => BoardSize / 2 + new Vector2(x, y) * PixelsPerMetre;
}
