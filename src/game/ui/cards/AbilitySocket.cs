namespace Zavo;

/// <summary>The setting of an ability to come, pressed into a card so that the card's own colour shows through.</summary>
internal sealed class AbilitySocket : Widget
{
    private const float Share = 0.4f;

    private static readonly Fill hollow = Fill.Down(Look.GroundTop.WithAlpha(0.45f), Look.GroundTop.WithAlpha(0.15f)),
        lip = Fill.Down(Colour.White.WithAlpha(0.05f), Colour.White.WithAlpha(0.45f));

    /// <summary>Its number would read as a count, so it isn't shown.</summary>
    public AbilitySocket() => AddChild(new Text { Name = "Duration" }.Hidden());

    protected override void Paint(Painter painter)
    {
        float radius = Size.X * Share / 2;
        Rect socket = new Rect(Vector2.Zero, Size).Grow(radius - Size.X / 2);
        painter.Box(socket, hollow, radius);
        painter.Frame(socket, lip, radius / 4, radius);
    }
}
