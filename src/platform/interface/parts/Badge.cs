namespace Platform;

/// <summary>A short word or number on a small coloured field.</summary>
public class Badge : Widget
{
    public Badge(string text, Colour? colour = null)
    {
        Colour = colour ?? Look.Accent;
        Height = 36;
        MinWidth = 36;
        Padding = (10, 0);
        Anchor = Anchor.MiddleLeft;
        AddChild(Label = new Text(text, Look.SmallStrong with { Size = 20, Weight = FontWeight.Bold, Colour = Look.OnAccent })
        {
            Name = "Text", Align = 0.5f,
        });
    }

    public Text Label { get; }
    public Colour Colour { get; set => Change(ref field, value); }

    protected override void Paint(Painter painter) => painter.Box(new Rect(default, Size), Colour, 10);
}
