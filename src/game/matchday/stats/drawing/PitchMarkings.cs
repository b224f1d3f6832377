namespace Zavo;

/// <summary>Grass and lines in their true proportions, whatever the size.</summary>
internal sealed class PitchMarkings : Widget
{
    private const int Stripes = 12;
    private const float LineWidth = 2.5f;

    private static readonly Colour grass = Colour.Hex("#14382F"), mown = Colour.Hex("#174036"), chalk = Colour.Hex("#6E9488");

    protected override void Paint(Painter painter)
    {
        for (int stripe = 0; stripe < Stripes; stripe++)
            painter.Box(new Rect(Size.X * stripe / Stripes, 0, Size.X / Stripes + 0.5f, Size.Y), stripe % 2 == 0 ? grass : mown);
        painter.Frame(new Rect(Vector2.Zero, Size), chalk, LineWidth);
        painter.Line(new Vector2(Size.X / 2, 0), new Vector2(Size.X / 2, Size.Y), chalk, LineWidth);
        painter.Arc(Marking(0, 18.3f, 18.3f), 0, 360, chalk, LineWidth);
        painter.Oval(Marking(0, 0.8f, 0.8f), chalk);
        foreach (int end in (ReadOnlySpan<int>)[-1, 1])
        {
            painter.Frame(Marking(end * 36.75f, 16.5f, 40.32f), chalk, LineWidth);
            painter.Frame(Marking(end * 42.25f, 5.5f, 18.32f), chalk, LineWidth);
            painter.Oval(Marking(end * 34, 0.6f, 0.6f), chalk);
            painter.Arc(Marking(end * 34, 18.3f, 18.3f), 127 + end * 90, 106, chalk, LineWidth);
            painter.Box(Marking(end * 45.3f, 0.6f, 7.32f), chalk);
        }
    }

    private Rect Marking(float x, float length, float width)
    {
        Vector2 size = PitchUIScaler.SizeOf(new Vector2(length, width), Size);
        return new Rect(Size / 2 + PitchUIScaler.SizeOf(new Vector2(x, 0), Size) - size / 2, size);
    }
}
