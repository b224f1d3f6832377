namespace Zavo;

/// <summary>The setting of an ability to come, pressed into a card so that the card's own colour shows through.</summary>
internal sealed class AbilitySocket : Widget
{
    private static readonly Fill hollow = Fill.Down(Look.GroundTop.WithAlpha(0.5f), Look.GroundTop.WithAlpha(0.15f)),
        lip = Fill.Down(Colour.White.WithAlpha(0.08f), Colour.White.WithAlpha(0.5f));

    /// <summary>Its number would read as a count, so it isn't shown.</summary>
    public AbilitySocket() => AddChild(new Text { Name = "Duration" }.Hidden());

    /// <summary>Half as wide as the ability that may fill it.</summary>
    protected override void Paint(Painter painter)
    {
        Rect socket = new Rect(Vector2.Zero, Size).Grow(-Size.X / 4);
        painter.Box(socket, hollow, Size.X / 4);
        painter.Frame(socket, lip, Size.X / 16, Size.X / 4);
    }
}
