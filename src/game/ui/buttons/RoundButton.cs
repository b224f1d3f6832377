namespace Zavo;

/// <summary>The face of an action button. Dragged while it is held, it is a small stick of its own.</summary>
public sealed class RoundButton : Widget
{
    private const float PulseSeconds = 0.35f, PulseReach = 22, FullDrag = 90;

    private readonly Colour colour;
    private readonly KeyCap cap;
    private Vector2 draggedFrom;
    private float pulse = 1;

    public RoundButton(Colour colour, float size, KeyCap cap)
    {
        (this.colour, this.cap, Width, Height) = (colour, cap, size, size);
        Label = AddChild(new Text("", Look.SmallStrong)
        {
            Name = "Label", Anchor = Anchor.MiddleAcross, Align = 0.5f, Margin = (11, 0, 11, 36),
        });
        (cap.Anchor, cap.Margin) = (Anchor.Centre, (0, 40, 0, 0));
        AddChild(cap);
        DragStarted = at => draggedFrom = at;
        Dragged = at => Direction = Vector2.Clamp((at - draggedFrom) / FullDrag, -Vector2.One, Vector2.One) * new Vector2(1, -1);
    }

    public Text Label { get; }

    /// <summary>From where it was pressed; right and up are positive.</summary>
    public Vector2 Direction { get; set => Change(ref field, value); }

    /// <summary>How much of the rim is lit, 0 to 1.</summary>
    public float Power { get; set => Change(ref field, value); }

    /// <summary>Of its rim. Its words fade less, or they could not be read on sunlit grass.</summary>
    public float Alpha
    {
        get;
        set
        {
            Change(ref field, value);
            (Label.Colour, cap.Opacity) = (Look.Ink.WithAlpha(MathF.Sqrt(value)), MathF.Sqrt(value));
        }
    } = 1;

    protected override float Overflow => PulseReach + 4;

    public void PlayPulse() => Tween.Run(this, PulseSeconds, share => Change(ref pulse, share), purpose: "pulse");

    public void ResetPulse()
    {
        Tween.Stop(this, "pulse");
        Change(ref pulse, 1);
    }

    protected override void OnStateChanged() => Repaint();

    protected override void Paint(Painter painter)
    {
        var area = new Rect(default, Size);
        bool isDown = IsPressed && Alpha == 1;
        painter.Oval(area,
            Colour.Lerp(Look.GroundTop, colour, isDown ? 0.35f : IsOver ? 0.12f : 0).WithAlpha(0.5f + 0.15f * Alpha));
        painter.Arc(area, 0, 360, colour.WithAlpha(Alpha * (Power > 0 ? 0.4f : 0.9f)), 4);
        if (Power > 0)
            painter.Arc(area, 0, 360 * Power, colour, 10);
        if (Direction != Vector2.Zero)
            painter.Oval(new Rect(area.Centre + Direction * new Vector2(1, -1) * Size / 2 - new Vector2(14), new Vector2(28)),
                colour);
        if (pulse >= 1)
            return;
        painter.Arc(area.Grow(PulseReach * pulse), 0, 360, colour.WithAlpha(1 - pulse), 4);
        painter.Arc(area.Grow(PulseReach * pulse / 2), 0, 360, colour.WithAlpha((1 - pulse) / 2), 4);
    }
}
