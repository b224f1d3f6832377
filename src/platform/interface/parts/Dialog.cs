using System.Numerics;

namespace Platform;

/// <summary>A question or message over the page. Escape or a press beside it closes it, unless it must be answered.</summary>
public class Dialog : Widget
{
    public const int DialogOrder = 500;

    private readonly Card card;
    private readonly Column body;
    private readonly Row buttons;
    private Widget? focusedBefore;

    public Dialog(string title, float width = 760)
    {
        Order = DialogOrder;
        IsModal = true;
        Back = Close;
        AddChild(new Panel(Look.Veil) { Name = "Veil", Corner = 0, Clicked = () => Back?.Invoke() });
        AddChild(card = new Card
        {
            Name = "Card", Width = width, Anchor = Anchor.Centre, Fill = Look.Surface, Padding = 40, Gap = 24,
            Content =
            [
                new Text(title, Look.Section with { Capitals = true }) { Name = "Title" }.As(out Text titleText),
                new Column { Name = "Body", Gap = 16 }.As(out body),
                new Row { Name = "Buttons", Gap = 16, Margin = (0, 16, 0, 0) }.As(out buttons),
            ],
        });
        Title = titleText;
    }

    public Text Title { get; }

    public Widget?[] Body
    {
        init
        {
            foreach (Widget? widget in value)
            {
                if (widget != null)
                    body.AddChild(widget);
            }
        }
    }

    /// <summary>The last one is what is meant to be pressed; they share the width.</summary>
    public Button[] Buttons
    {
        init
        {
            foreach (Button button in value)
            {
                button.Grow = 1;
                buttons.AddChild(button);
            }
        }
    }

    public Action? Closed { get; set; }

    public void Close()
    {
        if (!IsAlive)
            return;
        InterfaceHost.Settle();
        IgnoresPointer = true;
        Back = null;
        IsModal = false;
        this.FadeTo(0).Then(Destroy);
        InterfaceHost.SetFocus(focusedBefore is { IsActive: true, IsAlive: true } ? focusedBefore : null);
        Tell(Closed);
    }

    protected override void OnOpened()
    {
        InterfaceHost.Settle();
        Opacity = 0;
        card.Offset = new Vector2(0, 24);
        this.FadeTo(1);
        card.MoveTo(Vector2.Zero, Look.Calm);
        // What is in the dialog opened before it, and a field there may wait for letters already.
        if (InterfaceHost.IsWithin(InterfaceHost.Focused, this))
            return;
        focusedBefore = InterfaceHost.Focused;
        InterfaceHost.SetFocus(null);
    }
}
