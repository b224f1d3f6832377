namespace Zavo;

/// <summary>The numbered setting of an ability to come, pressed into a card whose own colour shows through.</summary>
internal sealed class AbilitySocket : Widget
{
    private static readonly Fill hollow = Fill.Down(Look.GroundTop.WithAlpha(0.45f), Look.GroundTop.WithAlpha(0.15f)),
        lip = Fill.Down(Colour.White.WithAlpha(0.05f), Colour.White.WithAlpha(0.45f));

    public AbilitySocket(TextStyle words) => AddChild(new Text("", words) { Name = "Duration", Anchor = Anchor.Centre });

    protected override void Paint(Painter painter)
    {
        float radius = Size.X / 2;
        var socket = new Rect(Vector2.Zero, Size);
        painter.Box(socket, hollow, radius);
        painter.Frame(socket, lip, radius / 8, radius);
    }
}
