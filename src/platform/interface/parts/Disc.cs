namespace Platform;

/// <summary>A sign on a soft disc of its colour.</summary>
public class Disc : Widget
{
    public Disc(Shape icon, Colour colour, float size = 56)
    {
        Colour = colour;
        Width = Height = size;
        Anchor = Anchor.Centre;
        AddChild(Icon = new Icon(icon, colour) { Name = "Icon", Width = size * 0.56f, Height = size * 0.56f });
    }

    public Icon Icon { get; }
    public Colour Colour { get; set => Change(ref field, value); }

    protected override void Paint(Painter painter) => painter.Oval(new Rect(default, Size), Colour.WithAlpha(0.2f));
}
