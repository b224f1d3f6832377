using System.Globalization;
using System.Text;

namespace Zavo;

/// <summary>
/// A floodlit pitch seen from the main stand, with the attack to the right. Places on it are given from 0 to 1: along from the
/// own goal, and across from the far touchline.
/// </summary>
internal sealed class TacticsPitch : Widget
{
    private const float Length = 105, Breadth = 68;

    /// <summary>How wide the far touchline looks beside the near one.</summary>
    private const float FarShare = 0.84f;

    private const float StandHeight = 26, FarMargin = 40, NearMargin = 26, SideMargin = 44;

    /// <summary>By row of the formation grid. Lines that stand one behind the other are a card apart.</summary>
    private static readonly float[] along = [0.06f, 0.16f, 0.235f, 0.31f, 0.42f, 0.53f, 0.625f, 0.72f, 0.87f, 0.93f];

    private static readonly Colour chalk = Colour.Hex("#EAF6EE8C"), light = Colour.Hex("#F4FFE0");

    private readonly Action<Painter> draw;
    private object? kept;

    public TacticsPitch(float width, float height) => (Name, Width, Height, draw) = ("TacticPitch", width, height, Draw);

    private Vector2 Extent => new(Width!.Value, Height!.Value);

    /// <summary>Along and across. The grid's column 6 is the left wing, which is the far one.</summary>
    public static Vector2 ShareOf(int formationID, int slot)
    {
        FormationPosData[] places = FormationData.GetFormation(formationID).positions;
        (int column, int row) = (places[slot].pos[0], places[slot].pos[1]);
        // Three in the middle of one line would cover each other.
        if (column is 2 or 4 && places.Any(other => other.pos is [3, var otherRow] && otherRow == row))
            column += column - 3;
        // A winger with nobody outside him has the room.
        float across = column switch { 1 => 0.93f, 5 => 0.07f, _ => (6 - column) / 6f };
        bool isInDefence = row <= 2;
        return new Vector2(along[row], isInDefence ? (6 - column) / 6f : across);
    }

    /// <summary>The middle of a slot's card, from the middle of the pitch.</summary>
    public Vector2 PlaceOf(int formationID, int slot)
    {
        // No card reaches into the stand.
        const float Air = 10, Half = LineUpCard.CardHeight / 2;
        Vector2 share = ShareOf(formationID, slot);
        float y = float.Lerp(FarMargin + Half, Extent.Y - Air - Half, share.Y) - Extent.Y / 2;
        return new Vector2(MathF.Round((share.X - 0.5f) * WidthAt(y + Extent.Y / 2)), MathF.Round(y));
    }

    /// <summary>A place given in metres.</summary>
    public Vector2 See(float x, float z)
    {
        float across = z / Breadth;
        // What is far is not only narrower but also flatter.
        float depth = across * FarShare / (1 - across * (1 - FarShare));
        float y = float.Lerp(FarMargin, Extent.Y - NearMargin, depth);
        return new Vector2(Extent.X / 2 + (x / Length - 0.5f) * WidthAt(y), y);
    }

    protected override void Paint(Painter painter) => painter.Kept(ref kept, new Rect(Vector2.Zero, Size), draw);

    private float WidthAt(float y) =>
        (Extent.X - 2 * SideMargin) * float.Lerp(FarShare, 1, (y - FarMargin) / (Extent.Y - NearMargin - FarMargin));

    private void Draw(Painter painter)
    {
        var area = new Rect(Vector2.Zero, Size);
        painter.Save();
        painter.Clip(area, Look.Corner);
        painter.Box(area, Fill.Down(Colour.Hex("#0F3524"), Colour.Hex("#16492F")));
        PaintGrass(painter);
        PaintLines(painter);
        PaintStand(painter);
        foreach (float x in (ReadOnlySpan<float>)[0.2f, 0.8f])
            painter.Box(area,
                Fill.Glow(light.WithAlpha(0.2f), light.WithAlpha(0), new Vector2(x, 0.1f), new Vector2(0.42f, 0.9f)));
        painter.Box(area,
            Fill.Glow(Look.GroundTop.WithAlpha(0), Look.GroundTop.WithAlpha(0.6f), new(0.5f, 0.42f), new(0.74f, 1)));
        painter.Restore();
        painter.Frame(area, Look.Line.WithAlpha(0.8f), Look.Hairline, Look.Corner);
    }

    private void PaintGrass(Painter painter)
    {
        const int Stripes = 14;
        for (int i = 0; i < Stripes; i++)
        {
            Fill grass = i % 2 == 0
                ? Fill.Down(Colour.Hex("#237044"), Colour.Hex("#2F8C50"))
                : Fill.Down(Colour.Hex("#1D633C"), Colour.Hex("#287D47"));
            painter.Draw(Box(Length * i / Stripes, Length * (i + 1) / Stripes + 0.05f, Breadth / 2), grass);
        }
    }

    private void PaintLines(Painter painter)
    {
        Chalk(Box(0, Length, Breadth / 2));
        Chalk(Shape.Lines([See(Length / 2, 0), See(Length / 2, Breadth)]));
        Chalk(Curve(Length / 2, 9.15f, 180));
        painter.Draw(Curve(Length / 2, 0.4f, 180), chalk);
        foreach ((float line, int inwards) in (ReadOnlySpan<(float, int)>)[(0, 1), (Length, -1)])
        {
            Chalk(Box(line, line + 16.5f * inwards, 20.16f));
            Chalk(Box(line, line + 5.5f * inwards, 9.16f));
            Chalk(Curve(line + 11 * inwards, 9.15f * inwards, 53));
            painter.Draw(Curve(line + 11 * inwards, 0.35f, 180), chalk);
            Shape goal = Box(line, line - 2.2f * inwards, 4.6f);
            painter.Draw(goal, Colour.White.WithAlpha(0.2f));
            painter.Stroke(goal, Colour.White.WithAlpha(0.85f), 3);
        }

        void Chalk(Shape shape) => painter.Stroke(shape, chalk, 3);
    }

    private void PaintStand(Painter painter)
    {
        const float BoardHeight = 10;
        var stand = new Rect(0, 0, Size.X, StandHeight);
        painter.Box(stand, Fill.Down(Colour.Hex("#0B1222"), Colour.Hex("#1B2846")));
        var chance = new Random(3);
        foreach (string clothes in (ReadOnlySpan<string>)["#8A97B0", "#2C3E63", "#C3CDDD", "#C9A27E"])
        {
            var crowd = new StringBuilder();
            for (int i = 0; i < Size.X / 4; i++)
                crowd.Append(CultureInfo.InvariantCulture, $"M{chance.Next((int)Size.X)} {chance.Next(6) * 6 + 1}h3v4h-3z");
            painter.Draw(new Shape(crowd.ToString()), Colour.Hex(clothes).WithAlpha(0.4f));
        }
        const int Boards = 12;
        for (int i = 0; i < Boards; i++)
        {
            Colour colour = (i % 3) switch { 0 => Look.Accent, 1 => Look.Ink, _ => Look.Information };
            var board = new Rect(Size.X * i / Boards + 1, StandHeight - BoardHeight / 2, Size.X / Boards - 2, BoardHeight);
            painter.Box(board, Fill.Across(Colour.Lerp(Look.Raised, colour, 0.6f), Colour.Lerp(Look.Raised, colour, 0.25f)), 2);
        }
    }

    private Shape Box(float from, float to, float halfBreadth)
    {
        (float far, float near) = (Breadth / 2 - halfBreadth, Breadth / 2 + halfBreadth);
        return Shape.Lines([See(from, far), See(to, far), See(to, near), See(from, near)], closed: true);
    }

    /// <summary>Around a spot on the long axis, so many degrees to either side of it.</summary>
    private Shape Curve(float x, float radius, float degrees)
    {
        const int Steps = 48;
        var points = new Vector2[Steps + 1];
        for (int i = 0; i <= Steps; i++)
        {
            float angle = float.DegreesToRadians(float.Lerp(-degrees, degrees, i / (float)Steps));
            points[i] = See(x + MathF.Cos(angle) * radius, Breadth / 2 + MathF.Sin(angle) * radius);
        }
        return Shape.Lines(points);
    }
}
