namespace Zavo;

/// <summary>A ball or a card beside a player's name.</summary>
internal sealed class EventIcon : Widget
{
    public EventIcon() => (Width, Height, Anchor) = (28, 28, Anchor.Centre);

    public UIMatchEventType Kind { get; set => Change(ref field, value); }

    /// <summary>A yellow card with the red one that follows behind it.</summary>
    public bool IsSecond { get; set => Change(ref field, value); }

    protected override void Paint(Painter painter)
    {
        if (Kind is UIMatchEventType.Goal or UIMatchEventType.OwnGoal)
        {
            painter.Save();
            painter.Transform(Matrix3x2.CreateScale(Size.X / Icon.Field));
            painter.Stroke(Icons.Ball, Look.Ink, 1.6f);
            painter.Restore();
            return;
        }
        var card = new Rect(5, 2, 17, 24);
        if (IsSecond)
            painter.Box(card.Move(new Vector2(6, -3)), Look.Bad, 3);
        painter.Box(card, Kind == UIMatchEventType.RedCard ? Look.Bad : StatsColourStore.yellowCard, 3);
    }
}
