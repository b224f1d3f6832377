using System.Numerics;

namespace Platform;

/// <summary>A short message that comes and goes by itself.</summary>
public class Toast : Widget
{
    public const int ToastOrder = 800;
    private const float StaysSeconds = 3;

    private readonly Panel panel;

    public Toast(string text, ToastKind kind = ToastKind.Information, float seconds = StaysSeconds)
    {
        Order = ToastOrder;
        IgnoresPointer = true;
        (Shape icon, Colour colour) = kind switch
        {
            ToastKind.Good => (Icons.Check, Look.Good),
            ToastKind.Bad => (Icons.Warning, Look.Bad),
            _ => (Icons.Information, Look.Information),
        };
        AddChild(panel = new Panel(Look.Raised)
        {
            Name = "Panel", Floats = true, Edge = colour.WithAlpha(0.6f), Padding = (28, 18), MaxWidth = 1_100,
            Anchor = Anchor.TopCentre, Margin = (0, 40, 0, 0),
            Content =
            [
                new Row
                {
                    Gap = 16, ContentAnchor = Anchor.MiddleLeft,
                    Content = [new Icon(icon, colour) { Name = "Icon" }, new Text(text) { Name = "Text", MaxLines = 3 }],
                },
            ],
        });
        Seconds = seconds;
    }

    /// <summary>0 keeps it until it is destroyed.</summary>
    public float Seconds { get; set; }

    protected override void OnOpened()
    {
        (panel.Opacity, panel.Offset) = (0, new Vector2(0, -24));
        panel.FadeTo(1);
        panel.MoveTo(Vector2.Zero);
        if (Seconds > 0)
            Tween.Delay(this, Seconds, () => panel.FadeTo(0).Then(Destroy));
    }
}
