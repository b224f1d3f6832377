namespace Zavo;

/// <summary>A disc or a card on the pitch drawing, with a number on it or words below it.</summary>
public sealed class MatchEventMarker : Widget
{
    private readonly Panel image;
    private readonly Text label = new("", Look.SmallStrong with { Size = 20 }) { Anchor = Anchor.Centre, Shrinks = false };

    private MatchEventMarker(float width, float height, float corner, Colour edge)
    {
        Anchor = Anchor.Centre;
        image = AddChild(new Panel(Colour.White)
        {
            Anchor = Anchor.Centre, Width = width, Height = height, Corner = corner, Edge = edge, EdgeWidth = 3,
        });
        AddChild(label);
    }

    public static MatchEventMarker Player() => new(38, 38, 19, Look.Hollow);

    public static MatchEventMarker Ball() => new(18, 18, 9, Look.Hollow);

    public static MatchEventMarker Card(Colour edge) => new(32, 42, 5, edge);

    public void SetText(string toSet)
    {
        label.Value = toSet;
        label.Offset = new Vector2(0, toSet.Length > 2 ? 32 : 0);
        label.Outline = Look.Hollow;
    }

    public void SetColor(Colour colour) => image.Fill = colour.WithAlpha(1);
}
